/*
 * Opens screens on a real navigator, calls `toAuthLandingReplace`, and checks how many entries
 * remain and what the top one was given.
 */
import { SarvoCore, ServiceLocator, sarvoRoute } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import { toAuthLandingReplace } from './signIn.ts';

// In the first case the sign-in is found at index 1. A new one is pushed, then `help` and the old
// sign-in are popped, which leaves `home` and the new one: 2. With a sign-out reason the new
// screen stands alone: 1.
test.each([
  ['guests can turn back to what lies below an open sign-in', ['home', 'auth-landing', 'help'], undefined, 2],
  ['the first page has nothing below it', ['auth-landing', 'help'], undefined, 1],
  ['nothing stays after a sign-out', ['home', 'auth-landing', 'help'], 'tokenExpired', 1],
  ['nor where no sign-in is open', ['home', 'help'], undefined, 1],
] as const)('%s', (_, opened, logoutReason, length) => {
  const di = new ServiceLocator();
  // With each flag off, signing in begins at `auth-landing`, the route the cases use.
  di.registerSingleton(IFeatureFlagRepository, { isEnabledCached: () => false } as never);
  const route = (type: string, routeName: string) =>
    sarvoRoute({ module: 'TiroAuth', type, routeName, child: () => null });
  const routes = [route('home', 'home'), route('AuthLandingScreen', 'auth-landing'), route('help', 'help')];
  const core = new SarvoCore(di, routes);
  const { navigator } = core;
  for (const routeName of opened) {
    const screen = routeName === 'auth-landing' ? 'AuthLandingScreen' : routeName;
    void navigator.pushTyped({ package: 'TiroAuth', screen });
  }
  toAuthLandingReplace(core, { logoutReason, prefilledUsername: 'mai' });
  expect(navigator.stack.entries).toHaveLength(length);
  // The screens were opened without arguments, so the name on top proves that a new sign-in took
  // the old one's place.
  expect(navigator.stack.top?.content.routeArguments?.arguments).toMatchObject({ prefilledUsername: 'mai' });
});
