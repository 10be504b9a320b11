// @vitest-environment happy-dom

import { expect, test, vi } from 'vitest';
import { passToWaitingTab, takeLinks, waitForLinks } from './waitingTab.ts';

const link = 'https://app.example/mandates/result/1?result=success';

test('a link comes to the screen that waits for it, else to one of the open apps, else to none', async () => {
  // Nobody listens yet, so false comes only after the full wait of 500 milliseconds.
  expect(await passToWaitingTab(link)).toBe(false);

  const opened = vi.fn();
  const close = [takeLinks(opened), takeLinks(opened)];
  expect(await passToWaitingTab(link)).toBe(true);
  // Both apps answer, but the sender chooses the first it hears from, so only one opens the link.
  await vi.waitFor(() => expect(opened.mock.calls).toEqual([[link]]));

  const waiting = vi.fn((it: string) => it === link);
  close.push(waitForLinks(waiting));
  expect(await passToWaitingTab(link)).toBe(true);
  // The waiting screen is asked and declines, so the link goes to an open app once the wait is
  // over.
  expect(await passToWaitingTab('https://app.example/accounts/result/2')).toBe(true);
  await vi.waitFor(() => expect(opened).toHaveBeenCalledTimes(2));
  // Once for each link: the second message, which names the chosen app, is not offered to waiting
  // screens.
  expect(waiting).toHaveBeenCalledTimes(2);
  for (const end of close) end();
});
