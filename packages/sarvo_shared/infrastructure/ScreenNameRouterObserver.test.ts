/*
 * Drives a real navigator with the observer attached, and compares the names sent to tracking with
 * the two screens kept in `properties`. Both collect over the whole test, so each step builds on
 * the stack and names left by the one before.
 */
import { SarvoNavigator, type ScreenArguments, sarvoRoute, screenType } from 'sarvo_core';
import type { GlobalTrackingProperties } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { ScreenNameRouterObserver } from './ScreenNameRouterObserver.ts';

const logger = recordingLogger();
const page = (name: string) => screenType<ScreenArguments | undefined>('M', name);
const route = (routeName: string, bussinesRouteName?: string) =>
  sarvoRoute({
    module: 'M',
    type: routeName,
    routeName,
    child: () => null,
    ...(bussinesRouteName && { bussinesRouteName }),
  });

test('pages are reported by their business names, and the one before is remembered', () => {
  const reported: string[] = [];
  const properties: GlobalTrackingProperties = {};
  const tracking = { trackScreenEvent: (name: string) => void reported.push(name) };
  const lock = route('lock_screen', 'unlock_screen');
  const navigator = new SarvoNavigator([route('a', 'first'), route('b'), lock, route('')]);
  navigator.stack.observers.add(new ScreenNameRouterObserver({ tracking, properties, logger }));

  void navigator.pushTyped(page('a'));
  void navigator.pushTyped(page('b'));
  // Neither the dialog nor its closing may add a report or move `previousScreen` on from 'first'.
  void navigator.showDialog(() => null);
  navigator.pop();
  expect([reported, properties.previousScreen]).toEqual([['first', 'b'], 'first']);

  // Reported, but not remembered: `currentScreen` stays 'b', so coming back to it leaves
  // `previousScreen` alone.
  void navigator.pushTyped(page('lock_screen'));
  navigator.pop();
  // An empty name is neither reported nor remembered.
  void navigator.pushTyped(page(''));
  // The name in the arguments wins over the route's own 'first'.
  void navigator.pushReplacementTyped(page('a'), { arguments: { analyticsScreenName: 'special' } });
  expect(reported.slice(2)).toEqual(['unlock_screen', 'b', 'special']);
  expect(properties).toEqual({ previousScreen: 'b', currentScreen: 'special' });
});
