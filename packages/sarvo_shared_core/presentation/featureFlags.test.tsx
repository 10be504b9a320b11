/*
 * Checks that a component which reads a feature flag through the core's locator draws again once
 * the repository announces a change. A set holds the flags that are on and a subject carries the
 * news; the set must change before the subject fires, because the news itself names no flag.
 */
import { act, render, screen } from '@testing-library/react';
import { Subject } from 'rxjs';
import { CoreProvider, SarvoCore, ServiceLocator } from 'sarvo_core';
import { expect, test } from 'vitest';
import { IFeatureFlagRepository } from '../domain/IFeatureFlagRepository.ts';
import { FeatureFlagWidget } from './FeatureFlagWidget.tsx';

test('a part of a screen comes and goes with its feature flag', () => {
  const changes = new Subject<void>();
  const on = new Set<string>();
  const locator = new ServiceLocator();
  const flags = { changes, isEnabledCached: (key: string) => on.has(key) };
  locator.registerSingleton(IFeatureFlagRepository, flags as Partial<IFeatureFlagRepository> as never);
  render(
    <CoreProvider value={new SarvoCore(locator, [])}>
      <FeatureFlagWidget featureFlag="f_44528_chatbot" replacement="old banner">
        new banner
      </FeatureFlagWidget>
    </CoreProvider>,
  );
  expect(screen.getByText('old banner')).toBeTruthy();
  on.add('f_44528_chatbot');
  // The hook's update reaches React from outside an event, so act waits for the redraw before the
  // next query.
  act(() => changes.next());
  expect(screen.getByText('new banner')).toBeTruthy();
});
