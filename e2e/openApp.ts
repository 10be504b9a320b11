import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, inject, vi } from 'vitest';
import { createSandbox, type RunningSandbox } from '../sandbox/index.ts';
import { chromium as chromiumPath } from '../scripts/chromium.ts';
import { cameraArguments, dropFilm } from './camera.ts';
import { leadToBackEnd } from './leadToBackEnd.ts';

/** Asks the back-end's controls: `control('PUT', 'flags/us_1_name', { enabled: true })`. */
type Control = (method: string, path: string, body?: unknown) => Promise<unknown>;

export interface OpenApp {
  readonly page: Page;
  /** The back-end of this one journey. */
  readonly sandbox: RunningSandbox;
  readonly control: Control;
  /** Opens the app anew, as after closing it. What the device stored stays. */
  restart(path?: string): Promise<Page>;
}

interface OpenAppOptions {
  readonly locale?: string;
  /** The link that the app is opened with. */
  readonly path?: string;
  /** An error that the journey is about. */
  readonly expectedError?: RegExp;
  /** What is different before the app starts for the first time. */
  readonly prepare?: (before: {
    readonly context: BrowserContext;
    readonly control: Control;
  }) => Promise<unknown>;
}

let browser: Browser;
const cleanUps: (() => Promise<unknown>)[] = [];

beforeAll(async () => {
  browser = await chromium.launch({ executablePath: chromiumPath(), args: cameraArguments });
});
afterAll(async () => {
  await browser.close();
  dropFilm();
});
afterEach(async () => {
  for (const cleanUp of cleanUps.splice(0).reverse()) await cleanUp();
});

/** Opens the app on a phone of its own, with a back-end of its own. Errors in its console fail the journey. */
export async function openApp({
  locale = 'vi-VN',
  path,
  expectedError,
  prepare,
}: OpenAppOptions = {}): Promise<OpenApp> {
  const sandbox = await createSandbox().listen();
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale,
    timezoneId: process.env.TZ,
    hasTouch: true,
  });
  context.setDefaultTimeout(60_000);
  cleanUps.push(() => sandbox.close());
  cleanUps.push(() => context.close());
  await leadToBackEnd(context, sandbox.url);
  // The development server would load the app anew with every change to its code.
  await context.routeWebSocket(/\/(hot|message)$/, () => {});
  const control: Control = async (method, call, body) => {
    const reply = await fetch(`${sandbox.url}/sandbox/${call}`, {
      method,
      ...(body !== undefined && {
        body: JSON.stringify(body),
        headers: { 'content-type': 'application/json' },
      }),
    });
    expect(reply.ok, `${method} ${call}: ${reply.status}`).toBe(true);
    return reply.status === 204 ? undefined : reply.json();
  };
  await prepare?.({ context, control });
  const open = (link?: string) => openPage(context, link, expectedError);
  return {
    page: await open(path),
    sandbox,
    control,
    restart: async (link) => {
      for (const page of context.pages()) await page.close();
      return open(link);
    },
  };
}

/** Where new customers begin. Leads home, or on to the link that the app was opened with. */
export const continueAsGuest = (page: Page) =>
  page.getByRole('button', { name: 'Tiếp tục với tư cách khách' });

/** The one-time code that is sent after so many others. */
export function sentCode(control: Control, earlier = 0): Promise<string> {
  const read = async () => {
    const sent = (await control('GET', 'codes')) as readonly { readonly code: string }[];
    return sent[earlier]?.code;
  };
  return vi.waitUntil(read, { timeout: 60_000 });
}

async function openPage(context: BrowserContext, path = '/', expectedError?: RegExp): Promise<Page> {
  const page = await context.newPage();
  page.on('pageerror', (error) => {
    if (expectedError?.test(error.message)) return;
    expect.soft(error.stack, 'An error that nothing caught').toBeUndefined();
  });
  page.on('console', (message) => {
    if (/Content Security Policy/.test(message.text()))
      expect.soft(message.text(), 'What the host has forbidden').toBe('');
  });
  await page.goto(new URL(path, inject('appUrl')).href);
  return page;
}
