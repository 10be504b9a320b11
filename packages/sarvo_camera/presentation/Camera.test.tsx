/*
 * Renders the browser's Camera over a getUserMedia whose answer the test holds back, so that the
 * page can be left before or after the stream arrives.
 */
import { act, render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Camera } from './Camera';

test.each([
  ['while it is open', 1],
  ['before they have allowed it', 0],
])('the camera of who leaves its page %s is off', async (_, openings) => {
  const stop = vi.fn();
  const stream = Object.assign(new MediaStream(), { getTracks: () => [{ stop }] });
  const allowed = Promise.withResolvers<unknown>();
  const onReady = vi.fn();
  vi.stubGlobal('navigator', { mediaDevices: { getUserMedia: () => allowed.promise } });
  const page = render(<Camera ref={null} type="document" onReady={onReady} onFailed={() => {}} />);
  const allow = () => act(async () => allowed.resolve(stream));
  if (openings > 0) await allow();
  expect(stop).not.toHaveBeenCalled();
  page.unmount();
  // In the first case this changes nothing. In the second the stream comes only now, with the page
  // gone, and must still be stopped, without onReady.
  await allow();
  expect(stop).toHaveBeenCalledOnce();
  expect(onReady).toHaveBeenCalledTimes(openings);
});
