/*
 * Runs `PartnerPage` against a mocked `WebView` that draws nothing and records its props at each
 * render. The tests then play the phone: they call the recorded handlers and look at what the page
 * does next. `views` and `reload` are shared by all tests here, so the newest entry is the one
 * read, and the list is emptied where only a later render may count.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { KubPlatform } from 'kub_platform';
import { Platform } from 'react-native';
import { expect, test, vi } from 'vitest';
import { openScreen } from '../testing/openScreen.tsx';
import { PartnerPage } from './PartnerPage.tsx';
import { readReturn } from './readReturn.ts';

type Ask = (request: { readonly url: string; readonly isTopFrame: boolean }) => boolean;
interface View {
  readonly incognito?: boolean;
  readonly onShouldStartLoadWithRequest: Ask;
  readonly onContentProcessDidTerminate: () => void;
  readonly onRenderProcessGone: () => void;
}
/**
 * `vi.mock` is moved above the imports, so what its factory uses has to be hoisted too.
 */
const { views, reload } = vi.hoisted(() => ({ views: [] as View[], reload: vi.fn() }));
vi.mock('react-native-webview', () => ({
  WebView({ ref, ...props }: View & { readonly ref: { current: object } }) {
    ref.current = { reload };
    views.push(props);
  },
}));

test('who signed in at a bank is signed in there no more for whoever opens its page next', async () => {
  const meanwhile = { title: '', button: '' };
  await openScreen(
    <PartnerPage
      url="https://bank.example/"
      read={() => undefined}
      onAnswer={() => {}}
      meanwhile={meanwhile}
    />,
  );
  expect(views.at(-1)?.incognito).toBe(true);
});

test('on phones, a firm keeps its own pages in the app, and its answer is read, not opened', async () => {
  vi.spyOn(KubPlatform, 'launchUrl').mockResolvedValue(true);
  const onAnswer = vi.fn();
  await openScreen(
    <PartnerPage
      url="https://firm.example/start"
      ownHosts={['firm.example']}
      read={readReturn('tiro://accounts/result/1')}
      onAnswer={(answer) => onAnswer(answer.get('is'))}
      meanwhile={{ title: '', button: '' }}
    />,
  );
  await act(async () => {});
  // Asks as the web view does before it loads an address: true lets it load, false stops it.
  const opens = (url: string) => views.at(-1)?.onShouldStartLoadWithRequest({ url, isTopFrame: true });
  expect(opens('https://login.firm.example/')).toBe(true);
  expect(opens('https://evil.example/')).toBe(false);
  expect(KubPlatform.launchUrl).toHaveBeenCalledWith('https://evil.example/');
  // `readReturn` splits this at the `?`: the first part equals the return address, so the rest
  // becomes the answer, with `is` as `done`.
  expect(opens('tiro://accounts/result/1?is=done')).toBe(false);
  expect(onAnswer.mock.calls).toEqual([['done']]);
});

test('who signed in at a bank, and whose phone ended its page while they read a code, is still signed in there', async () => {
  const page = {
    url: 'https://bank.example/',
    read: () => undefined,
    meanwhile: { title: '', button: '' },
  };
  await openScreen(<PartnerPage {...page} onAnswer={() => {}} />);
  // An iPhone's view has cookies of its own, and keeps them.
  views.at(-1)?.onContentProcessDidTerminate();
  // The same view loads its page again, and no error covers it.
  expect(reload).toHaveBeenCalledOnce();
  expect(screen.queryByRole('button')).toBeNull();
  // Android's can't load anything any more, and another one would first delete them.
  act(() => views.at(-1)?.onRenderProcessGone());
  // Whatever is in the list after the tap comes from the view that the tap opened.
  views.length = 0;
  fireEvent.click(screen.getByRole('button', { name: 'Thử lại' }));
  // An incognito view would start without the cookies of the sign-in.
  expect(views.at(-1)?.incognito).toBe(false);
  expect(screen.queryByRole('button')).toBeNull();
});

test('a page that an iPhone ends each time it loads says so, and still forgets its customer when it opens again', async () => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('ios');
  const page = { url: 'https://bank.example/', read: () => undefined, meanwhile: { title: '', button: '' } };
  await openScreen(<PartnerPage {...page} onAnswer={() => {}} />);
  // Ends the page after each load until the error offers its button. With the limit of 10, a page
  // that reloads for ever fails at `getByRole` below and does not hang the test.
  for (let load = 1; load <= 10 && !screen.queryByRole('button'); load++)
    act(() => views.at(-1)?.onContentProcessDidTerminate());
  views.length = 0;
  fireEvent.click(screen.getByRole('button', { name: 'Thử lại' }));
  // Unlike after the single end on Android above, the new view starts incognito again.
  expect(views.at(-1)?.incognito).toBe(true);
});
