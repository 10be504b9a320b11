/*
 * Walks through what there is to read: help centre, chat button, promotions, documents and blog.
 * Each test opens a home of its own and goes on from a tab, so none needs what another left
 * behind. Where a state settles without a new element to wait for, such as a button sliding away
 * or a list shrinking, the tests poll for it.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openHome, openHomeOf } from './openHome.ts';
import { press } from './press.ts';

const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();

test('an answer is found in the help centre, also after a failure, and remembers that it helped', async () => {
  const { page, control } = await openHome();
  await control('POST', 'faults', { path: '/v2/documents/faq/highlighted', status: 500, times: 9 });
  await openTab(page, 'Tài khoản');
  await press(page, 'Trung tâm trợ giúp');
  await page.getByRole('button', { name: 'Thử lại' }).waitFor();
  // The failures have to end before the retry, or the second try could meet the same status 500.
  await control('DELETE', 'faults');
  await press(page, 'Thử lại');

  await press(page, 'Bạn đang tìm kiếm điều gì?');
  // The selector asks for the focus too, so the text goes in only once the search field is ready
  // for typing.
  await page.locator(':focus[aria-label="Bạn đang tìm kiếm điều gì?"]').fill('căn cước');
  const question = 'Tôi cần giấy tờ gì để đăng ký vay?';
  const found = page.getByTestId('__faqSearchScreen__').getByRole('button', { name: question });
  await found.click();
  await press(page, 'Có');
  await page.goBack();
  // Opened afresh from the results, the answer must show its button pressed already.
  await found.click();
  await page.getByRole('button', { name: 'Có', exact: true, pressed: true }).waitFor();

  // There is room for the chat's hint on a short page.
  await press(page, 'Liên hệ chúng tôi');
  await page.getByTestId('__chatbotHintClose__').click();
});

test('the chat makes room for who reads on in a wide window, and comes back by the keyboard', async () => {
  const { page } = await openHome();
  await openTab(page, 'Tài khoản');
  await press(page, 'Trung tâm trợ giúp');
  await page.setViewportSize({ width: 1280, height: 600 });
  const chat = page.getByTestId('__chatbotButton__');
  // Compares the left edge with the window's width: at x = 1200 the button is seen, at x = 1300 it
  // is not. Without a box x counts as 0, which is seen, so a missing button can't pass for one
  // that made room.
  const isSeen = async () => ((await chat.boundingBox())?.x ?? 0) < 1280;
  await page.getByRole('button', { name: 'Liên hệ chúng tôi' }).scrollIntoViewIfNeeded();
  await expect.poll(isSeen).toBe(false);
  // The page tells once more where it has come to rest.
  await page.waitForTimeout(200);
  await chat.focus();
  await expect.poll(isSeen).toBe(true);
});

test('promotions and documents open', async () => {
  const { page } = await openHomeOf('every product');
  await openTab(page, 'Khuyến mãi');
  await openTab(page, 'Thẻ tín dụng');
  await page.getByRole('link', { name: 'Hoàn tiền khi mua sắm cuối tuần' }).click();
  await page.getByText('Áp dụng một lần cho mỗi khách hàng.').waitFor();
  await page.goBack();

  await openTab(page, 'Tài khoản');
  await press(page, 'Các tài liệu');
  await press(page, 'Hướng dẫn khách hàng vay');
  await page.getByText('Trước khi ký').waitFor();
});

test('a post of the blog is kept among the favourites', async () => {
  const { page } = await openHome();
  await openTab(page, 'Tài khoản');
  await press(page, 'Góc cảnh báo');
  const posts = page.getByTestId('__blogsScreen__');
  await posts.getByRole('link', { name: /Nhận biết cuộc gọi lừa đảo/ }).click();
  await press(page, 'Yêu thích');
  await page.goBack();
  await posts.getByRole('tab', { name: 'Yêu thích' }).click();
  await posts.getByRole('link', { name: /Đừng bấm vào liên kết lạ/ }).waitFor({ state: 'hidden' });
  // The other post has to be hidden first; the count then shows that the kept one is all that is
  // left.
  await expect.poll(() => posts.getByRole('link').count()).toBe(1);
});
