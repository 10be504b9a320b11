/*
 * Opens the real lock screen over faked repositories and plays the customer, the phone and the
 * passing of time against it. `openLock` registers the fakes, opens the screen and hands back the
 * spies and subjects by which a test steers and checks it. `submit` and `type` act on the password
 * field, and `turn` sends the app away or brings it back while it moves the clock. The outcome is
 * mostly read from two spies: `unlock`, for an app that opens, and `opened`, for a move to another
 * screen such as the one for signing out.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { LocalAuthentication } from 'kub_platform';
import { err, ok, type Result } from 'neverthrow';
import type { ReactElement } from 'react';
import { NEVER, Subject } from 'rxjs';
import {
  AuthBlocToken,
  AuthErrorResponse,
  AuthFailure,
  type AuthTokens,
  IIdentityRepository,
  IUserBiometricRepository,
} from 'sarvo_auth';
import type { ServiceLocator } from 'sarvo_core';
import { BegunStoreToken, IAppLock, type LockStatus } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { CurrentUser, ICurrentUserRepository, IFeatureFlagRepository } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { Temporal } from 'temporal-polyfill';
import { afterEach, expect, test, vi } from 'vitest';
import { LockDraft } from '../domain/LockDraft.ts';
import { ConfirmUserDisablingScreen, LockScreen } from './LockScreen.tsx';

// `turn` replaces `Date.now` and `document.visibilityState` with fixed answers. Left in place,
// they would stop the clock for the tests that follow.
afterEach(() => void vi.restoreAllMocks());

interface OpenOptions {
  readonly answer?: Result<AuthTokens, AuthFailure>;
  readonly nickname?: string;
  readonly hasBiometrics?: boolean;
  readonly enrolled?: ReturnType<typeof LocalAuthentication.getEnrolledBiometrics>;
  readonly lockScreen?: ReactElement;
  readonly draft?: LockDraft;
  readonly isCovered?: boolean;
}

/**
 * `enrolled` follows from `hasBiometrics` unless a test gives its own promise, such as one that
 * stays open. The defaults make a lock screen in sight, with an empty draft, no biometrics and a
 * repository that accepts the password.
 */
async function openLock({
  answer = ok({}),
  nickname,
  hasBiometrics = false,
  enrolled = Promise.resolve(hasBiometrics ? ['fingerprint'] : []),
  lockScreen = <LockScreen />,
  draft = { password: '' },
  isCovered = false,
}: OpenOptions = {}) {
  const unlock = vi.fn();
  // The fake lock's `state` stays as registered, even after `unlock`. A test that wants the screen
  // to hear of a change has to send it through here.
  const transitions = new Subject<{ readonly next: Partial<LockStatus> }>();
  const identity = {
    getUsername: async () => ok('lan.nguyen'),
    unlockWithPasswordAndId: vi.fn(async () => answer),
    unlockWithBiometric: vi.fn(async () => answer),
  };
  vi.spyOn(LocalAuthentication, 'getEnrolledBiometrics').mockReturnValue(enrolled);
  const begun = testBegunStore();
  // Takes the place of the session's transitions; the deletion test sends the finished sign-out
  // through it.
  const session = new Subject<object>();
  const register = (locator: ServiceLocator) => {
    locator.registerSingleton(BegunStoreToken, begun);
    locator.registerSingleton(AuthBlocToken, { transitions: session } as never);
    locator.registerSingleton(LockDraft, draft);
    locator.registerSingleton(IAppLock, { unlock, transitions, state: { locked: true, isCovered } } as never);
    locator.registerSingleton(IIdentityRepository, identity as never);
    locator.registerSingleton(ICurrentUserRepository, {
      getUser: async () => ok(CurrentUser({ id: '7', username: 'l***n', nickname })),
    } as never);
    locator.registerSingleton(IUserBiometricRepository, {
      getCurrentUserBiometricEnabled: async () => ok(hasBiometrics),
    } as never);
    locator.registerSingleton(IFeatureFlagRepository, {
      changes: NEVER,
      // Every flag but this one is on, so the biometric button and the way to a forgotten password
      // are both offered.
      isEnabledCached: (flag: string) => flag !== 'f_81457_support_processes_without_username',
    } as never);
  };
  const navigator = await openScreen(lockScreen, { isSecond: true, register });
  // Screens pushed from here on are only recorded, so the lock screen stays rendered and can still
  // be examined after a sign-out.
  const opened = vi.spyOn(navigator, 'pushTyped').mockResolvedValue(undefined);
  // Lets the promises that the first render started settle, so that tests begin with the user
  // loaded and any first question for a finger already asked.
  await act(async () => {});
  return { unlock, identity, navigator, opened, begun, session, transitions };
}

/**
 * Looked up anew on each call, since a test may unmount one screen and open another.
 */
const field = () => screen.getByLabelText('Mật khẩu', { selector: 'input' }) as HTMLInputElement;
const type = (password: string) =>
  act(async () => void fireEvent.change(field(), { target: { value: password } }));
/**
 * Types the full password over whatever the field holds, then presses the button, which takes a
 * press only once the field isn't empty.
 */
const submit = async () => {
  await type('Tiro@2026');
  await tap(screen.getByTestId('__vnLockScreenLoginButton__'));
};

test('the password unlocks the app, and nothing else closes the screen', async () => {
  const { unlock, identity, navigator } = await openLock({ nickname: 'Lan' });
  expect(screen.getByRole('heading', { name: 'Chào Lan đã trở lại' })).toBeTruthy();
  // The last test gets `true` here from an open confirmation, so it is the back guard that
  // refuses.
  expect(navigator.maybePop()).toBe(false);
  await submit();
  expect(identity.unlockWithPasswordAndId).toHaveBeenCalledExactlyOnceWith('Tiro@2026', '7');
  expect(unlock).toHaveBeenCalledOnce();
});

test('the password also unlocks it before the phone has said whose finger it knows', async () => {
  // This promise never settles. If the password had to wait for the list of enrolled biometrics,
  // the submit would never reach the repository.
  const { identity } = await openLock({ enrolled: new Promise(() => {}) });
  await submit();
  expect(identity.unlockWithPasswordAndId).toHaveBeenCalledExactlyOnceWith('Tiro@2026', '7');
});

/** The app leaves the front or comes back to it, and stays so for some seconds. */
async function turn(visibilityState: DocumentVisibilityState, seconds: number) {
  // The getter has to answer anew before the event is sent, since listeners read it while they
  // handle the event.
  vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(visibilityState);
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  // The clock moves only after the event is heard, and then stands still. `turn('hidden', 20)` and
  // `turn('visible', 3)` thus put the return at 20 s and whatever follows at 23 s.
  const later = Date.now() + seconds * 1000;
  vi.spyOn(Date, 'now').mockReturnValue(later);
}

// The numbers are seconds away, seconds back, and calls of `unlock`; 0 back means that the answer
// finds the app still hidden. Only the time away counts: 3 s away and 20 s back opens the app
// though 23 s have passed, while 20 s away opens nothing, whether the customer has returned or
// not.
test.each<[string, number, number, Result<AuthTokens, AuthFailure>, number]>([
  ['is back after 3 s opens the app', 3, 20, ok({}), 1],
  ['is away for 10 s opens the app', 10, 0, ok({}), 1],
  ['is away for 20 s opens nothing', 20, 0, ok({}), 0],
  ['is back after 20 s opens nothing', 20, 3, ok({}), 0],
  ['is back after 20 s tells of a failure', 20, 3, err(AuthFailure.requestTimedOut()), 0],
])('an answer to a customer who %s', async (_, secondsAway, secondsBack, answer, times) => {
  const { unlock, identity } = await openLock();
  // Held open by the test, so that the answer arrives after the app has left and perhaps come
  // back.
  const reply = Promise.withResolvers<Result<AuthTokens, AuthFailure>>();
  identity.unlockWithPasswordAndId.mockReturnValue(reply.promise);
  await submit();
  await turn('hidden', secondsAway);
  if (secondsBack > 0) await turn('visible', secondsBack);
  await act(async () => reply.resolve(answer));
  expect(unlock).toHaveBeenCalledTimes(times);
  // An answer that came too late to open the app is dropped in silence if it is a success, but a
  // failure still gets its dialog.
  expect(screen.queryAllByRole('dialog')).toHaveLength(answer.isErr() ? 1 : 0);
});

test('a half-typed password outlives a lock screen that another takes the place of', async () => {
  // One object goes into the locators of both screens. It is all they share, so the text can only
  // have come through it.
  const draft = { password: '' };
  await openLock({ draft });
  await type('Tiro@');
  cleanup();
  await openLock({ draft });
  expect(field().value).toBe('Tiro@');
  await submit();
  // Once the password has been sent and accepted, the draft must not keep it for the next lock
  // screen.
  expect(draft.password).toBe('');
});

test('a customer who chose to is asked for a finger at once, and may still type', async () => {
  // `false` is a finger that was refused or a question that was dismissed; the repository must
  // then not be asked at all.
  const authenticate = vi.spyOn(LocalAuthentication, 'authenticate').mockResolvedValue(false);
  const { unlock, identity } = await openLock({ hasBiometrics: true });
  expect(authenticate).toHaveBeenCalledOnce();
  expect(identity.unlockWithBiometric).not.toHaveBeenCalled();
  await type('Tiro');

  // From here on the finger is accepted, so the press on the button goes through the repository to
  // `unlock`.
  authenticate.mockResolvedValue(true);
  await tap(screen.getByRole('button', { name: 'Sử dụng sinh trắc học để mở khóa ứng dụng' }));
  expect(identity.unlockWithBiometric).toHaveBeenCalledOnce();
  expect(unlock).toHaveBeenCalledOnce();
});

test('where the phone asks for a finger outside the app, one that takes 20 s opens it too', async () => {
  const touch = Promise.withResolvers<boolean>();
  vi.spyOn(LocalAuthentication, 'authenticate').mockReturnValue(touch.promise);
  const { unlock } = await openLock({ hasBiometrics: true });
  // As long as the absence after which a password's answer opens nothing. Here the time passes
  // while the phone still waits for the finger, before the repository is asked, and so it doesn't
  // count.
  await turn('hidden', 20);
  await act(async () => touch.resolve(true));
  expect(unlock).toHaveBeenCalledOnce();
});

test.each([
  ['as they come back', true, 1],
  ['not where the app has opened by itself', false, 0],
])('who was locked out while they were away is asked for a finger %s', async (_, locked, times) => {
  const authenticate = vi.spyOn(LocalAuthentication, 'authenticate').mockResolvedValue(false);
  // A screen that starts out covered holds its question back until a transition shows the app both
  // locked and uncovered.
  const { transitions } = await openLock({ hasBiometrics: true, isCovered: true });
  expect(authenticate).not.toHaveBeenCalled();
  // With `locked: false` the cover goes too, but the app is open by then, and a question for a
  // finger would have no purpose.
  await act(async () => transitions.next({ next: { locked, isCovered: false } }));
  expect(authenticate).toHaveBeenCalledTimes(times);
});

/**
 * All marks are off unless a case sets them, so each case names just what makes it differ from a
 * plain wrong password.
 */
const refusal = (fields: Partial<AuthErrorResponse> = {}) =>
  AuthErrorResponse({
    permanentLock: false,
    causedLock: false,
    deviceLimitReached: false,
    unlockedWithBiometric: false,
    ...fields,
  });

// The last column is the reason handed to the sign-out screen. A needed code signs out whatever
// its response says, while `unauthorized` does so only with `unlockedWithBiometric`; without that
// mark it counts as a wrong password, as the next test shows.
test.each<[string, AuthFailure, unknown]>([
  [
    'with a session that another device took over',
    AuthFailure.unauthorized(refusal({ unlockedWithBiometric: true })),
    'signedInOnOtherDevice',
  ],
  ['that needs a code', AuthFailure.verificationRequired(refusal()), 'signedInOnOtherDevice'],
  ['with an old phone number', AuthFailure.phoneUpdated(refusal()), 'phoneUpdated'],
])('an account %s is signed out', async (_, failure, reason) => {
  const { opened, unlock } = await openLock({ answer: err(failure) });
  await submit();
  expect(opened).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ screen: 'LogoutScreen' }), {
    arguments: { reason },
  });
  expect(unlock).not.toHaveBeenCalled();
});

test.each([
  [AuthFailure.unauthorized(refusal()), 'Thông tin đăng nhập không chính xác, vui lòng thử lại'],
  [AuthFailure.requestTimedOut(), 'Đã có lỗi xảy ra, vui lòng kiểm tra kết nối Internet và thử lại'],
])('%s is explained, and the password is to be typed anew', async (failure, title) => {
  const { unlock } = await openLock({ answer: err(failure) });
  await submit();
  expect(screen.getByRole('dialog', { name: title })).toBeTruthy();
  // Compared as a pair: the field is empty again and `unlock` has no calls.
  expect([field().value, unlock.mock.calls]).toEqual(['', []]);
});

test('who is refused the old password after a change that they heard no more of reads that the new one may hold', async () => {
  const { begun } = await openLock({ answer: err(AuthFailure.unauthorized(refusal())) });
  // The refusal is the one from the test above; only this begun change of the password makes the
  // dialog speak of a new one. Afterwards the entry is still in the store, now with `readAt` set.
  await begun.begin({ kind: 'password', name: 'Mật khẩu', shownAt: 0, mayGoOn: async () => true });
  await submit();
  expect(screen.getByRole('dialog').textContent).toContain('vui lòng dùng mật khẩu mới');
  expect(await begun.find(() => true)).toMatchObject({ readAt: expect.any(Number) });
});

test('a blocked account shows for how long, whatever the customer tries, and is asked for no more', async () => {
  const authenticate = vi.spyOn(LocalAuthentication, 'authenticate').mockResolvedValue(false);
  // Far enough ahead that the countdown can't run out during the test. The few moments until it is
  // read explain why the timer may show 05:00 or 04:5x.
  const lockedUntil = Temporal.Now.plainDateTimeISO().add({ seconds: 300 });
  const answer = err(AuthFailure.unauthorized(refusal({ lockedUntil, causedLock: true })));
  const { identity } = await openLock({ answer, hasBiometrics: true });
  await submit();
  await tap(screen.getByRole('button', { name: 'Đã hiểu' }));
  authenticate.mockResolvedValue(true);
  // This later failure names no end of the block. It must not wipe out the one already known, or
  // the login button would return.
  identity.unlockWithBiometric.mockResolvedValue(err(AuthFailure.requestTimedOut()));
  await tap(screen.getByRole('button', { name: 'Sử dụng sinh trắc học để mở khóa ứng dụng' }));
  await tap(screen.getByRole('button', { name: 'Đã hiểu' }));
  await type('Tiro');
  // Enter goes past the missing button, so the field itself must have no submit while the block
  // lasts. The text stays, since nothing was sent.
  await act(async () => void fireEvent.keyDown(field(), { key: 'Enter' }));
  expect(identity.unlockWithPasswordAndId).toHaveBeenCalledOnce();
  expect(field().value).toBe('Tiro');
  expect(screen.getByRole('timer').textContent).toMatch(/04:5\d|05:00/);
  expect(screen.queryByTestId('__vnLockScreenLoginButton__')).toBeNull();
});

test('an account that is blocked for good promises no end, and its user name stays masked on the way back', async () => {
  // An end is given here as well, to show that `permanentLock` outweighs it and no timer appears.
  const lockedUntil = Temporal.Now.plainDateTimeISO().add({ hours: 24 });
  const answer = err(AuthFailure.unauthorized(refusal({ lockedUntil, permanentLock: true })));
  const { navigator } = await openLock({ answer });
  const replaced = vi.spyOn(navigator, 'pushReplacementTyped').mockResolvedValue(undefined);
  await submit();
  expect(screen.queryByRole('timer')).toBeNull();
  await tap(screen.getByRole('button', { name: 'Mở khóa tài khoản' }));
  // The second argument of the last call holds the options; the masked name in them is the one
  // that the current user came with.
  expect(replaced.mock.lastCall?.[1]).toMatchObject({
    arguments: { prefilledInfo: { maskedUsername: 'l***n' } },
  });
});

// The finger's button bears the reason as its label, since a confirmation replaces the usual text
// with it.
test.each([
  ['password', submit],
  ['finger, once its button is pressed', () => tap(screen.getByRole('button', { name: 'Xoá tài khoản' }))],
])('before an account is deleted, the open app asks for the %s', async (_, prove) => {
  const authenticate = vi.spyOn(LocalAuthentication, 'authenticate').mockResolvedValue(true);
  const lockScreen = <ConfirmUserDisablingScreen reason="Xoá tài khoản" />;
  const { opened, unlock, navigator, begun, session } = await openLock({ lockScreen, hasBiometrics: true });
  // A confirmation waits for the customer to choose, even with biometrics enabled, whereas a lock
  // screen in sight asks at once.
  expect(authenticate).not.toHaveBeenCalled();
  await prove();
  if (prove !== submit)
    expect(authenticate).toHaveBeenCalledExactlyOnceWith({
      customer: '7',
      reason: 'Xoá tài khoản',
      refusal: 'Không phải bây giờ',
    });
  // The deletion is noted before the app moves on, so the push comes some turns after the proof.
  await vi.waitFor(() => expect(opened).toHaveBeenCalledOnce());
  expect(opened).toHaveBeenCalledWith(expect.objectContaining({ screen: 'LogoutScreen' }), {
    arguments: { reason: 'userDisabling' },
  });
  expect(unlock).not.toHaveBeenCalled();
  // Whoever closes the app now finds their account, and is told.
  expect(await begun.find(() => true)).toMatchObject({ name: 'Xoá tài khoản' });
  // A completed sign-out settles the matter: the entry goes, and nobody is told of it later.
  session.next({ next: { status: 'isCompleted' } });
  await vi.waitFor(async () => expect(await begun.find(() => true)).toBeUndefined());
  await act(async () => expect(navigator.maybePop()).toBe(true));
});
