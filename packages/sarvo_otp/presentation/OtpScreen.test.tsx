/*
 * Exercises the one-time code screen as a customer meets it: a real OtpBloc runs behind the
 * rendered page, and stubs stand in for the repository. Most cases go through openOtp, which puts
 * the page second on a navigator stack, then act through the field, the buttons, tapped push
 * messages or the browser's SMS reading. They judge the outcome by repository calls, visible
 * Vietnamese texts, recorded tracking events and the result handed to the caller. The clock stands
 * still at a fixed noon, so lock times and countdown texts come out exact.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { err, ok, type Result } from 'neverthrow';
import { Subject } from 'rxjs';
import { ErrorObserver, ServiceLocator } from 'sarvo_core';
import { IPushMessages, type PushMessage } from 'sarvo_shared';
import { EventTrackingService, instantAt } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { trackingOf } from 'tiro_tracking';
import { recordTracking } from 'tiro_tracking/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { OtpBloc, type OtpServices } from '../application/OtpBloc.ts';
import type { OtpScreenContext } from '../domain/IOtpTokenHandler.ts';
import { OtpFailure } from '../domain/OtpFailure.ts';
import { OtpResponse } from '../domain/OtpResponse.ts';
import { OtpScreenArguments } from '../domain/OtpScreenArguments.ts';
import { otpEvents } from '../infrastructure/otpEvents.ts';
import { OtpScreen } from './OtpScreen.tsx';

/**
 * Built from local time, with months counted from zero, so this is noon on 1 July in whatever time
 * zone the tests run. Lock times are offsets from it: inHours(11) is 23:00 the same day,
 * inHours(20) is 08:00 the next.
 */
const noon = new Date(2026, 6, 1, 12).getTime();
const inHours = (hours: number) => instantAt(noon + hours * 3_600_000);

// Date alone is replaced. Real timers and promises keep running, so awaiting act still makes
// progress while Date.now() stays at noon.
beforeEach(() => void vi.useFakeTimers({ now: noon, toFake: ['Date'] }));
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/**
 * The usual answer to sending a code. Its session id has to come back in the later check, which is
 * how a test sees which sent code is being verified.
 */
const sent = ok(new OtpResponse({ sessionId: 'sms-1' }));

/**
 * The given answers are spread over the defaults, so a test names just the calls it cares about.
 * The result promise is returned inside an object, because an async function that returned it
 * directly would wait for the screen to close. It belongs to whatever is on top once opening is
 * done: if a dialog already stands there, the page's own result has to be read later.
 */
async function openOtp(
  answers: Partial<OtpServices['repository']>,
  options: Parameters<typeof OtpScreenArguments>[2] = {},
) {
  const repository = {
    generateOtp: vi.fn(async () => sent),
    validateOtpCode: vi.fn(async () => err(OtpFailure.unexpected())),
    // No earlier session exists by default, so opening the page sends a code at once.
    otpSessionStatus: async () => undefined,
    ...answers,
  } satisfies OtpServices['repository'];
  const services = new ServiceLocator();
  // The recorder sits on a locator of its own, and the same EventTrackingService is registered for
  // the screen below. Events from the bloc and from the page therefore land in one list, in the
  // order they were sent.
  const told = recordTracking(services);
  const tapped = new Subject<PushMessage>();
  const bloc = new OtpBloc({
    currentUser: { isInsider: async () => false },
    tracking: trackingOf(services, otpEvents),
    repository,
  });
  const navigator = await openScreen(
    <OtpScreen bloc={bloc} screenArguments={OtpScreenArguments('0912345678', 'loginTiro', options)} />,
    {
      isSecond: true,
      register: (locator) => {
        locator.registerSingleton(IPushMessages, { tapped, received: tapped });
        locator.registerSingleton(EventTrackingService, services.get(EventTrackingService));
      },
    },
  );
  // Lets the promises started by opening settle, so that tests begin with the first code sent or
  // refused.
  await act(async () => {});
  const events = () => told.map(({ name, properties }) => `${name} ${properties.label1}`);
  return { repository, events, navigator, tapped, result: navigator.stack.top?.result };
}

/** One whose code the browser hands over once the customer allows it. */
function messageToRead() {
  // Call this before openOtp, since the page starts to listen as soon as a code counts as sent.
  // The global OTPCredential is how a browser shows that it supports WebOTP, and navigator here is
  // the browser's, not the app's. Resolving the returned promise delivers the code.
  const message = Promise.withResolvers<{ code: string }>();
  vi.stubGlobal('OTPCredential', class {});
  vi.spyOn(navigator, 'credentials', 'get').mockReturnValue({ get: () => message.promise } as never);
  return message;
}

const field = () => screen.getByTestId('__otpTextField__') as HTMLInputElement;
/**
 * Sets the whole value of the field in one change rather than adding a key. Typing a sixth digit
 * after "12345" is thus written as type('123456').
 */
const type = (code: string) => act(async () => void fireEvent.change(field(), { target: { value: code } }));

test('the last digit submits, and the caller gets the token', async () => {
  const validateOtpCode = vi.fn(async () => ok(new OtpResponse({ validationToken: 'proof' })));
  const { result } = await openOtp({ validateOtpCode });
  await type('12345');
  expect(validateOtpCode).not.toHaveBeenCalled();
  await type('123456');
  expect(validateOtpCode).toHaveBeenCalledExactlyOnceWith({
    code: '123456',
    recipient: '0912345678',
    secret: undefined,
    sessionId: 'sms-1',
  });
  expect(await result).toBe('proof');
});

// With the default length of six, "12" followed by a pasted "987654" leaves "12987654" in the
// field, and the last six digits are what is checked. In the full message the other number, 5,
// must not get into the code either.
test.each([
  ['over', '12345', '987654'],
  ['behind', '12', '12987654'],
  ['in its message over', '12', 'Ma OTP cua ban la 987654. Het han sau 5 phut'],
])('a code that is pasted %s a half-typed one counts alone', async (_, typed, pasted) => {
  const { repository } = await openOtp({});
  await type(typed);
  await type(pasted);
  expect(repository.validateOtpCode).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ code: '987654' }),
  );
});

const response = (remainingAttempts: number, lockedForHours?: number) =>
  new OtpResponse({
    remainingAttempts,
    lockedUntil: lockedForHours === undefined ? undefined : inHours(lockedForHours),
  });

// Each row gives a failure, the dialog title and the tracking labels expected after enter_otp.
// With no attempts left, a lock of 11 hours ends today and offers another code, while one of 20
// hours ends tomorrow and says so.
test.each([
  [OtpFailure.invalid(response(1)), 'Sai mã OTP', []],
  [OtpFailure.invalid(response(0, 11)), 'Không thành công, thử gửi lại mã OTP', ['otp_error_max_attemps']],
  [
    OtpFailure.invalid(response(0, 20)),
    'Bạn đã đạt đến số lần thử tối đa. Vui lòng thử lại vào ngày mai',
    ['otp_error_reach_max_daily_attempt'],
  ],
  [OtpFailure.otpExpired(response(1)), 'OTP không còn hiệu lực. Vui lòng gửi lại OTP', ['otp_error_expired']],
  [OtpFailure.unexpected(), 'Có lỗi xảy ra, vui lòng thử lại.', ['otp_error_unidentified_error']],
])('%s is explained, and the field is empty for the next try', async (failure, title, views) => {
  const { events } = await openOtp({ validateOtpCode: async () => err(failure) });
  await type('123456');
  expect(screen.getByRole('dialog', { name: title })).toBeTruthy();
  // Compared before the button is tapped, because a dialog may send an event of its own on that
  // press, which would lengthen the list.
  expect(events()).toEqual(['enter_otp', ...views].map((label) => `account_login_otp ${label}`));
  await tap(screen.getAllByRole('button').at(-1) as HTMLElement);
  expect(screen.queryByRole('dialog')).toBeNull();
  // Looks for the value instead of calling field(), which would throw if the page were gone: the
  // dialog for tomorrow calls toMainScreen when its button is pressed.
  expect(screen.queryByDisplayValue('123456')).toBeNull();
});

test('without a connection, "try again" does again what failed: a code is sent, a typed one checked', async () => {
  // The first call loses its connection and later ones fall back to the normal answer, so each
  // step fails exactly once.
  const generateOtp = vi.fn(async () => sent).mockResolvedValueOnce(err(OtpFailure.noConnection()) as never);
  const validateOtpCode = vi
    .fn(async () => ok(new OtpResponse({ validationToken: 'proof' })))
    .mockResolvedValueOnce(err(OtpFailure.noConnection()) as never);
  const { navigator } = await openOtp({ generateOtp, validateOtpCode });
  const tryAgain = () => tap(screen.getByRole('button', { name: 'Thử lại' }));
  await tryAgain();
  expect(generateOtp).toHaveBeenCalledTimes(2);
  // Read here and not taken from openOtp, because the network dialog was on top when that
  // returned. Now the dialog is closed and the page is on top again.
  const result = navigator.stack.top?.result;
  await type('123456');
  await tryAgain();
  expect(await result).toBe('proof');
});

test('who closes "network is unavailable" in place of trying again can ask for another code, or leave', async () => {
  const { repository, navigator } = await openOtp({
    validateOtpCode: vi.fn(async () => err(OtpFailure.noConnection())),
  });
  await type('123456');
  // Back closes this dialog because it is marked dismissible. That counts as not confirmed, so the
  // check must not run a second time.
  await act(async () => void navigator.maybePop());
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(repository.validateOtpCode).toHaveBeenCalledOnce();
  await tap(screen.getByRole('button', { name: 'Gửi lại mã OTP' }));
  expect(repository.generateOtp).toHaveBeenCalledTimes(2);
  await act(async () => void navigator.maybePop());
  // One entry left means the page itself was popped, back to the one it was opened from.
  expect(navigator.stack.entries).toHaveLength(1);
});

test('a code that was typed is not checked again where its message is tapped, or may be read, too', async () => {
  const message = messageToRead();
  const checked = Promise.withResolvers<Result<OtpResponse, OtpFailure>>();
  // The check stays pending while the same code arrives by two other ways, and the token handler
  // never settles, so the page also stays busy after the check succeeds. Neither phase may let a
  // second check through.
  const { repository, tapped } = await openOtp(
    { validateOtpCode: vi.fn(() => checked.promise) },
    { otpTokenHandler: { onTokenRecieved: () => new Promise<void>(() => {}) } },
  );
  await type('654321');
  await act(async () => {
    message.resolve({ code: '654321' });
    tapped.next({ id: '1', isDataMessage: false, text: 'Ma OTP: 654321' });
  });
  await act(async () => checked.resolve(ok(new OtpResponse({ validationToken: 'proof' }))));
  expect(repository.validateOtpCode).toHaveBeenCalledOnce();
});

test('a code that was sent, though the answer got lost, counts while no other can be had', async () => {
  // The first request fails without an answer, and the retry is refused because a code is already
  // out. The refusal carries that code's session and a lock of 0.01 hours, 36 seconds, so the page
  // accepts a code for sms-0 instead of showing a dialog.
  const refused = OtpFailure.notAvailableYet(
    new OtpResponse({ sessionId: 'sms-0', lockedUntil: inHours(0.01) }),
  );
  const generateOtp = vi
    .fn<OtpServices['repository']['generateOtp']>(async () => err(refused))
    .mockResolvedValueOnce(err(OtpFailure.noConnection()));
  const { repository } = await openOtp({ generateOtp });
  await tap(screen.getByRole('button', { name: 'Thử lại' }));
  expect(screen.queryByRole('dialog')).toBeNull();
  await type('123456');
  expect(repository.validateOtpCode).toHaveBeenCalledWith(expect.objectContaining({ sessionId: 'sms-0' }));
});

test('a code that was taken by an answer which got lost is not tried for ever: another can be had at once', async () => {
  // The first check loses its answer and the repeated one finds no session. That is explained as
  // an expired code, and the resend button must work straight away, which makes the second
  // generateOtp call.
  const validateOtpCode = vi
    .fn(async () => err(OtpFailure.notFound()))
    .mockResolvedValueOnce(err(OtpFailure.noConnection()) as never);
  const { repository } = await openOtp({ validateOtpCode });
  await type('123456');
  await tap(screen.getByRole('button', { name: 'Thử lại' }));
  expect(screen.getByRole('dialog', { name: 'OTP không còn hiệu lực. Vui lòng gửi lại OTP' })).toBeTruthy();
  await tap(screen.getByRole('button', { name: 'Đã hiểu' }));
  await tap(screen.getByRole('button', { name: 'Gửi lại mã OTP' }));
  expect(repository.generateOtp).toHaveBeenCalledTimes(2);
});

test('while no new code can be sent, the earlier one still counts, also if its message comes only now', async () => {
  const earlier = new OtpResponse({ sessionId: 'sms-0', lockedUntil: inHours(2) });
  const message = messageToRead();
  const { repository } = await openOtp({ otpSessionStatus: async () => earlier });
  expect(repository.generateOtp).not.toHaveBeenCalled();
  // Two hours from the frozen noon is exactly 7,200,000 ms, so the countdown begins at 02:00:00.
  expect(screen.getByText('Gửi lại mã OTP sau 02:00:00')).toBeTruthy();
  await act(async () => message.resolve({ code: '123456' }));
  expect(repository.validateOtpCode).toHaveBeenCalledWith(expect.objectContaining({ sessionId: 'sms-0' }));
});

test('a code that cannot be sent leads to a page of its own, one refused for now to a dialog', async () => {
  await openOtp({ generateOtp: async () => err(OtpFailure.unexpected()) });
  expect(screen.getByRole('heading', { name: 'Đã xảy ra lỗi, hãy thử lại sau' })).toBeTruthy();

  // A lock of 0.05 hours is 180,000 ms, less than an hour, so the button counts in minutes and
  // seconds from 03:00.
  await openOtp({ generateOtp: async () => err(OtpFailure.notAvailableYet(response(0, 0.05))) });
  expect(screen.getByRole('dialog', { name: 'OTP hiện không khả dụng, vui lòng đợi 2 phút.' })).toBeTruthy();
  expect(screen.getByText('Gửi lại mã OTP sau 03:00')).toBeTruthy();
});

test('a code in a message that the customer taps is submitted', async () => {
  const { tapped, repository } = await openOtp({});
  await act(async () => tapped.next({ id: '1', isDataMessage: false, text: 'Ma OTP: 654321' }));
  expect(repository.validateOtpCode).toHaveBeenCalledWith(expect.objectContaining({ code: '654321' }));
});

test('a code that comes by itself waits until the customer has read what it agrees to', async () => {
  let read = () => {};
  // The resolver is stored in read when the page calls this. The dialog then counts as open until
  // the test calls read().
  const initialDialog = () => new Promise<void>((resolve) => (read = resolve));
  const { tapped, repository } = await openOtp({}, { initialDialog });
  await act(async () => tapped.next({ id: '1', isDataMessage: false, text: 'Ma OTP: 654321' }));
  expect(repository.validateOtpCode).not.toHaveBeenCalled();
  await act(async () => read());
  expect(repository.validateOtpCode).toHaveBeenCalledOnce();
});

test('a code that comes by itself while the lock stands above the page waits for the customer', async () => {
  const { tapped, repository, navigator } = await openOtp({});
  // An empty dialog serves as the lock: anything above the page's entry holds back a code that
  // arrived by itself, and popping it lets the code through.
  await act(async () => void navigator.showDialog(() => null));
  await act(async () => tapped.next({ id: '1', isDataMessage: false, text: 'Ma OTP: 654321' }));
  expect(repository.validateOtpCode).not.toHaveBeenCalled();
  await act(async () => navigator.pop());
  expect(repository.validateOtpCode).toHaveBeenCalledOnce();
});

test('who turns back from what a code agrees to agrees to nothing, though the code has come', async () => {
  let turnBack = () => {};
  const notice = new Promise<void>((resolve) => (turnBack = resolve));
  const initialDialog = async ({ screen }: OtpScreenContext) => {
    await notice;
    // Closing the page before the dialog's promise resolves takes its entry off the stack. The
    // page checks for that afterwards, so the waiting code is never released.
    screen.close();
  };
  const { tapped, repository } = await openOtp({}, { initialDialog });
  await act(async () => tapped.next({ id: '1', isDataMessage: false, text: 'Ma OTP: 654321' }));
  await act(async () => turnBack());
  expect(repository.validateOtpCode).not.toHaveBeenCalled();
});

test('where codes differ in length, the customer submits', async () => {
  const { repository } = await openOtp({}, { codeMinLength: 4, codeMaxLength: 8 });
  await type('123');
  // Queried anew at each use, so the state is read from the button as it is currently drawn. Three
  // characters are below the minimum of four and keep it disabled; four enable it, but nothing is
  // sent until it is tapped.
  const submit = () => screen.getByRole('button', { name: 'Tiếp tục' });
  expect(submit().getAttribute('aria-disabled')).toBe('true');
  await type('1234');
  await tap(submit());
  expect(repository.validateOtpCode).toHaveBeenCalledOnce();
});

test('a caller may show something first and decide what Back does', async () => {
  const initialDialog = vi.fn();
  const onBackPressed = vi.fn();
  const { navigator, events } = await openOtp({}, { initialDialog, onBackPressed });
  expect(initialDialog).toHaveBeenCalledOnce();
  await act(async () => void navigator.maybePop());
  expect(onBackPressed).toHaveBeenCalledOnce();
  // Both entries remain: once the caller supplies onBackPressed, the page does not close by
  // itself. The go_back event is still recorded.
  expect(navigator.stack.entries).toHaveLength(2);
  expect(events()).toEqual(['account_login_otp go_back']);
});

test('no code can be typed while what it agrees to cannot be shown, which is tried again', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const { onError } = ErrorObserver;
  // The rejected dialog is rethrown during rendering and reported, so the observer is silenced
  // while the page opens and put back afterwards. Trying again calls initialDialog a second time,
  // which succeeds and brings the field.
  ErrorObserver.onError = () => {};
  const initialDialog = vi.fn(async () => {}).mockRejectedValueOnce(new Error('its texts are missing'));
  await openOtp({}, { initialDialog });
  ErrorObserver.onError = onError;
  expect(screen.queryByTestId('__otpTextField__')).toBeNull();
  await tap(screen.getByRole('button', { name: 'Thử lại' }));
  expect(initialDialog).toHaveBeenCalledTimes(2);
  expect(field()).toBeTruthy();
});
