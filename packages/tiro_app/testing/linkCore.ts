/*
 * Builds an app core with an empty package list for tests of links, and puts spies in place of the
 * navigator's opening methods, which write into one `opened` list in the order of the calls. The
 * services are small objects with just a few methods, cast to the full types, so calling one that
 * is not given fails at run time. The returned handles are the same objects that the services and
 * the queue read: a test changes `session`, `network` or the lock after this call, and what is
 * asked later follows.
 */
import { ok } from 'neverthrow';
import { NEVER, Subject } from 'rxjs';
import { AuthBlocToken } from 'sarvo_auth';
import { type PackageScreen, SarvoCore, ServiceLocator } from 'sarvo_core';
import { BegunStoreToken, type LockStatus } from 'sarvo_shared';
// Links ask for it while they open. A busy machine would have it only after the test, when the next has modules anew.
import 'sarvo_shared/once';
import { testBegunStore } from 'sarvo_shared/testing';
import {
  type CurrentUser,
  type FeatureFlagKey,
  ICurrentUserRepository,
  IEnumerationsRepository,
  IFeatureFlagRepository,
  Logger,
} from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { SignInCallbacks } from 'tiro_auth';
import { vi } from 'vitest';
import { DeeplinkQueue, DeeplinkQueueToken } from '../deeplinks/DeeplinkQueue.ts';
import { NavigationHistory, NavigationHistoryToken } from '../deeplinks/NavigationHistory.ts';

interface LinkCoreOptions {
  readonly isGuest?: boolean;
  readonly flags?: readonly FeatureFlagKey[];
  readonly domains?: readonly string[];
}

const unlocked: LockStatus = { locked: false, replaceCurrentScreen: false, isCovered: false };

/** An app without packages, which notes what links would open. */
export function linkCore({ isGuest = false, flags = [], domains = [] }: LinkCoreOptions = {}) {
  const di = new ServiceLocator();
  const core = new SarvoCore(di, []);
  const opened: unknown[][] = [];
  const note = (...what: unknown[]) => {
    // Absent arguments are dropped, so a screen opened without any is noted as a list of one
    // entry.
    opened.push(what.filter((it) => it !== undefined));
    return Promise.resolve(undefined);
  };
  const { navigator } = core;
  // The prefix tells the ways of opening apart: screen `b` of package `a`, pushed alone with
  // arguments `x`, is noted as `['only a/b', x]`, and pushed the plain way as `['a/b', x]`.
  const noteScreen =
    (before = '') =>
    (it: PackageScreen, options?: { readonly arguments?: unknown }) =>
      note(`${before}${it.package}/${it.screen}`, options?.arguments);
  // The core was given no packages that could bring screens, so each one a link names is declared
  // present.
  vi.spyOn(navigator, 'hasScreen').mockReturnValue(true);
  vi.spyOn(navigator, 'pushTyped').mockImplementation(noteScreen() as never);
  vi.spyOn(navigator, 'pushAlone').mockImplementation(noteScreen('only ') as never);
  // Going back does nothing here and leaves no entry in `opened`.
  vi.spyOn(navigator, 'popUntilFromPackage').mockReturnValue();
  vi.spyOn(navigator, 'toMainScreen').mockImplementation((options) => note('home', options?.arguments));

  di.registerSingleton(Logger, recordingLogger());
  const flagReader: Partial<IFeatureFlagRepository> = {
    isEnabledCached: (key) => flags.includes(key),
    fetchFeatureFlags: async () => ok(undefined),
  };
  di.registerSingleton(IFeatureFlagRepository, flagReader as IFeatureFlagRepository);
  // An object rather than two variables: the functions below read it at each call, so a test can
  // turn a guest into a user halfway.
  const session = { isGuest, user: undefined as CurrentUser | undefined };
  const currentUser: Partial<ICurrentUserRepository> = {
    isCurrentUserAnonymous: async () => session.isGuest,
    getCurrentUser: async () => session.user,
  };
  di.registerSingleton(ICurrentUserRepository, currentUser as ICurrentUserRepository);
  di.registerSingleton(IEnumerationsRepository, {
    getDeeplinkDomainsWhitelist: async () => ok({ items: domains.map((key) => ({ key })) }),
  } as unknown as IEnumerationsRepository);
  di.registerSingleton(BegunStoreToken, testBegunStore());
  const history = new NavigationHistory(navigator);
  di.registerSingleton(NavigationHistoryToken, history);
  const callbacks: SignInCallbacks = {};
  di.registerSingleton(SignInCallbacks, callbacks);

  // The sign-in is completed from the start and announces no change. The queue below gets this
  // same object as its session.
  const auth = { state: { status: 'isCompleted', redirect: 'mainScreen' }, transitions: NEVER };
  di.registerSingleton(AuthBlocToken, auth as never);
  const home = { opened: new Subject<void>() };
  const lock = { state: unlocked, transitions: new Subject<{ previous: LockStatus; next: LockStatus }>() };
  const setLock = (changes: Partial<LockStatus>) => {
    // The new state is in place before the change is announced, so a listener that reads
    // `lock.state` finds `next`. From the unlocked start, `setLock({ locked: true })` announces
    // `locked` going from false to true, with the other two fields still false.
    const [previous, next] = [lock.state, { ...lock.state, ...changes }];
    lock.state = next;
    lock.transitions.next({ previous, next });
  };
  /** Whether it brings what opens links. */
  const network = { isThere: true };
  const links = new DeeplinkQueue({
    home,
    lock,
    session: auth as never,
    users: currentUser as ICurrentUserRepository,
    // Read at each load: while `isThere` is false, loading yields undefined in place of a function
    // that opens links.
    load: async () => (network.isThere ? ({ link }) => note(`link ${link}`) : undefined),
  });
  di.registerSingleton(DeeplinkQueueToken, links);
  return { core, opened, session, callbacks, history, auth, home, lock, setLock, links, network };
}
