import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, inject } from 'vitest';
import { createSandbox, type RunningSandbox } from '../sandbox/index.ts';
import { chromium as chromiumPath } from '../scripts/chromium.ts';

/** Where the app's release build looks for its back-end. */
const builtInBackEnd = 'http://localhost:4010';

export interface OpenApp {
  readonly page: Page;
  /** The back-end of this one journey. */
  readonly sandbox: RunningSandbox;
  /** Asks the back-end's controls: `control('PUT', 'flags/us_1_name', { enabled: true })`. */
  control(method: string, path: string, body?: unknown): Promise<unknown>;
  /** Opens the app anew, as after closing it. What the device stored stays. */
  restart(): Promise<Page>;
}

let browser: Browser;
const cleanUps: (() => Promise<unknown>)[] = [];

beforeAll(async () => {
  browser = await chromium.launch({ executablePath: chromiumPath() });
});
afterAll(() => browser.close());
afterEach(async () => {
  for (const cleanUp of cleanUps.splice(0).reverse()) await cleanUp();
});

/** Opens the app on a phone of its own, with a back-end of its own. Errors in its console fail the journey. */
export async function openApp({ locale = 'vi-VN' } = {}): Promise<OpenApp> {
  const sandbox = await createSandbox().listen();
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale, hasTouch: true });
  context.setDefaultTimeout(10_000);
  cleanUps.push(() => sandbox.close());
  cleanUps.push(() => context.close());
  await context.route(`${builtInBackEnd}/**`, (route) =>
    route.continue({ url: route.request().url().replace(builtInBackEnd, sandbox.url) }),
  );
  return {
    page: await openPage(context),
    sandbox,
    restart: async () => {
      for (const page of context.pages()) await page.close();
      return openPage(context);
    },
    control: async (method, path, body) => {
      const reply = await fetch(`${sandbox.url}/sandbox/${path}`, {
        method,
        ...(body !== undefined && {
          body: JSON.stringify(body),
          headers: { 'content-type': 'application/json' },
        }),
      });
      expect(reply.ok, `${method} ${path}: ${reply.status}`).toBe(true);
      return reply.status === 204 ? undefined : reply.json();
    },
  };
}

async function openPage(context: BrowserContext): Promise<Page> {
  const page = await context.newPage();
  page.on('pageerror', (error) => expect.soft(error.stack, 'An error that nothing caught').toBeUndefined());
  await page.goto(inject('appUrl'));
  return page;
}
