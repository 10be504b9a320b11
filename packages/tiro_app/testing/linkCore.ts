import { ok } from 'neverthrow';
import { NEVER } from 'rxjs';
import { AuthBlocToken } from 'sarvo_auth';
import { type PackageScreen, SarvoCore, ServiceLocator } from 'sarvo_core';
import { type FeatureFlagKey, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import {
  type DeeplinkResolverBloc,
  DeeplinkResolverBlocToken,
  type DeeplinkResolverEvent,
  SignInCallbacks,
} from 'tiro_config';
import type { DeeplinkModel } from 'tiro_domain';
import { vi } from 'vitest';
import { NavigationHistory, NavigationHistoryToken } from '../shell/NavigationHistory.ts';

interface LinkCoreOptions {
  readonly isGuest?: boolean;
  readonly flags?: readonly FeatureFlagKey[];
  readonly domains?: readonly string[];
}

/** An app without packages, which notes what links would open. */
export function linkCore({ isGuest = false, flags = [], domains = [] }: LinkCoreOptions = {}) {
  const di = new ServiceLocator();
  const core = new SarvoCore(di, { packages: [], routes: [] });
  const opened: unknown[][] = [];
  const note = (...what: unknown[]) => {
    opened.push(what.filter((it) => it !== undefined));
    return Promise.resolve(undefined);
  };
  const { navigator } = core;
  const noteScreen =
    (before = '') =>
    (it: PackageScreen, options?: { readonly arguments?: unknown }) =>
      note(`${before}${it.package}/${it.screen}`, options?.arguments);
  vi.spyOn(navigator, 'pushTyped').mockImplementation(noteScreen() as never);
  vi.spyOn(navigator, 'pushAlone').mockImplementation(noteScreen('only ') as never);
  vi.spyOn(navigator, 'popUntilFromPackage').mockReturnValue();
  vi.spyOn(navigator, 'toMainScreen').mockImplementation((options) => note('home', options?.arguments));

  di.registerSingleton(Logger, recordingLogger());
  const flagReader: Partial<IFeatureFlagRepository> = {
    isEnabledCached: (key) => flags.includes(key),
    fetchFeatureFlags: async () => ok(undefined),
  };
  di.registerSingleton(IFeatureFlagRepository, flagReader as IFeatureFlagRepository);
  di.registerSingleton(AuthBlocToken, { state: { redirect: 'mainScreen' }, transitions: NEVER } as never);
  const history = new NavigationHistory(navigator);
  di.registerSingleton(NavigationHistoryToken, history);
  const callbacks: SignInCallbacks = {};
  di.registerSingleton(SignInCallbacks, callbacks);
  const session = { isGuest };
  const listening: boolean[] = [];
  const resolver = {
    add(event: DeeplinkResolverEvent) {
      if (event.case === 'isListening') listening.push(event.listening);
      if (event.case !== 'openDeeplink') return;
      resolver.last = event.deeplink;
      note(`link ${event.deeplink.link}`);
    },
    forget: () => {},
    last: undefined as DeeplinkModel | undefined,
    pendingDeeplink: undefined as DeeplinkModel | undefined,
    isCurrentUserAnonymous: async () => session.isGuest,
    isInAllowedDomain: async ({ host }: URL) => domains.includes(host),
    sendQRCode: async (code: string) => void note('QR code', code),
  };
  di.registerSingleton(DeeplinkResolverBlocToken, resolver as unknown as DeeplinkResolverBloc);
  return { core, opened, listening, session, callbacks, resolver, history };
}
