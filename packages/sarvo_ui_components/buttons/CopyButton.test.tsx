/*
 * Taps a `CopyButton` with the clipboard mocked to succeed, to refuse or to throw, and expects the
 * matching message in `MessageLayer`. It also checks that the text was passed on as sensitive.
 */
import { render, screen } from '@testing-library/react';
import { MessageLayer } from 'sarvo_ui';
import { expect, test, vi } from 'vitest';
import { tap } from '../testing/openScreen.tsx';
import { CopyButton } from './CopyButton.tsx';

/**
 * Vitest moves `vi.mock` above the imports, so the mock function has to be hoisted as well to
 * exist when the factory uses it.
 */
const setStringAsync = vi.hoisted(() => vi.fn<(text: string) => Promise<boolean>>());
vi.mock('expo-clipboard', () => ({ setStringAsync }));

const failed = 'Không thành công, vui lòng thử lại';

// A refusal and a rejection share one message, since `copyText` turns a rejection into `false`.
test.each([
  ['has copied it', async () => true, 'Đã sao chép'],
  ['refuses', async () => false, failed],
  ['has no clipboard', () => Promise.reject(new Error('Unavailable')), failed],
])('whoever copies where the browser %s reads how it ended', async (_, copy, text) => {
  setStringAsync.mockImplementation(copy);
  render(
    <>
      <CopyButton label="Number" text="3402210045" isSecret />
      <MessageLayer />
    </>,
  );
  await tap(screen.getByRole('button'));
  await screen.findByText(text);
  expect(setStringAsync).toHaveBeenLastCalledWith('3402210045', { android: { isSensitive: true } });
});
