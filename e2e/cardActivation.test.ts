/*
 * Takes a card that came by mail through its activation and the choice of its first PIN.
 * `openNewCard` starts the app and signs in, and `toNewCard` walks from home to the third card;
 * the latter is also used alone after a second sign-in. From there the tests enter the last four
 * digits and a code sent by the back-end, while faults drop replies or fail requests. How often
 * something wrong is entered matters, because digits and codes both have a limit.
 */
import type { Page } from 'playwright-core';
import { test } from 'vitest';
import { enterCode } from './enterCode.ts';
import { type OpenApp, sentCode } from './openApp.ts';
import { openHomeOf, signIn } from './openHome.ts';
import { press } from './press.ts';
import { setInFront } from './setInFront.ts';
import { Traces } from './Traces.ts';

type Options = Parameters<typeof openHomeOf>[1];

const situation = 'credit cards in every state';

/** A customer whose third card has come by mail: its number ends in 4034. */
async function openNewCard(options: Options = {}): Promise<OpenApp> {
  const app = await openHomeOf(situation, options);
  await toNewCard(app.page);
  return app;
}

async function toNewCard(page: Page): Promise<void> {
  await page.getByText(/4018/).first().click();
  await page.getByTestId('__cardRow__').nth(2).click();
  await press(page, 'Kích hoạt ngay');
}

/** As fast as people do. */
async function typeDigits(page: Page, digits: string): Promise<void> {
  // Emptied first, because `pressSequentially` adds to what the field already holds, such as a
  // wrong guess.
  const field = page.getByRole('textbox', { name: 'Vui lòng nhập 4 số cuối thẻ của bạn' });
  await field.fill('');
  await field.pressSequentially(digits, { delay: 120 });
}

/**
 * Taps the digits on the page one by one. The first test also types some on the keyboard, so both
 * ways of entering a PIN are used.
 */
const typePin = async (page: Page, pin: string) => {
  for (const digit of pin) await press(page, digit);
};

test('a new card, from its delivery to its first PIN, which nobody else can read', async () => {
  const traces = new Traces();
  const app = await openNewCard({ prepare: traces.follow });
  const { page, control } = app;
  await press(page, 'Tiếp tục');
  // A reply under this path gets lost, yet the steps below go on to the PIN with no message to
  // press away.
  await control('POST', 'faults', { path: '/v1/cardContracts/*', drop: 'reply' });
  await typeDigits(page, '4034');
  await enterCode(app);
  await press(page, 'Cài đặt mã PIN');

  // 1234 is turned down by a dialog right away, before it has to be repeated; 2580 is accepted and
  // leads to the second entry.
  await typePin(page, '1234');
  await press(page, 'Đã hiểu');
  await typePin(page, '2580');
  const again = page.getByRole('heading', { name: 'Nhập lại mã PIN mới' });
  await again.waitFor();
  // Who leaves the app begins anew.
  await setInFront(page, false);
  // The step has to vanish while the app is in the background. The 2580 typed after the return is
  // therefore a first entry again, not the repetition.
  await again.waitFor({ state: 'detached' });
  await setInFront(page, true);
  await page.keyboard.type('2580');
  await again.waitFor();
  await page.keyboard.type('2581');
  await page.getByText('Mã PIN của bạn không trùng khớp').waitFor();
  await press(page, 'Đã hiểu');
  // One entry is enough here: after the mismatch the first 2580 still stands, and only its
  // repetition is asked for.
  await page.keyboard.type('2580');
  // The code is in another app.
  await setInFront(page, false);
  await setInFront(page, true);
  await enterCode(app, 1);
  await page.getByRole('heading', { name: 'Bạn đã cài đặt mã PIN thành công!' }).waitFor();
  await traces.expectNoSecrets(app, '2580');
  await page.goBack();
  await page.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
});

test('nobody guesses the digits of a card five times, whoever signs in meanwhile', async () => {
  const { page, control } = await openNewCard();
  const guess = async (digits: string) => {
    await typeDigits(page, digits);
    await page.getByText('Rất tiếc, 4 chữ số cuối của thẻ chưa chính xác.').waitFor();
    await press(page, 'Đã hiểu');
  };
  await press(page, 'Tiếp tục');
  await guess('0001');
  await guess('0002');
  for (let times = 0; times < 3; times++) await press(page, 'Quay lại');
  await page.getByRole('tab', { name: 'Tài khoản' }).click();
  await press(page, 'Đăng xuất');
  await signIn(page, situation);
  await toNewCard(page);
  await press(page, 'Tiếp tục');
  // The third wrong guess, made after a new sign-in, still gets the ordinary refusal. The fourth,
  // 0004, hits the limit; were the count begun anew with each sign-in, it would only be the
  // second.
  await guess('0003');

  // The back-end hears of it only when the customer comes back.
  await control('POST', 'faults', { path: '/v1/card-contracts/*', method: 'POST', status: 500 });
  await typeDigits(page, '0004');
  // Presses the message about the limit away and opens the activation again. It runs twice, and
  // the second time the message comes without any digits typed.
  const tryAgain = async () => {
    await page.getByText(/^Rất tiếc, bạn đã nhập 4 chữ số cuối của thẻ vượt quá/).waitFor();
    for (const button of ['Đã hiểu', 'Kích hoạt ngay']) {
      // People look at a page before they tap on it.
      await page.waitForTimeout(1500);
      await press(page, button);
    }
  };
  await tryAgain();
  await press(page, 'Tiếp tục');
  await tryAgain();
  await page.getByRole('heading', { name: 'Liên hệ Hotline để kích hoạt thẻ' }).waitFor();
});

test('a code that was guessed too often activates no card, not even after a new start, and the next one does', async () => {
  const app = await openNewCard();
  const { page, control } = app;
  const field = page.getByRole('textbox', { name: 'Mã OTP' });
  await press(page, 'Tiếp tục');
  await typeDigits(page, '4034');
  const code = await sentCode(control);
  // Makes sure that the guess is wrong: should 123456 be the code that was sent, 654321 is taken.
  const wrong = code === '123456' ? '654321' : '123456';
  // The first two wrong codes offer another try, the third ends the attempt.
  for (const button of ['Thử lại', 'Thử lại', 'Đã hiểu']) {
    await field.fill(wrong);
    await press(page, button);
  }
  await press(page, 'Quay lại');
  await typeDigits(page, '4034');
  // This is the right code, but three wrong guesses have used it up, so it is refused too.
  await field.fill(code);
  await press(page, 'Đã hiểu');
  // Moves the back-end's clock on by 61 seconds, in place of a real wait before the next code is
  // requested.
  await control('POST', 'clock', { advanceSeconds: 61 });
  await press(page, 'Gửi lại mã OTP');
  await enterCode(app, 1);
  await page.getByRole('heading', { name: 'Kích hoạt thẻ thành công' }).waitFor();
});
