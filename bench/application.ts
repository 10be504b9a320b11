// What a step of the loan application costs, from the tap that submits it until the next one is there.
import { chromium } from 'playwright-core';
import { createSandbox, customers } from '../sandbox/index.ts';
import { chromium as chromiumPath } from '../scripts/chromium.ts';
import { exportApp } from '../scripts/exportApp.ts';
import { openSignIn } from './openSignIn.ts';

/**
 * The awaits in the array run one after the other: the sandbox listens before the export of the
 * app begins.
 */
const [sandbox, app] = [await createSandbox().listen(), await exportApp()];
const browser = await chromium.launch({ executablePath: chromiumPath() });
const applicant = customers.find(({ application }) => application?.step === 'applicationForm');
// Puts the applicant back to the step `welcome`. It has to happen before sign-in, so that the app
// finds that step when it asks.
await fetch(`${sandbox.url}/sandbox/applications/${applicant?.username}`, {
  method: 'PUT',
  body: JSON.stringify({ step: 'welcome' }),
});

const { page, signIn, costsOf } = await openSignIn(browser, app.url, sandbox, applicant);
// The result is dropped on purpose: waiting here until sign-in has gone quiet keeps its requests
// and commits out of `opening`.
await costsOf(signIn);
const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
const opening = await costsOf(async () => {
  await press(/Hoàn thành ngay hồ sơ vay/);
  await page.getByRole('button', { name: 'TIẾP TỤC' }).waitFor();
});
/**
 * `costsOf` also waits for an idle network and one second more, so requests that follow the
 * awaited text still count.
 */
const step = await costsOf(async () => {
  await press('TIẾP TỤC');
  await page.getByText('Chọn số tiền vay').waitFor();
});
await browser.close();
await sandbox.close();
app.close();

console.log(`application, opened: ${opening.requests} requests, ${opening.commits} React commits`);
console.log(
  `application, from one step to the next: ${step.requests} requests, ${step.commits} React commits`,
);
