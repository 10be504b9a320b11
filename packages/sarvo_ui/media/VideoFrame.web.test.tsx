/*
 * Checks how the web frame infers a tap from the window's blur and the element that has the focus
 * then.
 */
import { render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { VideoFrame } from './VideoFrame.web.tsx';

test('a tap on the player of another site is heard of, and none beside it', async () => {
  const onTouched = vi.fn();
  render(<VideoFrame address="https://player.test/1" allowsFullScreen onTouched={onTouched} />);
  window.dispatchEvent(new Event('blur'));
  // The component looks at the focus in a timeout, so one has to pass before silence proves
  // anything.
  await new Promise((resolve) => setTimeout(resolve));
  expect(onTouched).not.toHaveBeenCalled();
  // Now the iframe is the active element, so the same blur counts as a tap.
  screen.getByTitle('Video').focus();
  window.dispatchEvent(new Event('blur'));
  await vi.waitFor(() => expect(onTouched).toHaveBeenCalledOnce());
});
