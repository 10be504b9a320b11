/*
 * Checks which addresses `WebPage` loads in a web view and which it hands to
 * `KubPlatform.launchUrl`. The mocked `WebView` only records its props in `shown`, so decisions
 * about links are tested by calling the recorded handler. `shown` collects across tests; where
 * none may appear, it is emptied first.
 */
import { act, screen } from '@testing-library/react';
import { KubPlatform } from 'kub_platform';
import { expect, test, vi } from 'vitest';
import { openScreen } from '../testing/openScreen.tsx';
import { WebPage } from './WebPage.tsx';

interface View {
  readonly source: { readonly uri: string };
  readonly incognito: boolean;
  onShouldStartLoadWithRequest(request: { url: string; isTopFrame?: boolean }): boolean;
}
const { shown } = vi.hoisted(() => ({ shown: [] as View[] }));
vi.mock('react-native-webview', () => ({ WebView: (props: View) => void shown.push(props) }));

const pageAt = (uri: string) => ({
  uri,
  headers: {},
  forgetsCustomer: false,
  ownHosts: ['tiro.example'],
  showNavigationBar: false,
  onLoaded() {},
});
/**
 * The launch is mocked to succeed, which is the condition for a page of others to close itself.
 * The empty `act` lets that asynchronous work finish before the result is read.
 */
const open = async (uri: string) => {
  const launch = vi.spyOn(KubPlatform, 'launchUrl').mockResolvedValue(true);
  const page = pageAt(uri);
  const navigator = await openScreen(<WebPage {...page} />, { isSecond: true });
  await act(async () => {});
  return { launched: launch.mock.calls.flat(), navigator };
};

test("on phones, only the lender's pages get into a web view, which has what the app may use", async () => {
  const own = await open('https://cam.tiro.example/');
  expect([shown.at(-1)?.source.uri, own.launched]).toEqual(['https://cam.tiro.example/', []]);
  // Leaves `isTopFrame` out of the request altogether where it is not given.
  const ask = (url: string, isTopFrame?: boolean) =>
    shown.at(-1)?.onShouldStartLoadWithRequest({ url, ...(isTopFrame !== undefined && { isTopFrame }) });
  expect(ask('https://tiro.example/next', true)).toBe(true);
  // Own hosts bind the whole page only; a frame inside it may come from elsewhere.
  expect(ask('https://evil.example/frame', false)).toBe(true);
  expect(ask('https://evil.example/', true)).toBe(false);
  // So does Android ask.
  expect(ask('https://evil.example/')).toBe(false);
  expect(KubPlatform.launchUrl).toHaveBeenLastCalledWith('https://evil.example/');
});

test.each([true, false])(
  'a page that is to forget its customer does, and no other: %s',
  async (forgetsCustomer) => {
    await openScreen(<WebPage {...pageAt('https://tiro.example/')} forgetsCustomer={forgetsCustomer} />);
    expect(shown.at(-1)?.incognito).toBe(forgetsCustomer);
  },
);

test("pages of others open in the phone's browser, and the customer comes back to where they were", async () => {
  shown.length = 0;
  const { launched, navigator } = await open('https://evil.example/');
  // One entry is left of two: the screen closed after the launch.
  expect([launched, shown, navigator.stack.entries.length]).toEqual([['https://evil.example/'], [], 1]);
  expect(screen.queryByRole('button')).toBeNull();
});

test('the browser does not open for a page that has come below the lock screen', async () => {
  // Spying again on a method that is still spied on gives the same mock with its earlier calls.
  // The reset drops them, so that the counts below are this test's own.
  const launch = vi.spyOn(KubPlatform, 'launchUrl').mockReset().mockResolvedValue(true);
  const navigator = await openScreen(null);
  await act(async () => {
    void navigator.showDialog(() => <WebPage {...pageAt('https://evil.example/')} />);
    void navigator.showDialog(() => null);
  });
  expect(launch).not.toHaveBeenCalled();
  // With the upper dialog gone, the page is on top and its waiting launch goes ahead.
  await act(async () => navigator.pop());
  expect(launch).toHaveBeenCalledOnce();
});
