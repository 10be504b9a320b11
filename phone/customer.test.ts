/*
 * Drives the running app as a customer would, against the sandbox back-end and the phone that
 * PhoneEnvironment provides. A second openApp in the same test is a restart, which meets the files
 * and the keychain that the first one left. Modules of the app are required inside the tests,
 * after openApp, because the app and its React start anew for each test. The file runs once for
 * Android and once for iOS, and tests for one system return early on the other.
 */
import { appendFileSync, globSync } from 'node:fs';
import { expect, jest, test } from '@jest/globals';
import type * as Library from '@testing-library/react-native/pure';
import { Platform, StyleSheet } from 'react-native';
import { openApp } from './openApp';

const password = 'Tiro@2026';

test('a customer comes home, signs in and reads what is due on a loan', async () => {
  const { screen, signIn, press } = await openApp();
  await signIn('one cash loan');
  await press(/3402210045/);
  await screen.findByText(/29\.495\.000/);
});

test('the second digit of a phone number can be corrected', async () => {
  const { screen, press, fireEvent } = await openApp();
  await press('Tiếp tục với tư cách khách');
  await fireEvent.press(await screen.findByTestId('__homeScreenAppBarLoginRegisterButton__'));
  await press('Tạo tài khoản');
  const field = await screen.findByLabelText('Số điện thoại');
  // Plays one edit: the text first, then the cursor, as two events with the same content. It
  // returns the value the field holds after both, which shows whether the app altered the text.
  const put = async (text: string, end: number) => {
    const nativeEvent = { text, selection: { start: end, end } };
    await fireEvent(field, 'change', { nativeEvent });
    await fireEvent(field, 'selectionChange', { nativeEvent });
    return field.props.value;
  };
  expect(await put('0803123456', 10)).toBe('0803123456');
  // The 8 is deleted from 0803123456, which leaves 003123456 with the cursor at 1; a 9 typed there
  // gives 0903123456 with the cursor at 2. The field must keep the state between, though it begins
  // with two zeros.
  expect(await put('003123456', 1)).toBe('003123456');
  expect(await put('0903123456', 2)).toBe('0903123456');
});

test('larger letters, set on the phone, do not burst the screens', async () => {
  const { screen, signIn } = await openApp();
  await signIn('one cash loan');
  await screen.findByRole('button', { name: /3402210045/ });
  const texts = screen.container.queryAll(({ type }) => type === 'Text');
  // An empty list would satisfy the next line as well, so at least ten texts must be found first.
  expect(texts.length).toBeGreaterThan(9);
  expect(texts.filter(({ props }) => props.allowFontScaling !== false)).toEqual([]);
});

test('an app that was away asks who is there; after a restart too', async () => {
  const { screen, signIn, leaveFor, unlock } = await openApp();
  await signIn('one cash loan');
  // An absence of 10 leaves the app open and one of 20 locks it, so the limit lies between the
  // two.
  await leaveFor(10);
  expect(screen.queryByRole('button', { name: 'Đổi tài khoản' })).toBeNull();
  await leaveFor(20);
  await screen.findByRole('button', { name: 'Đổi tài khoản' });
  await unlock(password);

  const restarted = await openApp();
  await restarted.screen.findByRole('button', { name: 'Đổi tài khoản' });
  await restarted.unlock(password);
  await restarted.screen.findByRole('button', { name: /3402210045/ });
});

test('a finger opens the account of who turned it on, and not that of who signs in next', async () => {
  const authenticateAsync = jest.fn(async () => ({ success: true }));
  const getEnrolledLevelAsync = async () => 3;
  const supportedAuthenticationTypesAsync = async () => [1];
  const reader = { authenticateAsync, getEnrolledLevelAsync, supportedAuthenticationTypesAsync };
  Object.assign(expo.modules, { ExpoLocalAuthentication: reader });
  // Requires the modules at each call, so it speaks to the app that was opened last. A container
  // kept from the first app would note the wish in one that is gone.
  const wantFinger = async () => {
    const { SarvoCore }: typeof import('sarvo_core') = require('sarvo_core');
    const { IUserBiometricRepository }: typeof import('sarvo_auth') = require('sarvo_auth');
    await SarvoCore.I.di.get(IUserBiometricRepository).setCurrentUserBiometricEnabled(true);
  };
  const before = await openApp();
  await before.signIn('one cash loan');
  await wantFinger();
  // An earlier release noted nobody.
  phone.secureEntries.delete('biometricOwner');

  const { screen, press, type, unlock, leaveFor } = await openApp();
  await screen.findByTestId('__homeScreenAppBarInboxButton__');
  expect(authenticateAsync).toHaveBeenCalledTimes(1);
  // From here the reader refuses, otherwise it would open the lock again and the account could not
  // be changed.
  authenticateAsync.mockResolvedValue({ success: false });
  await leaveFor(20);
  await press('Đổi tài khoản');
  await screen.findByRole('button', { name: 'Tạo tài khoản' });
  await type('Số điện thoại/Tên đăng nhập', '0900000003');
  await unlock(password);
  await wantFinger();
  // Forgets the calls so far but keeps the refusal, so the last line counts only what the second
  // customer's lock does.
  authenticateAsync.mockClear();
  await leaveFor(20);
  // The lock has to be there first; before it is drawn, the two checks below would hold for no
  // reason.
  await screen.findByRole('button', { name: 'Đổi tài khoản' });
  expect(screen.queryByRole('button', { name: /sinh trắc học/ })).toBeNull();
  expect(authenticateAsync).not.toHaveBeenCalled();
});

test('a damaged file costs what stood there, and the customer is still known', async () => {
  const { signIn } = await openApp();
  await signIn('one cash loan');
  const stores = globSync(`${phone.folder}/documents/kub_storage/*`);
  expect(stores).not.toEqual([]);
  for (const store of stores) appendFileSync(store, Buffer.from([0x22, 0xff, 0x0a]));
  const { screen } = await openApp();
  await screen.findByRole('button', { name: 'Đổi tài khoản' });
});

test('VoiceOver tells of a message that appears, and still reads the screen below it', async () => {
  if (Platform.OS !== 'ios') return;
  const { screen, act } = await openApp();
  await screen.findByRole('button', { name: 'Tiếp tục với tư cách khách' });
  // The spy must sit on the AccessibilityInfo that the running app uses, hence the require after
  // openApp.
  const { AccessibilityInfo }: typeof import('react-native') = require('react-native');
  const { showToast }: typeof import('sarvo_ui') = require('sarvo_ui');
  const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  await act(() => showToast('Đã sao chép'));
  expect(said).toHaveBeenCalledWith('Đã sao chép');
  // Exactly one overlay is expected, and it must not be modal: VoiceOver passes over what lies
  // beside a modal view.
  const windows = screen.container.queryAll(({ type }) => type === 'RNSFullWindowOverlay');
  expect(windows.map(({ props }) => props.accessibilityContainerViewIsModal)).toEqual([false]);
});

test('the app does not lock under the hands of somebody who types', async () => {
  const { screen, press, type } = await openApp();
  await press('Tiếp tục với tư cách khách');
  await press(/^Đăng nhập/);
  await screen.findByLabelText('Số điện thoại/Tên đăng nhập');
  const { SarvoCore }: typeof import('sarvo_core') = require('sarvo_core');
  const { IAppLock }: typeof import('sarvo_shared') = require('sarvo_shared');
  const heard = jest.spyOn(SarvoCore.I.di.get(IAppLock), 'activityOccured');
  await type('Số điện thoại/Tên đăng nhập', '09');
  expect(heard).toHaveBeenCalled();
});

test('the keyboard makes way for what opens over a field, which may have it back afterwards', async () => {
  const { press, screen, act } = await openApp();
  await press('Tiếp tục với tư cách khách');
  await press(/^Đăng nhập/);
  await screen.findByLabelText('Số điện thoại/Tên đăng nhập');
  const { Keyboard }: typeof import('react-native') = require('react-native');
  const { SarvoCore }: typeof import('sarvo_core') = require('sarvo_core');
  const dismissed = jest.spyOn(Keyboard, 'dismiss');
  // The void keeps the dialog's promise from act, which would wait for it, while the dialog closes
  // only on the next line.
  await act(() => void SarvoCore.I.navigator.showDialog(() => null));
  await act(() => SarvoCore.I.navigator.pop());
  // Opening accounts for the one call. A second on closing would take the keyboard from the field
  // that may have it back.
  expect(dismissed).toHaveBeenCalledTimes(1);
});

/**
 * Whether the phone puts what stands in a view into one of its own. Of others it makes none, or an empty one beside
 * their content.
 */
function holdsItsContent({ props }: typeof Library.screen.container): boolean {
  // A view without a style flattens to undefined. pointerEvents counts here only when it stands in
  // the style, not as a prop.
  const { pointerEvents } = StyleSheet.flatten(props.style) ?? {};
  return props.collapsable === false || props['aria-hidden'] === true || pointerEvents === 'none';
}

test('TalkBack knows the regions in which something will appear', async () => {
  const { press, screen } = await openApp();
  await press('Tiếp tục với tư cách khách');
  await press(/^Đăng nhập/);
  await screen.findByLabelText('Số điện thoại/Tên đăng nhập');
  const regions = screen.container.queryAll(({ type, props }) => type === 'View' && props['aria-live']);
  expect(regions.length).toBeGreaterThan(1);
  expect(regions.every(holdsItsContent)).toBe(true);
});

test('a field keeps its place in the phone’s views, and so its keyboard, while something lies over it', async () => {
  const { press, screen, act } = await openApp();
  await press('Tiếp tục với tư cách khách');
  await screen.findByTestId('__homeScreenAppBarLoginRegisterButton__');
  const { createElement, useState }: typeof import('react') = require('react');
  const { SarvoCore }: typeof import('sarvo_core') = require('sarvo_core');
  const { InputText }: typeof import('sarvo_ui') = require('sarvo_ui');
  const { ProgressContainer }: typeof import('sarvo_ui_components') = require('sarvo_ui_components');
  let load = (_isLoading: boolean) => {};
  // biome-ignore lint/correctness/noComponentHookFactories: React comes with the app, which starts anew for each test
  function Page() {
    const [isLoading, setLoading] = useState(false);
    load = setLoading;
    const field = createElement(InputText, { label: 'Số tiền' });
    return createElement(ProgressContainer, { isLoading, keepContentVisible: true, children: field });
  }
  await act(() => void SarvoCore.I.navigator.showDialog(() => createElement(Page)));
  const field = () => screen.getByLabelText('Số tiền', { includeHiddenElements: true });
  const countViews = () => {
    let count = 0;
    // Counts the holding views from the field up to the root. If one came or went, the phone would
    // have to move the field to another parent, and it would lose the keyboard.
    for (let view = field().parent; view; view = view.parent) if (holdsItsContent(view)) count++;
    return count;
  };
  // Calls the handler directly, because fireEvent passes over elements that cannot be touched, and
  // the text must reach the covered field.
  const type = (text: string) => act(() => field().props.onChange({ nativeEvent: { text } }));
  await type('5');
  const before = countViews();
  await act(() => load(true));
  expect(countViews()).toBe(before);
  await type('50');
  // The 50 came while the page was loading and was refused, so the 5 from before remains.
  expect(field().props.value).toBe('5');
});

test('VoiceOver’s gesture for "back" closes what is on top', async () => {
  const { press, screen, act } = await openApp();
  await press('Tiếp tục với tư cách khách');
  await screen.findByTestId('__homeScreenAppBarLoginRegisterButton__');
  const { SarvoCore }: typeof import('sarvo_core') = require('sarvo_core');
  const { navigator } = SarvoCore.I;
  const frame = () => screen.container.queryAll(({ props }) => props.onAccessibilityEscape).at(-1);
  const answer = jest.fn();
  await act(() => void navigator.showDialog(() => null).then(answer));
  await act(() => frame()?.props.onAccessibilityEscape());
  expect(answer).toHaveBeenCalledWith(undefined);
});

test('iPhones show a page that opens over a dialog above it, and leave it there when the dialog goes', async () => {
  const { press, screen, act } = await openApp();
  await press('Tiếp tục với tư cách khách');
  await screen.findByTestId('__homeScreenAppBarLoginRegisterButton__');
  const { SarvoCore }: typeof import('sarvo_core') = require('sarvo_core');
  const { navigator } = SarvoCore.I;
  const ways = () =>
    screen.container
      .queryAll(({ props }) => props.stackPresentation !== undefined)
      .map(({ props }) => props.stackPresentation);
  await act(() => void navigator.showDialog(() => null));
  const dialog = navigator.stack.top;
  await act(() => void navigator.pushTyped({ package: 'Test', screen: 'one' }));
  await act(() => void navigator.pushTyped({ package: 'Test', screen: 'another' }));
  // From the bottom: the home page, the dialog, and the two pages over it. An iPhone shows a
  // pushed page below a modal one, so both become modal as well.
  expect(ways()).toEqual(['push', 'transparentModal', 'fullScreenModal', 'fullScreenModal']);
  await act(() => void (dialog && navigator.stack.pop(dialog)));
  expect(ways()).toEqual(['push', 'fullScreenModal', 'fullScreenModal']);
});

test('an Android phone fills in its own number, and the code of the text message that comes', async () => {
  if (Platform.OS !== 'android') return;
  const getPhoneNumberHint = async () => '+84912345678';
  // Asks the sandbox over and over until it has sent a code, and then words the text message with
  // it.
  const getNextSms = async (): Promise<string> => {
    const [sent] = await (await fetch(`${phone.sandboxUrl}/sandbox/codes`)).json();
    return sent ? `${sent.code} là mã OTP của bạn.\nFA+9qCX9VSu` : getNextSms();
  };
  const getInstallReferrer = async () => ({ referrerUrl: '' });
  // This replaces the whole KubDeviceData, so the install referrer has to be answered too.
  Object.assign(expo.modules, { KubDeviceData: { getPhoneNumberHint, getNextSms, getInstallReferrer } });
  const { screen, press } = await openApp();
  await press('Tiếp tục với tư cách khách');
  await press(/^Đăng nhập/);
  await press('Tạo tài khoản');
  // One character may part the groups of three digits, and whatever stands for the country before
  // them is left open.
  await screen.findByDisplayValue(/912.?345.?678/);
  await press('Xác nhận');
  // The test types no code, so this page can come only by the one in the text message.
  await screen.findByRole('radio', { name: 'Ngày sinh' });
});

test('who swipes back on an iPhone is asked what the arrow asks, and the app itself can close the page all the same', async () => {
  if (Platform.OS !== 'ios') return;
  const { press, screen, act } = await openApp();
  await press('Tiếp tục với tư cách khách');
  await press(/^Đăng nhập/);
  await screen.findByLabelText('Số điện thoại/Tên đăng nhập');
  const { SarvoCore }: typeof import('sarvo_core') = require('sarvo_core');
  const { stack } = SarvoCore.I.navigator;
  const pages = () => screen.container.queryAll(({ type }) => type === 'RNSScreen');
  // What react-native-screens reports when a swipe was held back; the page itself stays.
  const swipe = () =>
    pages()
      .at(-1)
      ?.props.onNativeDismissCancelled({ nativeEvent: { dismissCount: 1 } });
  const ask = jest.fn();
  const count = pages().length;
  await act(() => {
    stack.top?.holdInput(ask);
    stack.touch();
  });
  // The gesture stays on and only its outcome is prevented; with gestureEnabled false the swipe
  // would report nothing to ask about.
  expect(pages().at(-1)?.props).toMatchObject({ gestureEnabled: true, preventNativeDismiss: true });
  await act(swipe);
  expect(ask).toHaveBeenCalledTimes(1);
  expect(pages()).toHaveLength(count);
  // The hold binds the swipe and not the app: pop closes the page though nobody has answered the
  // question.
  await act(() => SarvoCore.I.navigator.pop());
  expect(pages()).toHaveLength(count - 1);
});
