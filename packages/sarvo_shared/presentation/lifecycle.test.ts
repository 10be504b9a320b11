/*
 * Plays the state sequences of different platforms into watchLifecycle through a mocked AppState,
 * and expects the same order of hooks from both.
 */
import { AppState, type AppStateStatus } from 'react-native';
import { expect, test, vi } from 'vitest';
import { watchLifecycle } from './lifecycle.ts';

test.each<[string, AppStateStatus[]]>([
  ['Apple phones', ['inactive', 'background', 'active']],
  ['other phones and browsers', ['background', 'active']],
])('%s tell that the app leaves before it has left', (_, states) => {
  // Does nothing until watchLifecycle subscribes and the mock stores its listener here.
  let tell: (state: AppStateStatus) => void = () => {};
  vi.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    tell = listener as typeof tell;
    return { remove: vi.fn() };
  });
  const heard: string[] = [];
  watchLifecycle({
    onResumed: () => heard.push('resumed'),
    onInactive: () => heard.push('inactive'),
    onPaused: () => heard.push('paused'),
  });
  for (const state of states) tell(state);
  // The second sequence has no inactive state, so background alone must trigger both hooks,
  // inactive first.
  expect(heard).toEqual(['inactive', 'paused', 'resumed']);
});
