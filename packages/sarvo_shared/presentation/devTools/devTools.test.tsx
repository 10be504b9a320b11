import { act, fireEvent, render, screen } from '@testing-library/react';
import { ILocationRepository, locationRepository } from 'kub_platform';
import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { ok } from 'neverthrow';
import { NEVER } from 'rxjs';
import { CoreProvider, SarvoCore, ServiceLocator } from 'sarvo_core';
import { type FeatureFlag, IFeatureFlagRepository } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { FeatureFlagDemoBloc, FeatureFlagDemoEvent } from '../../application/FeatureFlagDemoBloc.ts';
import { DevToolsDetector } from './DevToolsDetector';
import { GpsScreen } from './GpsScreen.tsx';

// Each row gives the flag, then start x, y and end x, then whether the menu opens. The failing
// rows sit right on the limits: a y of 80 is no longer above 80, and 138 - 10 = 128 is not more
// than 128.
test.each([
  ['to the right', true, [10, 40, 200], true],
  ['to the left', true, [200, 40, 10], true],
  ['below the top', true, [10, 80, 200], false],
  ['too short', true, [10, 40, 138], false],
  ['without the flag', false, [10, 40, 200], false],
])('a swipe across the top opens the developers’ menu: %s', (_, isAllowed, [from, y, to], isOpened) => {
  const locator = new ServiceLocator();
  // The flag reports no changes, so its cached answer holds for the whole test.
  const flags = { changes: NEVER, isEnabledCached: () => isAllowed };
  locator.registerSingleton(IFeatureFlagRepository, flags as Partial<IFeatureFlagRepository> as never);
  const core = new SarvoCore(locator, []);
  const open = vi.spyOn(core.navigator, 'pushTyped');
  render(
    <CoreProvider value={core}>
      <DevToolsDetector>content</DevToolsDetector>
    </CoreProvider>,
  );
  const content = screen.getByText('content');
  // Fired on the content, not on the document, to show that the detector hears events meant for
  // elements below it.
  fireEvent.mouseDown(content, { clientX: from, clientY: y });
  // The pointer ends far down at 500 and the swipe still counts, because height matters only where
  // it begins.
  fireEvent.mouseMove(content, { clientX: to, clientY: 500 });
  fireEvent.mouseUp(content);
  expect(open).toHaveBeenCalledTimes(isOpened ? 1 : 0);
});

test('flags are shown beside what the app was built with, and found by a part of their names', async () => {
  const flag = (name: string, enabled: boolean): FeatureFlag => ({ name, enabled });
  // us_1 differs between start and cache, and f_2 is missing from the start values, so the second
  // row must have an undefined onStart.
  const bloc = new FeatureFlagDemoBloc({
    initialFlags: [flag('us_1', false)],
    cachedFlags: [flag('us_1', true), flag('f_2', true)],
    getFeatureFlags: async () => ok([flag('us_1', true), flag('f_2', true)]),
  });
  bloc.add(FeatureFlagDemoEvent.initialize());
  await vi.waitFor(() => expect(bloc.state.rows).toHaveLength(2));
  expect(bloc.state.rows[1]).toMatchObject({ cached: { enabled: true }, onStart: undefined });
  // The search minds upper and lower case: "us_" finds one flag, "US_" none, and the empty query
  // both.
  for (const [query, expected] of [
    ['us_', 1],
    ['US_', 0],
    ['', 2],
  ] as const) {
    bloc.add(FeatureFlagDemoEvent.filter(query));
    // Events are handled later, so the query is awaited together with the count; that ties the
    // count to this query and not to an earlier one.
    await vi.waitFor(() => expect([bloc.state.query, bloc.state.rows.length]).toEqual([query, expected]));
  }
});

test('a tester puts the phone somewhere else, and takes that back', async () => {
  const logger = recordingLogger();
  // The test keeps the repository to read back what the screen has stored, instead of trusting
  // what it displays.
  const repository = locationRepository(new ReactiveInMemoryStorageProvider(logger));
  await openScreen(<GpsScreen />, {
    register: (locator) => locator.registerSingleton(ILocationRepository, repository),
  });
  // Awaiting act lets React finish its updates, so the next line sees the screen after the change.
  const type = (label: string, value: string) =>
    act(async () => void fireEvent.change(screen.getByLabelText(label), { target: { value } }));
  await type('Latitude', '10.5');
  // "east" is not a number, which has to disable the button even though the latitude is fine.
  await type('Longitude', 'east');
  expect(screen.getByRole('button', { name: 'Set location' }).getAttribute('aria-disabled')).toBe('true');
  await type('Longitude', '106.7');
  await tap(screen.getByRole('button', { name: 'Set location' }));
  // One tap must leave false in the storage, so the box is ticked until then.
  await tap(screen.getByRole('checkbox'));
  expect(await repository.getLastFakeLocation()).toEqual({ lat: 10.5, lng: 106.7 });
  expect(await repository.loadUseRealLocation()).toBe(false);

  await tap(screen.getByRole('button', { name: 'Clean & Set to default' }));
  expect(await repository.getLastFakeLocation()).toBeNull();
  // Cleaning removes the position but leaves the choice about the real one alone: it was false
  // before and stays so.
  expect(await repository.loadUseRealLocation()).toBe(false);
});
