/*
 * Sets up a direct debit for a customer who has to enter another bank account, first with the
 * bank's consent online, then on paper after the bank has refused. Both journeys start at
 * `openAccountForm` and fill in the same form, where the bank comes first because changing it
 * clears the account number. The bank opens in a window of its own, and the result has to find its
 * way back to the app. The paper journey goes on to download the form, upload a signed picture and
 * survive a lost reply.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { showToCamera } from './camera.ts';
import type { OpenApp } from './openApp.ts';
import { openHomeOf, unlock } from './openHome.ts';
import { part, press } from './press.ts';

/** The mandate of a customer whose bank does not take any. They have to enter an account elsewhere. */
async function openAccountForm({ restart }: OpenApp): Promise<Page> {
  // Closes the open pages and starts at the link. The device still knows the customer, so the
  // password is enough.
  const page = await restart('/setupDirectDebit');
  await unlock(page);
  await part(page, '__continueButton__').click();
  return page;
}

async function chooseBank(page: Page, name: string): Promise<void> {
  await part(page, '__textInput_bankName__').click();
  // Typed in small letters, so the search has to find the bank whatever the case.
  await page.getByPlaceholder('Nhập tên Ngân hàng').fill(name.toLowerCase());
  await press(page, name);
}

const field = (page: Page, name: string) => part(page, `__textInput_${name}__`).getByRole('textbox');

async function enterHolder(page: Page): Promise<void> {
  await field(page, 'accountHolderName').fill('Asha Đỗ');
  // The form takes the marks off the letters: Đỗ becomes Do.
  expect(await field(page, 'accountHolderName').inputValue()).toBe('Asha Do');
  await field(page, 'accountNumber').fill('50100220061');
  await field(page, 'reAccountNumber').fill('50100220061');
}

async function choose(page: Page, level: string, name: string): Promise<void> {
  await part(page, `__ifsc_${level}_texfield__`).click();
  await press(page, name);
}

test('pick a bank, find the branch, change the branch: the account follows, to the bank and back to an app that was loaded anew', async () => {
  const page = await openAccountForm(await openHomeOf('the products of India'));
  await chooseBank(page, 'Tarang Bank');
  await enterHolder(page);
  await chooseBank(page, 'Malabar Coast Bank');
  // The number belonged to an account at the other bank.
  expect(await field(page, 'accountNumber').inputValue()).toBe('');
  await enterHolder(page);

  await part(page, '__findIfscCode__').click();
  await choose(page, 'state', 'Maharashtra');
  await choose(page, 'city', 'Mumbai');
  await choose(page, 'branch', 'Bandra');
  await page.getByText('MALB0000009').waitFor();
  await choose(page, 'state', 'Kerala');
  // Another state makes the chosen city and branch invalid, so their code has to go and can't be
  // confirmed until a branch is chosen again.
  await page.getByText('MALB0000009').waitFor({ state: 'detached' });
  expect(await part(page, '__ifsc_confirm_button__').isDisabled()).toBe(true);
  await choose(page, 'city', 'Kochi');
  await choose(page, 'branch', 'Kakkanad');
  await part(page, '__ifsc_confirm_button__').click();
  await page.getByText('Kerala, Kochi, Malabar Coast Bank, Kakkanad').waitFor();

  await part(page, '__continueButton__').click();
  await part(page, '__editDetailsButtonDDM__').waitFor();
  await page.getByText('MALB0000007').waitFor();

  await part(page, '__consentToDDM__').click();
  // Starts listening before the click, or the window might open unnoticed.
  const opened = page.context().waitForEvent('page');
  await part(page, '__continueButton__').click();
  const bank = await opened;
  // The app loses what it held in memory while the bank is still open, so the result has to reach
  // one that knows nothing of the window.
  await page.reload();
  // The consent waits until the app is back, locked.
  await page.getByLabel('Mật khẩu', { exact: true }).waitFor();
  await press(bank, 'Đồng ý ghi nợ');
  await bank.waitForEvent('close');
  await unlock(page);
  await page.getByText('Xin chúc mừng!').waitFor();
});

test('the paper mandate, from download to upload', async () => {
  const app = await openHomeOf('the products of India', {
    prepare: ({ context }) => context.grantPermissions(['camera']),
  });
  const page = await openAccountForm(app);
  await chooseBank(page, 'Tarang Bank');
  await enterHolder(page);
  await field(page, 'IfscCode').fill('TARB');
  // Leaves the field, so that the unfinished code is checked.
  await field(page, 'accountHolderName').focus();
  await page.getByText('Mã IFSC không hợp lệ').waitFor();
  await field(page, 'IfscCode').fill('TARB0000001');
  await part(page, '__continueButton__').click();
  await part(page, '__consentToDDM__').click();
  // Whom their bank refuses again and again is offered paper.
  for (let tries = 0; tries < 4; tries++) {
    // A new window for each try, so each needs its own listener.
    const bank = page.context().waitForEvent('page');
    await part(page, '__continueButton__').click();
    await press(await bank, 'Từ chối');
    await part(page, '__button_try_again__').click();
  }
  await part(page, '__authMode_SCANMANDATE__').click();
  await part(page, '__continueButton__').click();

  await part(page, '__itemBtn-download__').click();
  await press(page, 'Mở mẫu');
  const saving = page.waitForEvent('download');
  await press(page, 'Lưu mẫu');
  // Turns each byte into one character, so that text can be looked for in a binary file.
  const form = await readFile(await (await saving).path(), 'latin1');
  expect(form).toMatch(/^%PDF/);
  expect(form).toContain('Account number: 50100220061');
  await page.goBack();

  await part(page, '__itemBtn-upload__').click();
  await part(page, '__openGallery__').click();
  const choosing = page.waitForEvent('filechooser');
  await part(page, '__uploadContinue__').click();
  // Only the name and type are those of a picture; the content is plain text, which the app has to
  // notice.
  const letter = { name: 'signed.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('Dear Sir or Madam') };
  await (await choosing).setFiles(letter);
  await page.getByText('Không dùng được ảnh này').waitFor();

  // Chosen before the camera is opened.
  showToCamera('signed');
  await part(page, '__itemBtn-upload__').click();
  await part(page, '__useCamera__').click();
  await part(page, '__uploadContinue__').click();
  await page.getByTestId('camera_capture_button').click();
  await page.getByTestId('camera_confirm_button').click();
  // The picture alone isn't enough; the declaration has to be agreed to as well.
  expect(await part(page, '__continueButton__').isDisabled()).toBe(true);
  await part(page, '__agreeToDeclaration__').click();
  // Set right before the upload, so that it is this reply that gets lost.
  await app.control('POST', 'faults', {
    path: '/direct-debit/scannedMandate/contractDocuments/*',
    drop: 'reply',
  });
  await part(page, '__continueButton__').dblclick();
  // The reply got lost, but the lender has the picture.
  await page.getByText('Xin chúc mừng!').waitFor();
});
