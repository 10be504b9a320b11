import { act, fireEvent, screen } from '@testing-library/react';
import { openScreen } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { ChatPage } from './ChatPage.tsx';

interface View {
  readonly injectedJavaScriptBeforeContentLoaded: string;
  readonly onLoad: () => void;
  readonly onRenderProcessGone: () => void;
}
const { views } = vi.hoisted(() => ({ views: [] as View[] }));
// It draws nothing and adds one entry for each render, so the last entry holds the current props
// and callbacks.
vi.mock('react-native-webview', () => ({ WebView: (props: View) => void views.push(props) }));

test('on phones, a new chat forgets the former one, and itself not when the phone has ended its page', async () => {
  await openScreen(
    <ChatPage url="https://chat.example/" isAnew isOthers={false} onLoaded={() => {}} onLink={() => {}} />,
  );
  const forgets = () => views.at(-1)?.injectedJavaScriptBeforeContentLoaded.includes('localStorage.clear()');
  expect(forgets()).toBe(true);
  act(() => views.at(-1)?.onLoad());
  act(() => views.at(-1)?.onRenderProcessGone());
  // The failure has replaced the view, and its button brings a new one. As onLoad came before,
  // that view must keep the conversation.
  fireEvent.click(screen.getByRole('button'));
  expect(forgets()).toBe(false);
});
