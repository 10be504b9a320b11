/*
 * Fills in what a loan application asks about work and income, and checks which entries are
 * refused and which lead on. One test changes the occupation of a single application several
 * times, so later steps rely on what earlier ones left in the form. The others come to the income
 * question from the application itself or from an offer link. Fields are found by their labels,
 * which differ between occupations, so a field that is found also shows that the right form is
 * open.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openHomeOf } from './openHome.ts';
import { press } from './press.ts';

const choose = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click();
const type = (page: Page, label: string, text: string) => page.getByLabel(label, { exact: true }).fill(text);
const openApplication = (page: Page) => press(page, /Hoàn thành ngay hồ sơ vay/);

async function chooseYesterday(page: Page, label: string) {
  await page.getByLabel(label, { exact: true }).click();
  // Takes the day that the calendar proposes when it opens, without choosing one.
  await page.getByRole('dialog').getByRole('button', { name: 'Xác nhận' }).click();
  // Until the dialog is gone it would lie over the form and catch the next tap.
  await expect.poll(() => page.getByRole('dialog').count()).toBe(0);
}

async function choosePosition(page: Page, name: string) {
  await press(page, 'Vị trí');
  await choose(page, name);
}

test('each occupation is asked for what belongs to it', async () => {
  const { page, restart } = await openHomeOf('loan application with all that any market asks');
  const open = (part: string) => page.getByTestId(`__${part}DetailsButtonKey__`).click();
  // Confirming alone proves little, so this waits for the summary and for the occupation shown
  // there.
  const save = async (occupation: string) => {
    await press(page, 'Xác nhận');
    await page.getByText('Kiểm tra lại hồ sơ').waitFor();
    await page.getByText(occupation, { exact: true }).waitFor();
  };
  await openApplication(page);

  await open('income');
  await choose(page, 'Nhân viên văn phòng');
  // The first touch marks what is missing above, and must open the calendar all the same.
  await chooseYesterday(page, 'Ngày bắt đầu công việc');
  await type(page, 'Thu nhập sau thuế', '15000000');
  // A button that can't be pressed leads to what is missing.
  await page.getByTestId('__continueButton__').click({ force: true });
  // The date and the income are filled in, so the two that remain are the company's name and the
  // position.
  await expect.poll(() => page.getByText('Trường bắt buộc').count()).toBe(2);
  // Refused as the name of a company, although a school's name with such letters is accepted
  // further down.
  await type(page, 'Tên công ty', 'Cà phê');
  await page.getByText('Vui lòng nhập trường Tên công ty hợp lệ').waitFor();
  await type(page, 'Tên công ty', 'Tarvel');
  await choosePosition(page, 'Kế toán');
  // The name itself is valid. That this employer's staff can't borrow comes out only on
  // confirming.
  await press(page, 'Xác nhận');
  await page.getByText('Nhân viên Tarvel không vay tại đây').waitFor();
  // Another occupation lifts that refusal. The income typed earlier stays, as the summary shows
  // 15.000.000 without its being entered again.
  await choose(page, 'Tự kinh doanh');
  await type(page, 'Tên công ty', 'ABC & Co.');
  await save('Tự kinh doanh');
  await page.getByText('15.000.000 ₫').waitFor();

  await open('income');
  await choose(page, 'Sinh viên');
  await type(page, 'Tên trường', 'FPT');
  await chooseYesterday(page, 'Bắt đầu học từ');
  await save('Sinh viên');

  // The restart gives a new page and asks for the password again, but the application must still
  // know the student. Otherwise there would be no field for the school.
  const later = await restart();
  await later.getByLabel('Mật khẩu', { exact: true }).fill('Tiro@2026');
  await press(later, 'Đăng nhập');
  await openApplication(later);
  await later.getByTestId('__occupationDetailsButtonKey__').click();
  await type(later, 'Tên trường', 'Đại học Kinh tế');
  await later.getByTestId('__netWorthDropdown__').click();
  await choose(later, 'Dưới 100 triệu');
  await press(later, 'Cập nhật');
  await later.getByText('Đại học Kinh tế').waitFor();
});

test('an income is asked for before there are offers', async () => {
  const { page, control } = await openHomeOf('loan application with all that any market asks');
  // Sets the application back to the step where the income is asked for on its own.
  await control('PUT', 'applications/vy.mac16', { step: 'income' });
  await openApplication(page);
  // 900 is taken for a slip and answered with a request for the whole month's income, while
  // 9000000 passes.
  await type(page, 'Thu nhập sau thuế', '900');
  await press(page, 'Xác nhận');
  await page.getByText('Vui lòng nhập thu nhập cả tháng').first().waitFor();
  await type(page, 'Thu nhập sau thuế', '9000000');
  await press(page, 'Xác nhận');
  await page.getByRole('heading', { name: 'Đăng ký vay', level: 1 }).waitFor();
});

test('whoever earns too little for an offer hears how much it takes', async () => {
  const { restart } = await openHomeOf('one cash loan');
  const page = await restart('/offer?utm_campaign=income');
  await page.getByLabel('Mật khẩu', { exact: true }).fill('Tiro@2026');
  await press(page, 'Đăng nhập');
  // Screens further down may hold the same text, so only what is visible is tapped.
  await page.getByText('Nhận tiền trong ngày').filter({ visible: true }).first().click();
  await choose(page, 'Nhân viên');
  // One below the limit is refused with the limit named. Exactly 5000000, entered next, is enough.
  await type(page, 'Thu nhập sau thuế', '4999999');
  await press(page, 'Đăng ký ngay');
  await page.getByRole('dialog').getByText('5.000.000 ₫').waitFor();
  await press(page, 'Đã hiểu');
  await type(page, 'Thu nhập sau thuế', '5000000');
  await press(page, 'Đăng ký ngay');
  await page.getByRole('heading', { name: 'Đăng ký vay', level: 1 }).waitFor();
});
