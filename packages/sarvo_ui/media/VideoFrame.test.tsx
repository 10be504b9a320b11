/*
 * Checks that `VideoFrame` mounts a new web view whenever the phone reports that the page's
 * process is gone. A mock stands in for the web view and counts its mounts.
 */
import { act, render } from '@testing-library/react';
import { useEffect } from 'react';
import { expect, test, vi } from 'vitest';
import { VideoFrame } from './VideoFrame.tsx';

type Ended = 'onContentProcessDidTerminate' | 'onRenderProcessGone';
/**
 * Hoisted because `vi.mock` runs before the file's ordinary declarations.
 */
const { phone } = vi.hoisted(() => ({ phone: { views: 0, end: (_: Ended) => {} } }));
vi.mock('react-native-webview', () => ({
  WebView(view: Record<Ended, () => void>) {
    phone.end = (how) => view[how]();
    useEffect(() => void phone.views++, []);
  },
}));

test('a video whose page the phone has ended meanwhile is there again', () => {
  render(<VideoFrame address="https://player.test/1" allowsFullScreen />);
  act(() => phone.end('onContentProcessDidTerminate'));
  act(() => phone.end('onRenderProcessGone'));
  // One first mount and one more for each of the two endings.
  expect(phone.views).toBe(3);
});
