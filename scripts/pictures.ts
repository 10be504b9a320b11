// `npm run pictures`: the pictures in the docs, taken from the app as it is.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { createSandbox } from '../sandbox/index.ts';
import { chromium as chromiumPath } from './chromium.ts';
import { exportApp } from './exportApp.ts';

const folder = join(import.meta.dirname, '../docs/pictures');
mkdirSync(folder, { recursive: true });

const [sandbox, app] = [await createSandbox().listen(4010), await exportApp()];
const browser = await chromium.launch({ executablePath: chromiumPath() });
const page = await browser.newPage({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 });
await page.goto(app.url);
await page.getByRole('img', { name: 'Tiro' }).waitFor();
await page.screenshot({ path: join(folder, 'start.png') });
await browser.close();
await sandbox.close();
app.close();
