/*
 * Draws money from a credit line while faults hide the outcome: a lost reply, a dropped
 * connection, an unknown error, transactions that are stale or can't be had. A journey goes from
 * `openCreditLine` through `choose` to `confirm`, and a fault has to be set before the request
 * that it is meant for. The page shows what the customer reads, while `countRequests` asks the
 * sandbox how often the drawdown arrived, so a second sending is noticed even where the page looks
 * right. Each journey has its own sandbox, so no count includes the requests of another.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { enterCode } from './enterCode.ts';
import type { OpenApp } from './openApp.ts';
import { openHomeOf } from './openHome.ts';
import { press, tapOff } from './press.ts';

const account = '6400022106001';
const drawdown = `/v3/lumar/${account}/drawdown/confirm`;
const history = `/v2/lumar/${account}/history`;

/**
 * Playwright refuses to wait for a locator that matches several elements, hence the first. Hidden
 * matches are dropped before that, or the first might be one that never becomes visible.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();

async function openCreditLine(): Promise<OpenApp> {
  const app = await openHomeOf('the products of India');
  await app.page.getByRole('tab', { name: 'Khoản vay' }).click();
  await press(app.page, new RegExp(account));
  await app.page.getByTestId('__lumarPayNowButton__').waitFor();
  return app;
}

/** Up to the button that sends the money. */
async function choose(page: Page, amount: string): Promise<void> {
  await press(page, 'Giải ngân');
  await page.getByRole('textbox').fill(amount);
  await press(page, 'XÁC NHẬN');
  await shown(page, 'Vui lòng xác nhận thông tin của bạn').waitFor();
}

/** With a double tap, and the code that is sent then. */
async function confirm(app: OpenApp, earlier = 0): Promise<void> {
  await app.page.getByRole('button', { name: 'XÁC NHẬN', exact: true }).dblclick();
  await enterCode(app, earlier);
}

/** Though the money was sent. */
async function answerUnknownError({ page, sandbox }: OpenApp): Promise<void> {
  // The request still reaches the sandbox, so the money is drawn and `countRequests` sees it. Only
  // the body of the reply is replaced; its status and headers stay. A page's routes come before
  // those of its context, so this one has to find the sandbox by itself.
  await page.route(`**${drawdown}`, async (route) => {
    const response = await route.fetch({ url: `${sandbox.url}${drawdown}` });
    await route.fulfill({ response, json: { drawdownStatus: 'unknownError' } });
  });
}

async function countRequests({ control }: OpenApp, wanted = drawdown): Promise<number> {
  const requests = (await control('GET', 'requests')) as readonly { readonly path: string }[];
  // Compares the beginning only: with `history`, requests for `/transactions` below it count as
  // well.
  return requests.filter(({ path }) => path.startsWith(wanted)).length;
}

/** Leaves the test some time once the app has listed what was drawn before. */
async function confirmSlowly(app: OpenApp, fault: object): Promise<void> {
  await app.control('POST', 'faults', { path: drawdown, delay: 3000, ...fault });
  // Taken before the confirmation, as the app lists the history again because of it.
  const listed = await countRequests(app, history);
  await confirm(app);
  // Two more requests for the history mean that the app knows the state before the drawdown, whose
  // answer is held back for 3 seconds. Faults that a test sets for the history after this hit only
  // later requests. Set earlier, they would spoil the list that the app compares with.
  await expect.poll(() => countRequests(app, history)).toBe(listed + 2);
}

test('who draws 5,000 and confirms it with a code can draw 5,000 less afterwards', async () => {
  const app = await openCreditLine();
  const { page } = app;
  await press(page, 'Giải ngân');
  await page.getByRole('textbox').fill('3000');
  await shown(page, 'Số tiền tối thiểu là ₹5,000').waitFor();
  // What was too much is set right after the tap, and isn't drawn by it.
  await page.getByRole('textbox').fill('50000');
  await tapOff(page, 'XÁC NHẬN');
  // The credit line has ₹40,250 left, so 50,000 is too much. The amount changes after the tap,
  // hence the polling.
  await expect.poll(() => page.getByRole('textbox').inputValue()).not.toBe('50,000');
  await page.getByRole('button', { name: 'XÁC NHẬN', exact: true, disabled: false }).waitFor();
  await page.goBack();
  await choose(page, '5000');
  await shown(page, '₹5,000').waitFor();
  await confirm(app);
  await shown(page, 'Giao dịch của bạn đang được xử lý').waitFor();
  await shown(page, 'L000001').waitFor();
  await page.goBack();
  await page.getByRole('tab', { name: 'Khoản vay' }).click();
  // 40,250 − 5,000 = 35,250, in the same button as the account number.
  await press(page, new RegExp(`${account}.*₹35,250`));
  await page.getByRole('button', { name: 'XÁC NHẬN', exact: true }).waitFor({ state: 'detached' });
  await shown(page, '₹35,250').waitFor();
  // The double tap in `confirm` has sent one request, and the amounts tried before have sent none.
  expect(await countRequests(app)).toBe(1);
});

test('money whose confirmation got lost is found among the transactions, and not sent again', async () => {
  const app = await openCreditLine();
  const { page, control } = app;
  await choose(page, '7000');
  // Set after `choose` and before `confirm`, so that it meets the drawdown.
  await control('POST', 'faults', { path: drawdown, drop: 'reply' });
  await confirm(app);
  await shown(page, 'Giao dịch của bạn đang được xử lý').waitFor();
  expect(await countRequests(app)).toBe(1);
});

test('where the lender sends money and answers with an unknown error, it is found, and not sent again', async () => {
  const app = await openCreditLine();
  const { page } = app;
  await choose(page, '5000');
  await answerUnknownError(app);
  await confirm(app);
  await shown(page, 'Giao dịch của bạn đang được xử lý').waitFor();
  expect(await countRequests(app)).toBe(1);
});

test('where a browser sends it twice by itself, and the lender refuses the second, the customer reads that it was done', async () => {
  const app = await openCreditLine();
  const { page, control } = app;
  await choose(page, '5000');
  await control('POST', 'faults', { path: drawdown, drop: 'connection', forget: true });
  await confirm(app);
  await shown(page, 'Giao dịch của bạn đang được xử lý').waitFor();
  // Both attempts arrived, though the customer confirmed once.
  expect(await countRequests(app)).toBe(2);
  await page.goBack();
  // Drawn once: a second 5,000 would have left ₹30,250.
  await shown(page, '₹35,250').waitFor();
});

test('where that one is listed late, who confirms again after the refusal reads that the money was sent', async () => {
  const app = await openCreditLine();
  const { page, control } = app;
  await choose(page, '5000');
  await confirmSlowly(app, { drop: 'connection', forget: true });
  // The drawdown is still being held back here. Many times, because the app may ask for the
  // history more than once before it shows the refusal.
  await control('POST', 'faults', { path: `${history}/*`, stale: true, times: 99 });
  await page.getByText(/^Mã OTP không được chấp nhận/).waitFor();
  // From here on the history lists the drawdown, so the next confirmation can find it.
  await control('DELETE', 'faults');
  await press(page, 'Đồng ý');
  await press(page, 'XÁC NHẬN');
  await page
    .getByRole('dialog')
    .getByText(/₹5,000/)
    .waitFor();
  await press(page, 'Đã hiểu');
  // The same two as before the refusal: confirming again has sent nothing, as the ₹5,000 were
  // found first.
  expect(await countRequests(app)).toBe(2);
});

test('where the transactions can’t be had either, the customer reads that nobody knows yet, and decides', async () => {
  const app = await openCreditLine();
  const { page, control } = app;
  await choose(page, '7000');
  await control('POST', 'faults', { path: `${history}/transactions`, status: 404 });
  await control('POST', 'faults', { path: drawdown, drop: 'reply' });
  await confirm(app);
  // A locator looks anew each time it is waited for, so it serves for the second message too.
  const isUnknown = shown(page, 'Chưa rõ yêu cầu đã được thực hiện hay chưa');
  await isUnknown.waitFor();
  await press(page, 'Đã hiểu');
  // Before another code is sent.
  await press(page, 'XÁC NHẬN');
  await isUnknown.waitFor();
  await press(page, 'Đã hiểu');
  // The second confirmation ended at the message and sent no drawdown.
  expect(await countRequests(app)).toBe(1);
  await page.goBack();
  // 40,250 − 7,000 = 33,250: the money was drawn although its reply was lost.
  await shown(page, '₹33,250').waitFor();
});

test('who sends ₹30,000 again though it may have gone through, and is refused, still hears that it was done', async () => {
  const app = await openCreditLine();
  const { page, control } = app;
  // Leaves 40,250 − 30,000 = 10,250. That is too little for the same amount again, but enough for
  // the 8,000 tried at the end.
  await choose(page, '30000');
  await confirmSlowly(app, { drop: 'reply' });
  await control('POST', 'faults', { path: `${history}/*`, status: 404, times: 99 });
  const isUnknown = shown(page, 'Chưa rõ yêu cầu đã được thực hiện hay chưa');
  await isUnknown.waitFor();
  await press(page, 'Đã hiểu');
  await press(page, 'XÁC NHẬN');
  await isUnknown.waitFor();
  await press(page, 'Gửi lại');
  // One code was sent for the first attempt, so this takes the second.
  await enterCode(app, 1);
  await press(page, 'Chọn số tiền khác');
  await control('DELETE', 'faults');
  await page.getByRole('textbox').fill('8000');
  await press(page, 'XÁC NHẬN');
  // The first press leads from the amount to the summary, the second confirms it.
  await press(page, 'XÁC NHẬN');
  await page
    .getByRole('dialog')
    .getByText(/₹30,000/)
    .waitFor();
  await press(page, 'Đã hiểu');
  // The first ₹30,000 and their repetition. The 8,000 were never sent, because the dialog about
  // the earlier drawdown came first.
  expect(await countRequests(app)).toBe(2);
});
