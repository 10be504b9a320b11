/*
 * Fills in the parts of a loan application the way a hasty applicant would: first with what is
 * refused, then with what is accepted. Refusals come in two kinds, and the tests keep them apart:
 * the confirm button stays disabled, or it can be pressed and a message answers, which `isTold`
 * looks for on the screen. `openSteps` binds the steps of the first test to one page; the other
 * tests work on the page directly and use `control` to set flags, the state of an application or a
 * failing reply. Lost connections and the passing of time are played in the browser itself.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { enterContact, openPart } from './applicationSteps.ts';
import { openHomeOf } from './openHome.ts';

/** The application form with all its parts. */
async function openSteps() {
  const { page } = await openHomeOf('loan application with all that any market asks');
  // Most steps are longer than this.
  await page.setViewportSize({ width: 360, height: 640 });
  await page.getByRole('button', { name: /Hoàn thành ngay hồ sơ vay/ }).click();
  // A locator is looked up anew at each use, so this one serves the confirm button of every part
  // that is opened later.
  const confirm = page.getByRole('button', { name: 'Xác nhận' });
  const submit = page.getByRole('button', { name: 'Nộp hồ sơ' });
  const step = {
    page,
    open: (title: string) => openPart(page, title),
    choose: (name: string) => page.getByRole('radio', { name, exact: true }).click(),
    type: (label: string, text: string) => page.getByLabel(label, { exact: true }).fill(text),
    // Polls, because the button may follow the typing a moment later.
    isHeldBack: () => expect.poll(() => confirm.isDisabled()).toBe(true),
    save: () => confirm.click(),
    /** Saves what the lender does not accept, and is led to where it says so. */
    async saveInVain(message: string) {
      // Playwright clicks only what is enabled, so this also proves that the form itself let the
      // value pass.
      await confirm.click();
      await isTold(page, message);
    },
    /** Saves, and finds it in the summary. */
    async saveAs(...texts: readonly string[]) {
      await confirm.click();
      // The submit button stands on the summary, so its arrival tells that the part was saved and
      // closed. The texts are looked for only then, or they could be found in the form that is
      // still open.
      await submit.waitFor();
      for (const text of texts) await page.getByText(text, { exact: true }).first().waitFor();
    },
  };
  return step;
}

/** Above the page's button, with the focus on what it is about. */
const isTold = (page: Page, message: string) =>
  expect
    .poll(() =>
      page.getByText(message).evaluateAll((texts) =>
        texts.some((text) => {
          // Leaves out 56 pixels at the top and 80 at the bottom. In a window 640 high the whole
          // message has to lie between 56 and 560.
          const { top, bottom } = text.getBoundingClientRect();
          const focused = document.activeElement;
          // Either the focused field names the message as its description, or the message lies
          // within what has the focus. The ids are compared as a whole, so a field described by
          // several elements would not match.
          const isAboutIt = focused?.getAttribute('aria-describedby') === text.id || focused?.contains(text);
          return top > 56 && bottom < innerHeight - 80 && isAboutIt;
        }),
      ),
    )
    .toBe(true);

test('an applicant breaks each rule of the profile once, and saves each part', async () => {
  const step = await openSteps();
  const { page } = step;

  await step.open('Mục đích vay');
  await step.isHeldBack();
  await step.choose('Mục đích khác');
  await step.saveInVain('Vui lòng chọn mục đích cụ thể hơn');
  await step.choose('Giáo dục');
  await step.saveAs('Giáo dục');

  await step.open('Gia đình');
  await step.choose('Đã kết hôn');
  // Three cases: 51 is held back by the form, 21 can be sent but is refused, 2 is saved.
  await step.type('Số người phụ thuộc', '51');
  await step.isHeldBack();
  await step.type('Số người phụ thuộc', '21');
  await step.saveInVain('Số người phụ thuộc tối đa là 20');
  // After the refusal the same number cannot be sent again until it is changed.
  await step.isHeldBack();
  await step.type('Số người phụ thuộc', '2');
  await step.saveAs('Đã kết hôn', '2');

  await step.open('Trình độ học vấn');
  await step.choose('Đại học');
  // Without a connection the save ends in a dialog. The locator allows for one button in it, and
  // the connection has to be back before that button is pressed, as it saves what was chosen
  // before.
  await page.context().setOffline(true);
  await step.save();
  const again = page.getByRole('dialog').getByRole('button');
  await again.waitFor();
  await page.context().setOffline(false);
  await again.click();
  await page.getByText('Đại học', { exact: true }).waitFor();

  await step.open('Câu hỏi bảo mật');
  await page.getByTestId('__securityQuestion__').click();
  await step.choose('Món ăn bạn thích nhất là gì?');
  // Three characters, one fewer than the least allowed.
  await step.type('Trả lời', 'Phở');
  await page.getByText('Độ dài câu trả lời tối thiểu 4 ký tự, tối đa 250 ký tự').waitFor();
  await step.isHeldBack();
  // Long enough for the form, so the refusal is about how easily it is guessed.
  await step.type('Trả lời', '0900000016');
  await step.saveInVain('Câu trả lời quá dễ đoán');
  await step.type('Trả lời', 'Cơm tấm');
  // Looks for the question only, not for the answer.
  await step.saveAs('Món ăn bạn thích nhất là gì?');

  await step.open('Kênh nhận sao kê');
  await step.choose('Có');
  // The domain has no dot, so the form holds it back. The next address is well formed and is
  // refused only when it is saved.
  await step.type('Địa chỉ email', 'vy@example');
  await step.isHeldBack();
  await step.type('Địa chỉ email', 'vy@example.invalid');
  await step.saveInVain('Địa chỉ này không nhận được thư');
  await step.type('Địa chỉ email', 'vy@my-mail.example');
  await step.saveAs('vy@my-mail.example');

  await step.open('Hình thức nhà ở');
  await step.choose('Nhà thuê');
  await step.saveAs('Nhà thuê');

  await step.open('Thông tin cá nhân');
  await step.choose('Độc thân');
  // The digit in the name holds the form back: once the name alone is corrected, the same phone
  // number can be sent, and is then refused with a message.
  await step.type('Họ và tên mẹ', 'Tran Thi 2');
  await step.type('Số điện thoại phụ', '9999999999');
  await step.isHeldBack();
  await step.type('Họ và tên mẹ', 'Tran Thi My');
  await step.saveInVain('Không liên lạc được số này');
  await step.type('Số điện thoại phụ', '9123456789');
  await step.saveAs('Độc thân', '9123456789', 'Tran Thi My');

  await step.open('Số liên hệ khẩn cấp');
  // `NFD` splits letters and their accents into separate characters, as some keyboards do. The
  // summary is searched below for the name as it is written here, without that split.
  await enterContact(page, 1, 'Mẹ', 'Trần Thị Mỹ'.normalize('NFD'), '0900000016');
  // Names the same relation as the first contact, which is what the message about repeated details
  // is for.
  await enterContact(page, 2, 'Mẹ', 'Lê Văn An', '0987654321');
  await enterContact(page, 3, 'Bạn bè', 'Phan Anh', '0999999999');
  await page.getByText('Hãy sử dụng số điện thoại khác nhau cho các thông tin liên hệ').waitFor();
  await page
    .getByText(/Bạn đã nhập thông tin này/)
    .first()
    .waitFor();
  // Only the number of the first contact changes. The form is still held back, as the second
  // contact repeats the relation; once that is changed too, it can be sent, and the third number
  // is refused.
  await enterContact(page, 1, 'Mẹ', 'Trần Thị Mỹ'.normalize('NFD'), '0912345678');
  await step.isHeldBack();
  await enterContact(page, 2, 'Anh chị em', 'Lê Văn An', '0987654321');
  await step.saveInVain('Không liên lạc được số 0999999999');
  await enterContact(page, 3, 'Bạn bè', 'Phan Anh', '0987654322');
  await step.saveAs('Trần Thị Mỹ', 'Lê Văn An', 'Phan Anh');
});

test('what is refused of a finished application is told by its part, and there by the field', async () => {
  const { page, control } = await openHomeOf('loan application begun');
  const message = 'Không liên lạc được số này';
  await page.getByRole('button', { name: /Hoàn thành ngay hồ sơ vay/ }).click();
  await page.getByRole('button', { name: 'Chỉnh sửa' }).click();
  await enterContact(page, 1, 'Mẹ', 'Trần Thị Mỹ', '0912345678');
  await enterContact(page, 2, 'Bạn bè', 'Phan Anh', '0999999999');
  await page.getByRole('button', { name: 'Xác nhận' }).click();
  await page.getByText('Phan Anh').waitFor();
  // Set after the contacts are saved, so that it meets the submission. `secondaryContact` is the
  // one that the form shows as `contact2`. The test does not take the fault back and counts on the
  // later submission getting through.
  await control('POST', 'faults', {
    path: '/v2/multiworkflow/*',
    status: 422,
    body: {
      validationErrors: [
        {
          componentId: 'contactReference',
          componentPropertyName: 'secondaryContact',
          errorMessage: [{ languageCode: 'vn', text: message }],
        },
      ],
    },
  });
  await page.getByRole('button', { name: 'Nộp hồ sơ' }).click();
  // The same text is expected twice: on the summary beside the part, and after opening that part,
  // by the field.
  await isTold(page, message);
  await page.getByRole('button', { name: 'Chỉnh sửa' }).click();
  await isTold(page, message);
  await page.getByTestId('contact2').getByLabel('Số điện thoại').fill('0987654321');
  await page.getByRole('button', { name: 'Xác nhận' }).click();
  // Saving the corrected number has to clear the message from the summary as well, before anything
  // is submitted again.
  await expect.poll(() => page.getByText(message).count()).toBe(0);
  await page.getByRole('button', { name: 'Nộp hồ sơ' }).click();
  // The button leaves the page only when the application is accepted; a refusal would keep the
  // summary open.
  await page.getByRole('button', { name: 'Nộp hồ sơ' }).waitFor({ state: 'detached' });
});

test('before the contract, an applicant adds the code of the employee who helped, and what is missing', async () => {
  const { page, control } = await openHomeOf('loan application with all that any market asks', {
    // The flag is on before the app opens. The step of the application is changed afterwards, but
    // before the form is opened.
    prepare: (before) => before.control('PUT', 'flags/f_59190_referral_code', { enabled: true }),
  });
  await control('PUT', 'applications/vy.mac16', { step: 'accountVerification' });
  await page.getByRole('button', { name: /Hoàn thành ngay hồ sơ vay/ }).click();
  await page.getByTestId('__itemBtn-housing__').click();
  await page.getByRole('radio', { name: 'Nhà thuê' }).click();
  await page.getByRole('button', { name: 'Xác nhận' }).click();
  await page.getByText('Hình thức nhà ở: Nhà thuê').waitFor();

  // Counts from zero, so this is the second button on the page; another one placed before it would
  // shift the choice.
  await page.getByTestId('__accountVerificationPage__').getByRole('button').nth(1).click();
  await page.getByTestId('__referralCodePopupMenuButton-add__').click();
  const code = page.getByLabel('Nhập mã nhân viên');
  const confirm = page.getByTestId('_referralCodeConfirmButton__');
  // The dots and the slash make it invalid: the same code without them is accepted below.
  await code.fill('../TARVEL01');
  await confirm.click();
  await page.getByText('Vui lòng nhập mã hợp lệ').waitFor();
  await page.context().setOffline(true);
  await code.fill('TARVEL01');
  await confirm.click();
  const again = page.getByRole('dialog').getByRole('button');
  await again.waitFor();
  await page.context().setOffline(false);
  await again.click();
  await page
    .getByTestId('_referralCodeAlert__')
    .getByText(/TARVEL01/)
    .waitFor();
});

test('what an applicant has typed is still there after the lock screen', async () => {
  const { page } = await openHomeOf('loan application begun', {
    // The clock has to be installed before the app starts its timers, or `fastForward` would not
    // reach them.
    prepare: ({ context }) => context.clock.install(),
  });
  await page.getByRole('button', { name: /Hoàn thành ngay hồ sơ vay/ }).click();
  await page.getByRole('button', { name: 'Chỉnh sửa' }).click();
  const name = page.getByTestId('contact1').getByLabel('Họ tên');
  await name.fill('Trần Thị Mỹ');
  // Five minutes and one second without a tap, after which the lock screen asks for the password.
  await page.clock.fastForward('05:01');
  await page.getByLabel('Mật khẩu', { exact: true }).fill('Tiro@2026');
  await page.getByRole('button', { name: 'Đăng nhập', exact: true }).click();
  // Looked up anew, so it does not matter whether the form was kept or built again, as long as the
  // name is in it.
  await expect.poll(() => name.inputValue()).toBe('Trần Thị Mỹ');
  await page.getByTestId('contact1').getByLabel('Số điện thoại').fill('0912345678');
});
