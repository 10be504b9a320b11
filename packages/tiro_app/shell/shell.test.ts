/*
 * Runs the shell's followers one at a time, without any real screens. A test builds a core with
 * `linkCore`, registers fakes for the services that a follower asks for, and only then starts the
 * follower. Events go in through rxjs subjects, and the answer is read from a recorded list:
 * `opened` for navigation, `asked` for feedback. Since followers may work asynchronously, many
 * tests advance the fake clock before they look.
 */
import { err, ok } from 'neverthrow';
import { Subject } from 'rxjs';
import { AuthBlocToken, AuthFailure, type AuthState, IIdentityRepository } from 'sarvo_auth';
import { BegunStoreToken, IAppLock, IPushMessages, type LockStatus, type PushMessage } from 'sarvo_shared';
import {
  type FeatureFlagKey,
  GlobalTrackingProperties,
  IAppStateRepository,
  IAppVersion,
  ICurrentUserRepository,
} from 'sarvo_shared_core';
import { RegistrationLegalLogData } from 'tiro_auth';
import { IAppFeedback } from 'tiro_domain';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { linkCore } from '../testing/linkCore.ts';
import { followLock } from './followLock.ts';
import { followMessages } from './followMessages.ts';
import { followOrders } from './followOrders.ts';
import { followSession } from './followSession.ts';
import { followUpdates } from './followUpdates.ts';

// Delays pass only when a test advances the clock. Advancing by 0 ms also lets waiting promises go
// on, which is why it stands before so many expectations.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

describe('a session that ends', () => {
  // The state that each transition is built on. Changes are laid over it afresh, so they don't add
  // up from one `go` to the next.
  const start = {
    status: 'isCompleted',
    redirectAfterLogout: false,
    showLogoutIndication: false,
  } as AuthState;

  // Registers everything before `followSession` runs. `go` sends the state before and the state
  // after, as the bloc does: `previous` is what the last `go` led to, or `start` for the first.
  function follow() {
    const app = linkCore();
    const transitions = new Subject<{ previous: AuthState; next: AuthState }>();
    app.core.di.registerSingleton(AuthBlocToken, { transitions } as never);
    app.core.di.registerSingleton(GlobalTrackingProperties, { isInsider: true });
    // The very object that is registered is also returned, so a test sees what the follower does
    // to it. It has to be emptied in place: a new registration would leave this one as it was.
    const proven: RegistrationLegalLogData = {
      verifiedIdentifier: '0900000001',
      secondIdValue: '079188000003',
    };
    app.core.di.registerSingleton(RegistrationLegalLogData, proven);
    followSession(app.core);
    let previous = start;
    const go = (changes: Partial<AuthState>) => {
      const next = { ...start, ...changes };
      transitions.next({ previous, next });
      previous = next;
    };
    return { ...app, go, proven };
  }

  test('takes along what its customer had proven: the next one’s legal record would name it', () => {
    const { go, proven } = follow();
    go({ redirectAfterLogout: true, logoutReason: 'signedInOnOtherDevice' });
    expect(proven).toEqual({});
  });

  // The begun deletion counts for one ending only. Both rounds end with `tokenExpired`, yet the
  // first leads to the screen for a deleted account and the second to signing in.
  test('of an account that the app was closed on while it was being deleted leads to the word that it is gone', async () => {
    const { go, opened, core } = follow();
    const begins = { shownAt: 0, mayGoOn: async () => true };
    // Awaited, so that the store knows of the deletion before the session ends.
    await core.di.get(BegunStoreToken).begin({ ...begins, kind: 'account deletion', name: 'Xoá tài khoản' });
    for (const _ of ['the account goes', 'another session runs out']) {
      // Takes `redirectAfterLogout` back to false, so that the next line is a change again in the
      // second round too.
      go({ status: 'isLoading' });
      go({ redirectAfterLogout: true, logoutReason: 'tokenExpired' });
      await vi.advanceTimersByTimeAsync(0);
    }
    expect(opened).toEqual([['only TiroPersonalCore/DisableUserSuccessScreen'], signIn('tokenExpired')]);
  });

  // The second transition has the indication both before and after, so nothing has changed and no
  // second screen may open.
  test('shows that it ends, once', () => {
    const { go, opened } = follow();
    go({ status: 'isLoading', showLogoutIndication: true });
    go({ status: 'isLoading', showLogoutIndication: true });
    expect(opened).toEqual([['TiroAuth/LogoutIndicationScreen']]);
  });

  // Must stand above the table below, which calls it while the tests are being collected. The test
  // further up can use it too, as its body runs later.
  const signIn = (logoutReason: AuthState['logoutReason']) => [
    'only TiroAuth/AuthLandingScreen',
    { logoutReason },
  ];
  // The columns are the reason, whether the deletion failed, and the one entry expected in
  // `opened`. For `userDisabling` the second column decides: false leads to the word that the
  // account is gone, true to signing in with that reason.
  test.each<[AuthState['logoutReason'], boolean, unknown[]]>([
    ['tokenExpired', false, signIn('tokenExpired')],
    ['userDisabling', false, ['only TiroPersonalCore/DisableUserSuccessScreen']],
    ['userDisabling', true, signIn('userDisabling')],
    ['guestLoginWhenLoggedIn', false, ['home', { tab: 'home' }]],
  ])('%s, with a failed deletion: %s', async (logoutReason, hasDeletionFailed, expected) => {
    const { go, opened } = follow();
    go({ redirectAfterLogout: true, logoutReason, hasDeletionFailed });
    await vi.advanceTimersByTimeAsync(0);
    expect(opened).toEqual([expected]);
  });
});

describe('the lock', () => {
  // Gives the follower a lock whose transitions the test sends itself, and collects the questions
  // asked in `asked`: the id of a journey, or `app` for the general one.
  function follow(flags: readonly FeatureFlagKey[] = []) {
    const app = linkCore({ flags });
    const transitions = new Subject<{ previous: LockStatus; next: LockStatus }>();
    const lock: Partial<IAppLock> = { transitions, setupInactivityLock: vi.fn() };
    app.core.di.registerSingleton(IAppLock, lock as IAppLock);
    // Begins at 1, as if the app had been unlocked once before. The second unlock of a test thus
    // brings it to 3.
    let count = 1;
    const appState: Partial<IAppStateRepository> = {
      setUnlockCounter: async () => void count++,
      getUnlockCounter: async () => count,
    };
    app.core.di.registerSingleton(IAppStateRepository, appState as IAppStateRepository);
    const currentUser: Partial<ICurrentUserRepository> = {
      // Read anew at each call, so a test can turn the customer into a guest halfway.
      isCurrentUserAnonymous: async () => app.session.isGuest,
    };
    app.core.di.registerSingleton(ICurrentUserRepository, currentUser as ICurrentUserRepository);
    const asked: string[] = [];
    app.core.di.registerSingleton(IAppFeedback, {
      getJourneyToComplete: async () => 'journey-1',
      showFeedback: (journeyId) => void asked.push(journeyId),
      showGeneralFeedback: () => void asked.push('app'),
    });
    followLock(app.core);
    const open = { locked: false, replaceCurrentScreen: false, isCovered: false };
    const locked = { ...open, locked: true };
    // Goes from locked to open and then lets a second pass, in which a delayed question would be
    // asked.
    const unlock = async () => {
      transitions.next({ previous: locked, next: open });
      await vi.advanceTimersByTimeAsync(1000);
    };
    return { ...app, asked, unlock };
  }

  // With the counter at 2, 3 and 4, the app's own question comes in the middle. A guest's unlock
  // after that adds nothing, so the length stays 3.
  test('asks about the app at the third unlock, else about a journey', async () => {
    const { unlock, asked, session } = follow([
      'us_64046_general_feedback_flow',
      'us_64046_show_appfeedback_on_start',
    ]);
    for (let times = 0; times < 3; times++) await unlock();
    expect(asked).toEqual(['journey-1', 'app', 'journey-1']);
    session.isGuest = true;
    await unlock();
    expect(asked).toHaveLength(3);
  });

  // The number says when another dialog opens: below 0 means before the unlock, 500 means half a
  // second after it. The latter falls within the 1000 ms that `unlock` lets pass.
  test.each([
    ['is in the midst of something, such as a code that they left the app to read', -1],
    ['has gone on to something else', 500],
  ])('asks nothing of who %s', async (_, after) => {
    const { unlock, asked, core } = follow();
    const open = () => void core.navigator.showDialog(() => null);
    open(); // Stands for home.
    if (after < 0) open();
    else setTimeout(open, after);
    await unlock();
    expect(asked).toEqual([]);
  });
});

/**
 * Each message has the same `id` and `msId` unless `fields` says otherwise. `fields` is spread
 * last and wins.
 */
const data = (notificationType: string | undefined, fields: PushMessage['data'] = {}): PushMessage => ({
  id: '1',
  isDataMessage: false,
  data: { notificationType, msId: 'm1', ...fields },
});
const product = { productId: '7' };

// The last column is the link that must open, or undefined where nothing may. An inbox item goes
// before a product: with both `inboxItemId` and `productId`, `/inboxmsg` opens. A `deeplink`
// message without its link opens nothing, even with a product in its payload.
test.each<[string, PushMessage, string | undefined]>([
  ['of the inbox', data('messagingInboxMessage'), 'link /inbox'],
  ['of the inbox, about an item', data('messagingInboxMessage', { inboxItemId: '4' }), 'link /inboxmsg'],
  ['with a link', data('deeplink', { deeplink: '/blogs' }), 'link /blogs'],
  ['with no link', data('deeplink', { payload: product }), undefined],
  [
    'of a cancelled order',
    data('orderStateChanged', { orderState: 'cancelled', payload: product }),
    'link /deals',
  ],
  [
    'of a confirmed order',
    data('orderStateChanged', { orderState: 'confirmed', payload: product }),
    undefined,
  ],
  ['about a product', data('generic', { payload: product }), 'link /deals'],
  ['about an item', data(undefined, { inboxItemId: '4', payload: product }), 'link /inboxmsg'],
  ['about nothing', { id: '1', isDataMessage: false }, undefined],
  ['that ended a session', data('authLogoutPhoneUpdated'), undefined],
])('a tapped message %s', async (_, message, expected) => {
  const { opened, received, tapped } = followThem();
  // The same message comes through both streams, and still only one entry is expected.
  received.next({ ...message, hasOpenedApp: true });
  tapped.next(message);
  await vi.advanceTimersByTimeAsync(0);
  // Compares just the first part of each entry. The arguments that go with a link are left out.
  expect(opened.map(([what]) => what)).toEqual(expected ? [expected] : []);
});

/**
 * Starts `followMessages` with home already open. `refreshToken` succeeds unless a test changes
 * it, which stands for a session that the back-end still accepts.
 */
function followThem() {
  const app = linkCore();
  const [received, tapped] = [new Subject<PushMessage>(), new Subject<PushMessage>()];
  app.core.di.registerSingleton(IPushMessages, { received, tapped });
  const refreshToken = vi.fn<IIdentityRepository['refreshToken']>(async () => ok(undefined));
  app.core.di.registerSingleton(IIdentityRepository, { refreshToken } as never);
  followMessages(app.core);
  app.home.opened.next();
  return { ...app, received, tapped, refreshToken };
}

// While the refresh succeeds, the message has no effect. Once it fails as unauthorized, two more
// messages, one of which opened the app, lead to a single logout screen.
test('a message that the session is over ends it only where the back-end says so too', async () => {
  const { opened, received, refreshToken } = followThem();
  received.next(data('authSignedInOnOtherDevice'));
  await vi.advanceTimersByTimeAsync(0);
  expect(opened).toEqual([]);
  refreshToken.mockResolvedValue(err(AuthFailure.unauthorized()));
  for (const hasOpenedApp of [false, true]) {
    received.next({ ...data('authSignedInOnOtherDevice'), hasOpenedApp });
    await vi.advanceTimersByTimeAsync(0);
  }
  expect(opened).toEqual([['TiroAuth/LogoutScreen', { reason: 'signedInOnOtherDevice' }]]);
});

// The tap belongs to `anna`, who was signed in behind the lock. By the time it opens, `binh` is
// signed in, so the link must be dropped and not kept for later.
test('a message that is tapped behind the lock opens nothing for the next customer', async () => {
  const { opened, tapped, session, setLock, home } = followThem();
  session.user = { id: 'anna', signOnState: 'client' };
  setLock({ locked: true });
  tapped.next(data('deeplink', { deeplink: '/blogs' }));
  await vi.advanceTimersByTimeAsync(0);
  session.user = { id: 'binh', signOnState: 'client' };
  setLock({ locked: false });
  home.opened.next();
  // Long enough for a late opening to show up as well.
  await vi.advanceTimersByTimeAsync(2000);
  expect(opened).toEqual([]);
});

// The signature has already ended as `pending` when the message arrives. The message names no
// subject, yet the store must then hold `A1` as `notDone`.
test('who has signed and gone home hears that the lender could not complete it, and can sign again', async () => {
  const { core, received } = followThem();
  core.di.registerSingleton(IAppLock, { transitions: new Subject(), navigateSafe() {} } as never);
  followOrders(core);
  const store = core.di.get(BegunStoreToken);
  const begins = { kind: 'signature', subject: 'A1', name: 'Chữ ký: A1', shownAt: 0 } as const;
  const signature = await store.begin({ ...begins, mayGoOn: async () => true });
  // `begin` may give nothing back, which the type makes the test rule out.
  if (signature) await store.end(signature, 'pending');
  received.next(
    data('signatureDynamicFormNotification', { payload: { flowStep: 'SignFailedNotificationMessage' } }),
  );
  await vi.advanceTimersByTimeAsync(0);
  expect(await store.find(({ end }) => end === 'notDone')).toMatchObject({ subject: 'A1' });
});

// The first value, false, opens nothing. The first true opens the screen, and the second must not
// open it again.
test('a version that is no longer served leaves only the way to the store', () => {
  const { core, opened } = linkCore();
  const updates = new Subject<boolean>();
  const appVersion: Partial<IAppVersion> = { updates, appStoreId: '1', googlePlayId: 'app.tiro' };
  core.di.registerSingleton(IAppVersion, appVersion as IAppVersion);
  followUpdates(core);
  for (const isNeeded of [false, true, true]) updates.next(isNeeded);
  expect(opened).toEqual([
    ['only SarvoSharedProd/AppForceUpdateScreen', { appStoreId: '1', googlePlayId: 'app.tiro' }],
  ]);
});
