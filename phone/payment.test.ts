/*
 * Pays and withdraws as a customer would, with the whole app running against the sandbox: through
 * a wallet's app, a card page, Payoo's screens and a transfer code. Each test opens the app, signs
 * in a sandbox customer by the first words of their situation, and then works by what is on
 * screen. For wallet and card, pay() plays the partner's side and returns the redirect that leads
 * back to the app. React Native and other modules that the app shares are required inside the
 * tests, after openApp, because it resets the module registry and an earlier import would be
 * another instance.
 */
import { expect, jest, test } from '@jest/globals';
import type * as FileSystem from 'expo-file-system';
import type * as MediaLibrary from 'expo-media-library';
import type * as ReactNative from 'react-native';
import { openApp } from './openApp';

/**
 * The redirect isn't followed, because its location header is what the tests need and it holds a
 * tiro: address that fetch can't open.
 */
const pay = (page: string) => fetch(`${page}/paid`, { method: 'POST', redirect: 'manual' });

/** Gives the address that opens the wallet's app. */
async function goToWallet({ screen, signIn, press }: Awaited<ReturnType<typeof openApp>>): Promise<string> {
  const { Linking }: typeof ReactNative = require('react-native');
  // Earlier calls are dropped, so the first call found below belongs to this payment.
  const openURL = jest.mocked(Linking.openURL).mockReset().mockResolvedValue(true);
  await signIn('one cash loan');
  await press(/Thanh toán khoản vay/);
  await press('Tiếp tục');
  await press(/Ví điện tử/);
  await press('Tiếp tục');
  await press(/Momo/);
  await press('Xem tóm tắt thông tin thanh toán');
  await press('Xác nhận');
  await screen.findByText(/Kết nối cổng thanh toán/);
  // The text can be on screen before the wallet's address is opened, so this looks again every 100
  // ms. Only the test's own timeout ends it.
  while (openURL.mock.calls.length === 0) await new Promise((resolve) => setTimeout(resolve, 100));
  return openURL.mock.calls[0]?.[0] ?? '';
}

test('a customer pays in the app of a wallet, and its link leads back to the receipt', async () => {
  const app = await openApp();
  const { screen, leaveFor, waitFor } = app;
  const paid = await pay(await goToWallet(app));
  const { Linking }: typeof ReactNative = require('react-native');
  // The app is hidden meanwhile, and doesn't lock.
  await leaveFor(500, () => void screen.getByTestId('__contentCover__'));
  const url = paid.headers.get('location') ?? '';
  expect(url).toMatch(/^tiro:/);
  const openLink = () => {
    // The link goes to every listener the app has registered since it started, as the mock keeps
    // all the calls.
    for (const [, listener] of jest.mocked(Linking.addEventListener).mock.calls) listener({ url });
  };
  openLink();
  await screen.findByText('Thanh toán thành công!');
  openLink();
  // Its page asks the back-end, finds the receipt open, and closes: too quickly to be caught on screen each time.
  await new Promise((resolve) => setTimeout(resolve, 1000));
  await waitFor(() => expect(screen.queryByTestId('__paymentResultScreen__')).toBeNull());
  // Screens lying under the top one are counted too, so a second receipt opened by the repeated
  // link would show up here.
  expect(screen.getAllByText('Thanh toán thành công!', { includeHiddenElements: true })).toHaveLength(1);
  // This button belongs to the screen that asks for the password, so its absence shows that the
  // app didn't lock.
  expect(screen.queryByRole('button', { name: 'Đổi tài khoản' })).toBeNull();
});

test('an amount whose first digit is changed is paid as it reads, with the keyboard still open', async () => {
  const { screen, signIn, press, fireEvent } = await openApp();
  await signIn('one cash loan');
  await press(/Thanh toán khoản vay/);
  await press('Tiếp tục');
  await press(/Ví điện tử/);
  await press(/Nhập số tiền muốn thanh toán/);
  const field = await screen.findByLabelText('Nhập số tiền muốn thanh toán');
  // Plays one keystroke: text is what the field holds right after it and end is where the caret
  // stands. It returns what the field then shows.
  const put = async (text: string, end: number) => {
    const nativeEvent = { text, selection: { start: end, end } };
    await fireEvent(field, 'change', { nativeEvent });
    await fireEvent(field, 'selectionChange', { nativeEvent });
    return field.props.value;
  };
  expect(await put('1500000', 7)).toBe('1.500.000');
  // Deleting the 1 of 1.500.000 leaves .500.000, which is shown as 500.000. Typing 2 in front
  // gives 2500.000 with the caret at 1, shown as 2.500.000, and the caret has to stay behind the 2
  // although a dot was added after it.
  expect(await put('.500.000', 0)).toBe('500.000');
  expect(await put('2500.000', 1)).toBe('2.500.000');
  expect(field.props.selection).toEqual({ start: 1, end: 1 });
  // The new digit first makes more of it than is owed, until the old one goes.
  await fireEvent(field, 'selectionChange', { nativeEvent: { selection: { start: 0, end: 0 } } });
  // A 7 typed before the 2 makes 72.500.000, which the field keeps. Going on is then answered with
  // the limit of 29.495.000, and deleting the 2 leaves 7.500.000, which goes through.
  expect(await put('72.500.000', 1)).toBe('72.500.000');
  await press('Tiếp tục');
  screen.getByText(/29\.495\.000/);
  expect(await put('7.500.000', 1)).toBe('7.500.000');
  await press('Tiếp tục');
  await screen.findByText(/7\.500\.000/);
});

test('a withdrawal is the one that was typed last, with the keyboard still open', async () => {
  const { screen, signIn, press, fireEvent } = await openApp();
  await signIn('the products of India');
  await fireEvent.press(await screen.findByRole('tab', { name: 'Khoản vay' }));
  await press(/6400022106001/);
  await press('Giải ngân');
  const field = await screen.findByDisplayValue('5,000');
  // Only the change is sent, with no blur or end of editing, so the button has to use 8000 and not
  // the 5,000 that was filled in.
  await fireEvent(field, 'change', { nativeEvent: { text: '8000', selection: { start: 4, end: 4 } } });
  await press('XÁC NHẬN');
  await screen.findByText('₹8,000');
});

test('whoever comes back from a wallet after hours is asked who they are', async () => {
  const app = await openApp();
  await goToWallet(app);
  await app.leaveFor(5 * 3600);
  await app.screen.findByRole('button', { name: 'Đổi tài khoản' });
});

test('a card is paid with on a page inside the app, which never opens the address at its end', async () => {
  const { screen, signIn, press } = await openApp();
  await signIn('one cash loan');
  await press(/Thanh toán khoản vay/);
  await press('Tiếp tục');
  await press(/Thẻ ATM/);
  await press('Tiếp tục');
  await press('Xác nhận');
  const { props } = await screen.findByTestId('__partnerPage__');
  const { uri } = props.source;
  // The handler answers whether the page may load an address. The payment page may, but the
  // address at its end may not, and the app shows the receipt instead.
  expect(props.onShouldStartLoadWithRequest({ url: uri })).toBe(true);
  const url = (await pay(uri)).headers.get('location');
  expect(props.onShouldStartLoadWithRequest({ url })).toBe(false);
  await screen.findByText('Thanh toán thành công!');
});

test('who pays a bill in Payoo’s own screens reads how it ended, or that nobody knows where the phone ended the app', async () => {
  const lead = async ({ press }: Awaited<ReturnType<typeof openApp>>, navigate: () => Promise<unknown>) => {
    const { NativeModules }: typeof ReactNative = require('react-native');
    // The plugin is set on the React Native that the running app uses, so this has to follow
    // openApp and come before the press that starts the payment.
    NativeModules['vn.payoo.plugin'] = { initialize: async () => {}, navigate };
    await press('Đồng ý');
  };
  const app = await openApp();
  await app.signIn('every product');
  await app.press(/tiền nước/);
  await app.press('Tiếp tục');
  await lead(app, async () => '{"orderId":1,"groupType":1}');
  await app.screen.findByText('Thanh toán thành công!');
  await app.press('Đã hiểu');

  await app.press(/^Thanh toán tiền điện/);
  // A promise that never settles stands for Payoo's screens still being open when the phone ends
  // the app. The half second lets the app get that far before openApp starts it anew with its
  // storage kept.
  await lead(app, () => new Promise(() => {}));
  await new Promise((resolve) => setTimeout(resolve, 500));
  const next = await openApp();
  await next.enterPassword('Tiro@2026');
  await next.screen.findByText('Chưa rõ bạn đã thanh toán hay chưa');
});

test('the code for a transfer is kept in the gallery, as a picture', async () => {
  // The flag is switched on before the app starts, so that it holds from its first request.
  await fetch(`${phone.sandboxUrl}/sandbox/flags/us_81850_new_repayment`, {
    method: 'PUT',
    body: JSON.stringify({ enabled: true }),
    headers: { 'content-type': 'application/json' },
  });
  const { screen, signIn, press } = await openApp();
  const { Platform }: typeof ReactNative = require('react-native');
  const {
    Asset,
    getPermissionsAsync,
    requestPermissionsAsync,
  }: typeof MediaLibrary = require('expo-media-library');
  // Platform.Version is redefined on the object that the app itself reads, which lets one test go
  // through two Android versions.
  const runOn = (version: number) =>
    Object.defineProperty(Platform, 'Version', { value: version, configurable: true });
  if (Platform.OS === 'android') runOn(30);
  await signIn('one cash loan');
  await press(/Thanh toán khoản vay/);
  await press(/^Chọn: /);
  await press(/Chuyển khoản ngân hàng/);
  await press('Tiếp tục thanh toán');
  await press('Tải về');
  await screen.findByRole('button', { name: 'Đóng' });
  expect(Asset.create).toHaveBeenCalledWith(expect.stringMatching(/qz_\d+\.png$/));

  await press('Đóng');
  if (Platform.OS === 'android') {
    // An older one has the customer choose a folder. None asks for a permission.
    runOn(29);
    const { Directory }: typeof FileSystem = require('expo-file-system');
    const write = jest.fn();
    // The app needs no more of the chosen folder than createFile and the write of what it returns,
    // so the picture counts as saved after one write.
    const folder = { createFile: () => ({ write }) } as unknown as FileSystem.Directory;
    Directory.pickDirectoryAsync = async () => folder;
    await press('Tải về');
    await screen.findByRole('button', { name: 'Đóng' });
    expect(write).toHaveBeenCalledTimes(1);
    // Android ends here, and what follows is for iPhones.
    return expect(requestPermissionsAsync).not.toHaveBeenCalled();
  }
  // Nothing follows a refusal; only the next tap asks for the settings.
  const refusal = { granted: false, canAskAgain: false } as MediaLibrary.PermissionResponse;
  // Only the request is refused at first, while getPermissionsAsync still says that the app can
  // ask. Once that says no as well, the next tap offers the settings.
  jest.mocked(requestPermissionsAsync).mockResolvedValue(refusal);
  await press('Tải về');
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(screen.queryByRole('button', { name: 'Mở cài đặt' })).toBeNull();
  jest.mocked(getPermissionsAsync).mockResolvedValue(refusal);
  await press('Tải về');
  await screen.findByRole('button', { name: 'Mở cài đặt' });
});
