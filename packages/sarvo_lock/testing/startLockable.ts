/*
 * Starts a real AppLock for a test, with a real navigator and LockStatusBloc, and a session, flags
 * and stored lock state kept in memory. Unless the caller passes others, one TestDevice serves
 * both as the clock of the lock and as what `watchPresence` is given. A test steers the app
 * through the returned `device`, `session`, `flags` and `stored`, or by opening pages, and reads
 * the outcome from `pages`. Writing to `flags` announces nothing by itself; the test fires
 * `changes` for that.
 */
import { setImmediate } from 'node:timers/promises';
import { err, ok } from 'neverthrow';
import { BehaviorSubject, Subject } from 'rxjs';
import { SarvoNavigator, sarvoRoute } from 'sarvo_core';
import { FeatureFlagFailure } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { AppLock } from '../application/AppLock.ts';
import { LockStatusBloc } from '../application/LockStatusBloc.ts';
import type { Clock } from '../domain/Clock.ts';
import type { Presence } from '../domain/Presence.ts';
import { watchPresence } from '../infrastructure/presence.ts';
import { TestDevice } from './TestDevice.ts';

const page = (module: string, type: string) =>
  sarvoRoute({ module, type, routeName: type, child: () => null });
const routes = [
  page('TiroApp', 'Splash'),
  page('TiroHome', 'MainScreen'),
  page('TiroCards', 'Card'),
  page('SarvoChatbot', 'ChatbotScreen'),
  page('SarvoOtp', 'OtpScreen'),
  page('TiroInnovatrics', 'InnovatricsSelfieScreen'),
  page('TiroInnovatrics', 'FaceCaptureScreen'),
  page('TiroAuth', 'ChangePhoneNewPhoneScreen'),
  page('TiroAuth', 'LockScreen'),
  page('TiroAuth', 'PinPassRecoveryEntryScreen'),
  page('TiroAuth', 'ChangePasswordSetPasswordScreen'),
  page('SarvoSharedProd', 'AppForceUpdateScreen'),
];

export const settings = {
  closedLockThresholdKey: 'tiro.closed.lock.threshold.seconds',
  inactivityLockThresholdKey: 'tiro.inactivity.lock.threshold.seconds',
} as const;

interface LockedAppOptions {
  readonly at?: string;
  /**
   * Pass the same subject to a second `startLockable` to play a restart: it hands the new app the
   * last value that the first one wrote.
   */
  readonly stored?: BehaviorSubject<boolean>;
  /** Those of a browser tab, in place of a phone's. */
  readonly clock?: Clock;
  readonly presence?: Presence;
}

/** An app whose customer is at home, or that has just started. What is `stored` outlives it. */
export async function startLockable({
  at = 'TiroHome/MainScreen',
  stored = new BehaviorSubject(false),
  clock,
  presence,
}: LockedAppOptions = {}) {
  const device = new TestDevice();
  const navigator = new SarvoNavigator(routes);
  const flags: Record<string, string> = {
    [settings.closedLockThresholdKey]: '15',
    [settings.inactivityLockThresholdKey]: '300',
  };
  // Read afresh at each call, so a test may make the customer a guest midway, or put a pending
  // promise in `isRead` to hold the identity back.
  const session = { isGuest: false, isRead: Promise.resolve() };
  const changes = new Subject<void>();
  const logger = recordingLogger();
  const draft = { password: '' };
  const lock = new AppLock({
    settings,
    status: new LockStatusBloc({
      currentUser: { isCurrentUserAnonymous: async () => session.isGuest },
      identity: { setAppLocked: async (isLocked) => stored.next(isLocked) },
      logger,
    }),
    flags: {
      changes,
      getFeatureFlagValue: async (key) => {
        // Looked up at each call: the closed threshold comes back as ok('15'), and a key that the
        // test has deleted as the `notFound` failure.
        const value = flags[key];
        return value === undefined ? err(FeatureFlagFailure.error('notFound')) : ok(value);
      },
    },
    identity: { appLockedStream: () => stored, refreshIdentity: () => session.isRead },
    navigator,
    clock: clock ?? device,
    draft,
    presence: presence ?? watchPresence(device),
    Frame: () => null,
  });
  // 'TiroHome/MainScreen' becomes module 'TiroHome' and screen 'MainScreen'. The page is pushed
  // before the lock is set up, and the turn of the event loop awaited afterwards lets queued
  // promise steps run before the test gets the app.
  const [module = '', screen = ''] = at.split('/');
  void navigator.pushTyped({ package: module, screen });
  lock.setupInactivityLock();
  await setImmediate();
  const pages = () => navigator.stack.entries.map(({ content }) => content.name);
  const open = (packageName: string, screen: string) =>
    void (packageName === 'dialog'
      ? navigator.showDialog(() => null, { name: screen })
      : navigator.pushTyped({ package: packageName, screen }));
  /** As a page or dialog does that is open by then. */
  const openFrom = (opener: string, ...[packageName, screen]: Parameters<typeof open>) => {
    // Takes the first entry of that name. A name that is not open throws, so a slip in a test
    // shows at once.
    const entry = navigator.stack.entries.find(({ content }) => content.name === opener);
    if (!entry) throw new Error(`${opener} is not open`);
    navigator.stack.openFrom(entry, () => open(packageName, screen));
  };
  return { lock, draft, device, navigator, session, stored, flags, changes, pages, open, openFrom };
}
