/*
 * Reads, deletes, restores and receives messages in the inbox, and follows the unread count
 * through each step. The count is read at the end of the label of the tab for all messages, and
 * the bell on home tells only whether anything is unread. A second tab of the same browser stays
 * open on home throughout and must agree in the end. The steps build on each other, so a changed
 * order changes every number after it.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openHomeOf } from './openHome.ts';

const bell = (page: Page) => page.getByTestId('__homeScreenAppBarInboxButton__');
const message = (page: Page, id: string) => page.getByTestId(`__inboxItem_${id}__`);
const all = (page: Page) => page.getByTestId('__inboxTab_all');

async function swipe(page: Page, id: string, distance: number) {
  // A negative distance pulls the message to the left, which deletes it here. A positive one pulls
  // to the right, which makes a read message unread.
  const { x, y, width } = (await message(page, id).boundingBox()) ?? { x: 0, y: 0, width: 0 };
  await page.mouse.move(x + width / 2, y + 30);
  await page.mouse.down();
  // Eight steps make it a drag that the page can follow, not a single jump.
  await page.mouse.move(x + width / 2 + distance, y + 30, { steps: 8 });
  await page.mouse.up();
}

test('messages are read, deleted and brought back, and all counts agree, in other tabs too', async () => {
  const { page, control } = await openHomeOf('one cash loan');
  await expect.poll(() => bell(page).getAttribute('aria-label')).toContain('Chưa đọc');
  // Opened while there are unread messages, so that it has something to correct later. It loads
  // the whole app anew, hence the longer timeout.
  const otherTab = await page.context().newPage();
  await otherTab.goto(page.url());
  await expect
    .poll(() => bell(otherTab).getAttribute('aria-label'), { timeout: 30_000 })
    .toContain('Chưa đọc');

  await bell(page).click();
  await expect.poll(() => all(page).innerText()).toMatch(/3$/);
  await message(page, 'msg-due').click();
  await page.getByText('Thanh toán sớm để tránh phí trả chậm').last().waitFor();
  await page.goBack();
  await expect.poll(() => all(page).innerText()).toMatch(/2$/);

  // One after the other, while the bar tells of the first.
  for (const id of ['msg-welcome', 'msg-statement']) {
    await swipe(page, id, -200);
    await message(page, id).waitFor({ state: 'detached' });
  }
  // Three unread, less one read and two deleted, leaves none, and then the label has no number at
  // all.
  await expect.poll(() => all(page).innerText()).not.toMatch(/\d/);
  // The first undo is made to fail once. The button must stay, so that the second press can bring
  // the message back.
  await control('POST', 'faults', { path: '/v3/user-inbox/unarchive/*', times: 1, drop: 'reply' });
  await page.getByTestId('__undoButton__').click();
  await page.getByText('Không thành công, vui lòng thử lại').waitFor();
  await page.getByTestId('__undoButton__').click();
  await message(page, 'msg-statement').waitFor();
  // Undo restores only the statement, deleted last. The welcome message stays deleted, so the
  // count is 1 and not 2.
  await expect.poll(() => all(page).innerText()).toMatch(/1$/);
  await swipe(page, 'msg-due', 200);
  await expect.poll(() => all(page).innerText()).toMatch(/2$/);

  // Arrives while the inbox is open and must appear without a reload. Its `inboxItemId` is the id
  // by which the row is found below.
  await control('POST', 'messages/nam.bui02', {
    notification: { title: 'Quà tặng cho bạn', body: 'Chỉ trong hôm nay.' },
    data: { notificationType: 'generic', inboxItemId: 'gift' },
  });
  await message(page, 'gift').waitFor();
  await expect.poll(() => all(page).innerText()).toMatch(/3$/);

  for (const id of ['gift', 'msg-due', 'msg-statement']) {
    await message(page, id).click();
    // Only what was there to be read counts as read.
    await page.getByTestId('__messageDetailScreen__').getByRole('heading', { level: 2 }).waitFor();
    await page.goBack();
  }
  await expect.poll(() => all(page).innerText()).not.toMatch(/\d/);
  await page.goBack();
  // Nobody has touched the other tab since it was opened, so its bell must have followed by
  // itself.
  for (const tab of [page, otherTab]) {
    await expect.poll(() => bell(tab).getAttribute('aria-label')).not.toContain('Chưa đọc');
  }
});
