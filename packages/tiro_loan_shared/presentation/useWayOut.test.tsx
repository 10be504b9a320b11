import { act, screen } from '@testing-library/react';
import { Pressable } from 'react-native';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { OpenJourneys, OpenJourneysToken } from '../application/OpenJourneys.ts';
import { useOwnJourney } from './useOwnJourney.ts';
import { useWayOut } from './useWayOut.ts';

function Journey() {
  const leave = useWayOut(useOwnJourney([]));
  return <Pressable accessibilityRole="button" onPress={leave} />;
}

test('who ends a journey that a link has opened above another comes back to that, and home from there', async () => {
  const services = { logger: recordingLogger(), trackingProperties: {} };
  const navigator = await openScreen(<Journey />, {
    register: (locator) => locator.registerSingleton(OpenJourneysToken, new OpenJourneys(services)),
  });
  const home = vi.spyOn(navigator, 'toMainScreen').mockResolvedValue(undefined);
  await act(async () => void navigator.pushTyped({ package: 'Test', screen: '/' }));
  await tap(screen.getByRole('button'));
  expect([navigator.stack.entries.length, home.mock.calls.length]).toEqual([1, 0]);
  await tap(screen.getByRole('button'));
  expect(home).toHaveBeenCalledOnce();
});
