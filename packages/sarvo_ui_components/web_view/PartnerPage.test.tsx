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
const { views } = vi.hoisted(() => ({ views: [] as View[] }));
vi.mock('react-native-webview', () => ({ WebView: (props: View) => void views.push(props) }));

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
  const opens = (url: string) => views.at(-1)?.onShouldStartLoadWithRequest({ url, isTopFrame: true });
  expect(opens('https://login.firm.example/')).toBe(true);
  expect(opens('https://evil.example/')).toBe(false);
  expect(KubPlatform.launchUrl).toHaveBeenCalledWith('https://evil.example/');
  expect(opens('tiro://accounts/result/1?is=done')).toBe(false);
  expect(onAnswer.mock.calls).toEqual([['done']]);
});

test.each(['onContentProcessDidTerminate', 'onRenderProcessGone'] as const)(
  'a page that the phone has ended meanwhile (%s) says so, and opens again',
  async (onEnded) => {
    const page = {
      url: 'https://firm.example/',
      read: () => undefined,
      meanwhile: { title: '', button: '' },
    };
    await openScreen(<PartnerPage {...page} onAnswer={() => {}} />);
    act(() => views.at(-1)?.[onEnded]());
    views.length = 0;
    fireEvent.click(screen.getByRole('button', { name: 'Thử lại' }));
    expect(views).not.toEqual([]);
    expect(screen.queryByRole('button')).toBeNull();
  },
);

test.each([
  ['android', 'onRenderProcessGone', false],
  // Its cookies are gone anyway, and the phone would keep those of another kind of view.
  ['ios', 'onContentProcessDidTerminate', true],
] as const)(
  'who signed in at a bank and left to read its code stays signed in there, where the phone can: %s',
  async (os, onEnded, isIncognito) => {
    vi.spyOn(Platform, 'OS', 'get').mockReturnValue(os);
    const page = {
      url: 'https://bank.example/',
      read: () => undefined,
      meanwhile: { title: '', button: '' },
    };
    await openScreen(<PartnerPage {...page} onAnswer={() => {}} />);
    expect(views.at(-1)?.incognito).toBe(true);
    act(() => views.at(-1)?.[onEnded]());
    fireEvent.click(screen.getByRole('button', { name: 'Thử lại' }));
    expect(views.at(-1)?.incognito).toBe(isIncognito);
  },
);
