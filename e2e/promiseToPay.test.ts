/*
 * Lets a customer with an overdue instalment promise to pay on a later day, and checks what is
 * told while the lender decides, afterwards, and after a restart. The way from home to the consent
 * is shared and returns without waiting for an outcome, so each test takes over at that point.
 * Faults are handed in beforehand, because the request leaves at the end of that way.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openHomeOf, unlock } from './openHome.ts';
import { press } from './press.ts';

const chooseDays = (page: Page, days: number) =>
  page.getByRole('checkbox', { name: `${days} ngày sau` }).click();
const promise = 'Hoãn ngày thanh toán';

/** A customer with an instalment overdue has promised to pay it so many days from today. */
async function makePromise(days: number, faults: readonly object[] = []) {
  const app = await openHomeOf('an instalment overdue', {
    prepare: async ({ control }) => {
      await control('PUT', 'flags/us_81850_new_repayment', { enabled: true });
      const entry = 'us_51927_repayment_promise_to_pay_entry_point_main_screen';
      await control('PUT', `flags/${entry}`, { enabled: true });
      // One after the other, and all in place before the customer begins.
      for (const fault of faults) await control('POST', 'faults', fault);
    },
  });
  const { page } = app;
  await page.getByText('Thanh toán khoản vay').click();
  // The dialog asks which loan is meant, and the contract's number picks it.
  await page.getByRole('dialog').getByText('3402210114').click();
  await page.getByTestId('__promiseToPayButton__').click();
  await press(page, 'Tiếp tục');
  await press(page, promise);
  await chooseDays(page, days);
  await page.getByTestId('__paymentPlanDueAmountOptions__').click();
  await press(page, 'Gửi');
  await press(page, 'Tôi đồng ý');
  return app;
}

/**
 * Waits for a heading, so calls in a row also check the order in which screens appear.
 */
const title = (page: Page, text: string) => page.getByRole('heading', { name: text }).waitFor();

test('a promise that the lender takes after a while is confirmed with its day and amount', async () => {
  const { page } = await makePromise(5, [{ path: '/repayment/ptp/evaluation', delay: 3000 }]);
  // What is on its way can't be lost.
  await page.goBack();
  // The heading still appears after the step back, so that step has not ended the waiting.
  await title(page, 'Vui lòng chờ trong giây lát');
  await title(page, 'Bạn đã hoãn ngày thanh toán thành công');
  await page.getByText('1.462.000').last().waitFor();
  await press(page, 'Trở về');
  await page.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
});

test('a promise whose answer got lost is made once', async () => {
  const { page, control } = await makePromise(3, [{ path: '/repayment/ptp/evaluation', drop: 'reply' }]);
  await title(page, 'Bạn đã hoãn ngày thanh toán thành công');
  const requests = (await control('GET', 'requests')) as readonly { readonly path: string }[];
  // Success is shown although the reply was lost, and with a single request recorded it was not
  // reached by sending the promise again.
  expect(requests.filter(({ path }) => path === '/repayment/ptp/evaluation')).toHaveLength(1);
});

test('a promise that the lender refuses can be changed and sent again, and who closes the app then reads what was decided', async () => {
  // No fault is set here: seven days are refused by the sandbox itself, while the 3 and 5 days
  // above are accepted.
  const { page, control } = await makePromise(7);
  await title(page, 'Yêu cầu của bạn không thể thực hiện');
  // What goes sooner than anybody can read it is told again.
  await page.waitForTimeout(500);
  await press(page, 'Đã hiểu');
  await chooseDays(page, 5);
  await press(page, 'Gửi');
  await press(page, 'Tôi đồng ý');
  await title(page, 'Vui lòng chờ trong giây lát');
  // The sandbox's clock moves a minute on while the app still waits, so the decision no longer
  // depends on real time. Reloading then starts the app anew, which asks for the password before
  // it tells the outcome.
  await control('POST', 'clock', { advanceSeconds: 60 });
  await page.reload();
  await unlock(page);
  await title(page, 'Yêu cầu của bạn đã được thực hiện');
});
