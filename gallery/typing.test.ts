/*
 * Drives fields of the built gallery in Chromium with keys, pasted text and composed letters. The
 * tests share one page, so they have to run one after another, and each loads its story anew to
 * begin with fresh fields. `compose`, `paste` and `press` act on whatever has the focus, which is
 * why `open` clicks the field first. `shown` then reads back the text and the caret together, as
 * many faults of a field that rewrites its text show only in the caret.
 */
import { join } from 'node:path';
import { type Browser, type CDPSession, chromium, type Locator, type Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { serveFolder } from '../scripts/serveFolder.ts';

// What unit tests can't show: how fields behave under a real keyboard, clipboard and input method.

const gallery = process.env.GALLERY ?? join(import.meta.dirname, '..', 'storybook-static');
let site: Awaited<ReturnType<typeof serveFolder>>;
let browser: Browser;
let page: Page;
let devTools: CDPSession;

beforeAll(async () => {
  site = await serveFolder(gallery);
  browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  const context = await browser.newContext({
    viewport: { width: 360, height: 740 },
    reducedMotion: 'reduce',
  });
  // `paste` writes to the clipboard from within the page, which the browser may otherwise refuse.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  page = await context.newPage();
  // Playwright's keyboard has no composing, so `compose` speaks to the browser through this
  // session, which belongs to this one page.
  devTools = await context.newCDPSession(page);
});
afterAll(async () => {
  await browser.close();
  site.close();
});

async function open(story: string, field: string): Promise<Locator> {
  await page.goto(`${process.env.GALLERY_URL ?? site.url}/iframe.html?viewMode=story&id=${story}`);
  // The test ID may stand on the input itself or on an element around it.
  const input = page.locator(`input[data-testid="${field}"], [data-testid="${field}"] input`);
  await input.click();
  // A field hears of a click right after it is over: sooner than anybody types, but not than a program.
  await page.waitForTimeout(50);
  return input;
}

/** "1|23": what a field shows and where its caret stands. */
function shown(field: Locator): Promise<string> {
  return field.evaluate((element) => {
    const { value, selectionEnd } = element as HTMLInputElement;
    // Of a selection, the end counts as the caret. Inputs without a text selection give null, and
    // the caret is then shown in front.
    return `${value.slice(0, selectionEnd ?? 0)}|${value.slice(selectionEnd ?? 0)}`;
  });
}

/** Types a word as an input method does: each letter changes what was typed before it. */
async function compose(...steps: readonly string[]): Promise<void> {
  for (const text of steps) {
    const end = text.length;
    // Each step replaces the whole composition so far, with the caret put at its end.
    await devTools.send('Input.imeSetComposition', { text, selectionStart: end, selectionEnd: end });
  }
  // Ends the composition by putting in its last state for good.
  await devTools.send('Input.insertText', { text: steps.at(-1) ?? '' });
}

async function paste(text: string): Promise<void> {
  // Goes through the real clipboard and shortcut, so the field gets a true paste event and the
  // selection is replaced.
  await page.evaluate((copied) => navigator.clipboard.writeText(copied), text);
  await page.keyboard.press('ControlOrMeta+V');
}

async function press(key: string, times: number): Promise<void> {
  for (let count = 0; count < times; count++) await page.keyboard.press(key);
}

test('composed Vietnamese letters stay whole, also in front of others', async () => {
  const name = await open('kit-inputs-text--form', 'name');
  await compose('T', 'Tu', 'Tuy', 'Tuyê', 'Tuyêt', 'Tuyết');
  // The second word is composed in front of the first. A field that set its text or caret anew
  // between the steps would break the composition or move it behind `Tuyết`.
  await page.keyboard.press('Home');
  await compose('N', 'Ng', 'Ngu', 'Nguy', 'Nguyê', 'Nguyên', 'Nguyễn');
  await page.keyboard.type(' ');
  expect(await shown(name)).toBe('Nguyễn |Tuyết');
});

test('an amount is grouped once its digits are composed', async () => {
  const income = await open('kit-inputs-amounts--fields', 'income');
  await page.keyboard.press('ControlOrMeta+A');
  // Dots part the thousands, so `1234` becomes `1.234`, with the caret still behind the last
  // digit.
  await compose('1', '12', '123', '1234');
  expect(await shown(income)).toBe('1.234|');
});

test('digits typed and deleted in the middle of an amount leave the caret there', async () => {
  const income = await open('kit-inputs-amounts--fields', 'income');
  await page.keyboard.press('Home');
  // The field begins with `15.000.000`. A 2 after the first digit makes it `12|5.000.000`, and two
  // deletions take away the 2 and the 1. The dots are set anew each time, yet the caret must keep
  // its place among the digits.
  await press('ArrowRight', 1);
  await page.keyboard.type('2');
  expect(await shown(income)).toBe('12|5.000.000');
  await press('Backspace', 2);
  expect(await shown(income)).toBe('|5.000.000');
});

test('a pasted amount takes the place of what was selected', async () => {
  const income = await open('kit-inputs-amounts--fields', 'income');
  await page.keyboard.press('ControlOrMeta+A');
  // The blanks and the currency sign are dropped; the digits stay.
  await paste(' 2.500.000 ₫');
  expect(await shown(income)).toBe('2.500.000|');
});

test('a slider tells of the amount that it shows, however it was moved', async () => {
  await page.goto(
    `${process.env.GALLERY_URL ?? site.url}/iframe.html?viewMode=story&id=kit-inputs-amounts--calculator`,
  );
  const slider = page.getByRole('slider');
  const reported = () => page.getByTestId('reported').textContent();
  // Without a box the sizes fall back to 0, and the amount expected below would not be reached.
  const { width = 0, height = 0 } = (await slider.boundingBox()) ?? {};
  await slider.dblclick({ position: { x: width * 0.74, y: height / 2 } });
  await expect.poll(reported).toBe('40000000');
  // One key moves the slider by 5,000,000: from 40 to 45 million, then three steps back to 30.
  // `End` goes to the highest amount, 50 million.
  await slider.press('ArrowRight');
  await expect.poll(reported).toBe('45000000');
  await press('ArrowLeft', 3);
  await expect.poll(reported).toBe('30000000');
  await slider.press('End');
  await expect.poll(reported).toBe('50000000');
  expect(await page.getByTestId('__inputCalculatorValueText__').textContent()).toContain('50.000.000');
});

test('a phone number pasted with its country is a national one, and can be mended in the middle', async () => {
  const phone = await open('components-inputs-fields--phone', 'phone');
  // The country code gives way to a 0: `+84 901…` becomes `0901…`.
  await paste('+84 901 234 567');
  expect(await shown(phone)).toBe('0901234567|');
  // Five steps left give `09012|34567`. The 2 is deleted and a 9 typed in its place, and the caret
  // stays behind it.
  await press('ArrowLeft', 5);
  await page.keyboard.press('Backspace');
  await page.keyboard.type('9');
  expect(await shown(phone)).toBe('09019|34567');
});

test('a full field refuses letters and loses none', async () => {
  const name = await open('kit-inputs-text--form', 'name');
  // These 20 characters fill the field. An `x` in the middle must be refused: cutting the text to
  // length instead would push out the last `t`.
  await page.keyboard.type('Nguyễn Thị Ánh Tuyết');
  await press('ArrowLeft', 5);
  await page.keyboard.type('x');
  expect(await shown(name)).toBe('Nguyễn Thị Ánh |Tuyết');
});

test('the return key goes on to the next field, and leaving shows what is wrong', async () => {
  const name = await open('kit-inputs-text--form', 'name');
  // Leaving the field takes the blanks off, so `7` remains, and a digit is no name.
  await page.keyboard.type('  7 ');
  await page.keyboard.press('Enter');
  expect(await page.evaluate(() => document.activeElement?.getAttribute('data-testid'))).toBe('email');
  expect(await name.inputValue()).toBe('7');
  expect(await name.getAttribute('aria-invalid')).toBe('true');
});

test('the return key begins a new line in a text of several lines, and blanks stay', async () => {
  await page.goto(
    `${process.env.GALLERY_URL ?? site.url}/iframe.html?viewMode=story&id=kit-inputs-fields--several-lines`,
  );
  const text = page.getByTestId('empty');
  await text.click();
  await page.keyboard.type('một  ');
  await page.keyboard.press('Enter');
  await page.keyboard.type('hai');
  // Leaving this field must not trim it: both blanks before the line break are expected back.
  await text.blur();
  expect(await text.inputValue()).toBe('một  \nhai');
});

test('a password that the browser fills in stays when it is shown', async () => {
  const password = await open('kit-inputs-fields--password', 'password');
  // `fill` sets the whole value at once without key presses, much as a browser does with a saved
  // password.
  await password.fill('Mat-khau1');
  await page.getByTestId('__inputEyeIcon__').click();
  // Once shown, the input has no `type` at all, which makes it a plain text field.
  expect([await password.inputValue(), await password.getAttribute('type')]).toEqual(['Mat-khau1', null]);
});

test('a date is chosen by keyboard alone', async () => {
  const birth = await open('components-inputs-dates--field', 'birth');
  const [day] = [page.getByTestId('__DatePickerCustom__').getByRole('button', { pressed: true })];
  await day.waitFor();
  await page.getByRole('button', { name: /Chọn Năm/ }).press('Enter');
  await page.getByRole('radio', { name: '1990' }).press(' ');
  await page.getByTestId('__day_15__').nth(1).press('Enter');
  await page.getByTestId('__confirmDateButton__').press('Enter');
  // No month is chosen on the way, so the pattern leaves it open.
  await expect.poll(() => birth.inputValue()).toMatch(/^15\/\d\d\/1990$/);
  // The focus must return to the field, or somebody without a mouse would lose their place in the
  // form.
  await expect.poll(() => birth.evaluate((element) => element === document.activeElement)).toBe(true);
});
