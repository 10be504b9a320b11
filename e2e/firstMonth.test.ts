/*
 * Plays one customer's story in a single test, because each step needs what the ones before it
 * left: an account, then a loan, a card, and at last an overdue instalment. The helpers each cover
 * a stretch of it and expect the page where the one before ended. Two things run through them all:
 * the count of codes sent so far, and the time gone by, which `comeBack` moves for the back-end
 * and the browser together.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { enterContact, openPart } from './applicationSteps.ts';
import { showFaceToCamera } from './camera.ts';
import { enterCode } from './enterCode.ts';
import { type OpenApp, openApp } from './openApp.ts';
import { unlock } from './openHome.ts';
import { pay } from './payAtProvider.ts';
import { photographCard } from './photographCard.ts';
import { press } from './press.ts';
import { chooseBirthday, typePassword } from './registrationSteps.ts';
import { consentByHand, readAll, signContract } from './signingSteps.ts';

const password = 'Xuan@2026';
const contract = '3645678000';
const instalment = '3.160.000 ₫';
/**
 * The whole name in either case, so both "Tiếp tục" and "TIẾP TỤC" fit, but no longer name that
 * only contains it.
 */
const goOn = /^tiếp tục$/i;
/**
 * In seconds, as the back-end's clock takes them: 86,400. The browser's clock counts in
 * milliseconds and needs a thousand times that.
 */
const aDay = 24 * 60 * 60;

const choose = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click();
/**
 * Finds a product by texts that stand in its name in this order, with anything between: "Vay tiền
 * mặt" and the contract number become "Vay tiền mặt.*3645678000". Given in another order, the same
 * texts find nothing.
 */
const product = (page: Page, ...texts: readonly string[]) =>
  page
    .getByRole('button', { name: new RegExp(texts.join('.*')) })
    .filter({ visible: true })
    .first();

/** On the first pages, in the language that the customer chooses there. */
async function register(app: OpenApp): Promise<void> {
  const { page } = app;
  await choose(page, 'Tiếng Việt');
  await press(page, 'ĐỒNG Ý');
  await press(page, 'Tạo tài khoản');
  await page.getByRole('textbox', { name: 'Số điện thoại', exact: true }).fill('0912345678');
  await press(page, 'Xác nhận');
  await enterCode(app);
  await chooseBirthday(page);
  await press(page, 'Tiếp tục');
  await typePassword(page, password);
  await press(page, 'Xác nhận');
  await page.getByText('0912345678').waitFor();
  await press(page, 'Tiếp tục');
}

/** All that the lender asks of somebody whom he does not know. */
async function fillInApplication(page: Page): Promise<void> {
  const submit = page.getByRole('button', { name: 'Nộp hồ sơ' });
  // Opens a part and picks its answers, but doesn't save, since some parts have a field to fill in
  // as well.
  const fill = async (title: string, ...answers: readonly string[]) => {
    await openPart(page, title);
    for (const answer of answers) await choose(page, answer);
  };
  // Waits until the button that hands everything in is back. Only then is the list of parts there,
  // from which the next one is opened.
  const save = async () => {
    await press(page, 'Xác nhận');
    await submit.waitFor();
  };
  await openPart(page, 'Hình CMND / CCCD');
  await press(page, 'Chụp ảnh');
  await photographCard(page);
  await page.getByTestId('__idCardDetailVnInputTextFirstStreetName__').locator('input').fill('Lê Lợi');
  await choose(page, 'Có');
  await save();
  await fill('Thông tin thu nhập', 'Thất nghiệp');
  await page.getByLabel('Thu nhập sau thuế').fill('9000000');
  await save();
  await fill('Mục đích vay', 'Giáo dục');
  await save();
  await fill('Gia đình', 'Độc thân');
  await page.getByLabel('Số người phụ thuộc').fill('0');
  await save();
  await fill('Trình độ học vấn', 'Đại học');
  await save();
  await openPart(page, 'Câu hỏi bảo mật');
  await page.getByTestId('__securityQuestion__').click();
  await choose(page, 'Món ăn bạn thích nhất là gì?');
  await page.getByLabel('Trả lời').fill('Cơm tấm');
  await save();
  await fill('Kênh nhận sao kê', 'Không');
  await save();
  await openPart(page, 'Số liên hệ khẩn cấp');
  await enterContact(page, 1, 'Mẹ', 'Trần Thị Mỹ', '0912345670');
  await enterContact(page, 2, 'Bạn bè', 'Lê Văn An', '0987654321');
  await save();
  await openPart(page, 'Ảnh chụp khuôn mặt');
  await press(page, 'Chụp ảnh');
  // This part has no `save`: using the picture is what keeps it, and the picture in the list shows
  // that it's done.
  await press(page, 'Dùng ảnh này');
  await page.getByRole('img', { name: 'Ảnh chụp khuôn mặt' }).waitFor();
}

/** Hands it in, and waits for the lender's decision. */
async function getApproved(app: OpenApp, earlierCodes: number): Promise<void> {
  const { page, control } = app;
  await press(page, 'Nộp hồ sơ');
  await press(page, 'Đã hiểu');
  await enterCode(app, earlierCodes);
  await page.getByRole('heading', { name: /^Vui lòng đợi/ }).waitFor();
  // The decision takes its time on the back-end's clock, so 21 seconds are added there rather than
  // waited for. The waiting page must be up first.
  await control('POST', 'clock', { advanceSeconds: 21 });
  await page.getByText(/đã được duyệt/).waitFor();
  await press(page, goOn);
}

async function openOffer(page: Page, name: string): Promise<void> {
  // The name may stand several times on home; the last visible one is taken for the offer.
  await page.getByText(name, { exact: true }).filter({ visible: true }).last().click();
  await press(page, 'Đăng ký ngay');
  await press(page, 'TIẾP TỤC');
}

async function takeLoan(app: OpenApp): Promise<void> {
  const { page } = app;
  await openOffer(page, 'Vay tiền mặt');
  await page.getByText(`${instalment}/tháng`).waitFor();
  await press(page, 'Tiếp tục');
  await press(page, 'Không, cảm ơn');
  await fillInApplication(page);
  await getApproved(app, 1);
  await page.getByTestId('__disbursementType__').click();
  await choose(page, 'Ví điện tử MoMo');
  await press(page, 'Xác nhận');
  // The codes go on from the application's: 2 for the consent and 3 for the signature. A step with
  // a code put in before these shifts every number after it, down to the 6 of the activation.
  await consentByHand(app, 2);
  await page.getByTestId('__signatureSummary__').getByText(instalment).waitFor();
  await signContract(app, 3);
  await press(page, 'Tiếp tục');
}

/** The lender remembers what he was told for the loan. */
async function takeCard(app: OpenApp): Promise<void> {
  const { page } = app;
  await openOffer(page, 'Thẻ tín dụng');
  await page.getByText('Hạn mức thẻ của bạn là 20.000.000 ₫').waitFor();
  await press(page, 'Tiếp tục');
  await getApproved(app, 4);
  await page.getByRole('checkbox').click();
  await press(page, 'Xác nhận');
  await readAll(page);
  await enterCode(app, 5);
  await page.getByRole('button', { name: 'Kích hoạt ngay' }).waitFor();
  await press(page, 'Tiếp tục');
}

async function activateCard(app: OpenApp): Promise<void> {
  const { page } = app;
  await press(page, 'Kích hoạt thẻ');
  await press(page, 'Kích hoạt ngay');
  await press(page, 'Tiếp tục');
  const digits = page.getByRole('textbox', { name: 'Vui lòng nhập 4 số cuối thẻ của bạn' });
  // Typed key by key with 120 ms between, as a customer would, instead of being filled in at once.
  await digits.pressSequentially('8001', { delay: 120 });
  await enterCode(app, 6);
  await page.getByRole('button', { name: 'Đến trang chủ' }).waitFor();
  // Nobody has read in less that the card is active, and who hasn't is told once more.
  await page.waitForTimeout(1000);
  await press(page, 'Đến trang chủ');
}

test('the first month of a customer, from the choice of a language to the receipt for a late instalment', async () => {
  showFaceToCamera();
  const app = await openApp({
    prepare: async ({ context, control }) => {
      await context.grantPermissions(['camera']);
      await control('PUT', 'flags/us_83651_onboarding_language_selection', { enabled: true });
      await control('PUT', 'flags/us_80760_language_selection', { enabled: false });
    },
  });
  const { control } = app;
  let daysGone = 0;
  // Closes the app and opens it again so many days later, signed in anew. It returns the app with
  // its new page, and callers must use that one.
  const comeBack = async (daysLater = 0) => {
    daysGone += daysLater;
    // The back-end is moved on by the days of this visit alone, while the browser is set to a date
    // reckoned from the real one. It therefore needs the sum: after visits of 7 and 24 days,
    // `daysGone` is 31.
    await control('POST', 'clock', { advanceSeconds: daysLater * aDay });
    await app.page.context().clock.setSystemTime(Date.now() + daysGone * aDay * 1000);
    // Restarted after both clocks are set, so the app begins on the new day.
    const page = await app.restart();
    await unlock(page, password);
    return { ...app, page };
  };

  await register(app);
  await takeLoan(app);
  await product(app.page, 'Vay tiền mặt', contract, '0 trên 12 kỳ', instalment).waitFor();
  await takeCard(app);
  await product(app.page, 'Thẻ tín dụng', 'Chưa kích hoạt').waitFor();

  const aWeekLater = await comeBack(7);
  await activateCard(aWeekLater);
  await product(aWeekLater.page, 'Thẻ tín dụng', '8001', '20.000.000 ₫').click();
  await aWeekLater.page.getByText('Tổng hạn mức').waitFor();

  // With the 7 days before, 31 have gone since the contract, and the first instalment is overdue.
  const { page } = await comeBack(24);
  await product(page, 'Vay tiền mặt', 'Quá hạn', contract, instalment).click();
  await page.getByText(/^Khoản vay của bạn đã quá hạn/).waitFor();
  await press(page, 'Thanh toán');
  await press(page, /^Ví điện tử/);
  await press(page, 'Tiếp tục');
  await press(page, /^Momo/);
  await press(page, 'Xem tóm tắt thông tin thanh toán');
  await pay(page, 'Thanh toán');
  const receipt = page.getByTestId('__transactionSuccessBaseScreen__');
  for (const text of ['Thanh toán thành công!', contract, instalment])
    await receipt.getByText(text).waitFor();
  await press(page, 'Đã xong');

  const paid = ['Vay tiền mặt', contract, '1 trên 12 kỳ', instalment];
  await product(page, ...paid).waitFor();
  // No day passes here. The restart alone shows that the payment is remembered and not just
  // displayed.
  const later = await comeBack();
  await product(later.page, ...paid).click();
  await later.page.getByText('1 trên 12 kỳ đã thanh toán').filter({ visible: true }).waitFor();
  // Counted only after the paid instalment is on the page; before that, zero could mean that
  // nothing had loaded yet.
  expect(await later.page.getByText('Quá hạn').filter({ visible: true }).count()).toBe(0);
  // As long as several of the others.
}, 900_000);
