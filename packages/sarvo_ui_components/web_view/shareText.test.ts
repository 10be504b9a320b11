// @vitest-environment happy-dom
import { Share } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { shareText } from './shareText.ts';

/**
 * Hoisted because the mock's factory below runs before the file's own constants are set.
 */
const setStringAsync = vi.hoisted(() => vi.fn(async () => true));
vi.mock('expo-clipboard', () => ({ setStringAsync }));
afterEach(() => vi.restoreAllMocks());

test('where nothing can be shared the text is copied, but not after the customer changed their mind or tapped twice', async () => {
  const share = vi.spyOn(Share, 'share');
  share.mockRejectedValueOnce(new DOMException('Closed', 'AbortError'));
  await shareText('https://tiro.example/blog/1');
  share.mockRejectedValueOnce(new DOMException('It is open already', 'InvalidStateError'));
  await shareText('https://tiro.example/blog/1');
  // Has to come before the third share, which does copy.
  expect(setStringAsync).not.toHaveBeenCalled();

  // A plain `Error` has the name `Error`, which is not among those that need no copy, so
  // `shareText` goes on to `copyText`.
  share.mockRejectedValueOnce(new Error('Share is not supported in this browser'));
  await shareText('https://tiro.example/blog/1');
  expect(setStringAsync).toHaveBeenCalledExactlyOnceWith('https://tiro.example/blog/1', expect.anything());
});
