// Shows every story of the built gallery and fails on errors and on what a screen reader or a finger can't use.
// The tag "low-contrast" marks stories whose colours the design wants as they are.
// The tag "throws" marks those that show what becomes of an error.
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { createRequire } from 'node:module';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import type { AxeResults, RunOptions } from 'axe-core';
import { type Browser, chromium, type Page } from 'playwright-core';

interface Story {
  readonly id: string;
  readonly tags: readonly string[];
}

/** What the page has once the gallery and the checker are loaded. */
interface GalleryWindow {
  readonly axe: { run(options: RunOptions): Promise<AxeResults> };
  readonly __STORYBOOK_ADDONS_CHANNEL__: {
    emit(event: string, value: object): void;
    once(event: string, listener: (value: unknown) => void): void;
  };
}

const gallery = process.env.GALLERY ?? join(import.meta.dirname, '..', 'storybook-static');
const axe = createRequire(import.meta.url).resolve('axe-core/axe.min.js');
const pagesAtOnce = 4;
const contentTypes: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.svg': 'image/svg+xml',
};

function serve() {
  return createServer(async (request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    const file = join(gallery, normalize(decodeURIComponent(pathname)));
    const content = await readFile(file).catch(() => undefined);
    const type = contentTypes[extname(file)] ?? 'application/octet-stream';
    response.writeHead(content ? 200 : 404, { 'content-type': type }).end(content);
  });
}

/** Draws a story in the open page: loading the gallery anew for each would take most of the time. */
function show(page: Page, id: string): Promise<string | undefined> {
  return page.evaluate((storyId) => {
    const { __STORYBOOK_ADDONS_CHANNEL__: channel } = window as unknown as GalleryWindow;
    return new Promise<string | undefined>((resolve) => {
      channel.once('storyRendered', () => resolve(undefined));
      for (const event of ['storyErrored', 'storyThrewException', 'storyMissing']) {
        channel.once(event, (error) => resolve(`${event}: ${JSON.stringify(error)}`));
      }
      setTimeout(resolve, 30_000, 'It is not drawn after half a minute');
      channel.emit('setCurrentStory', { storyId, viewMode: 'story' });
    });
  }, id);
}

async function findBarriers(page: Page, { tags }: Story): Promise<string[]> {
  const options: RunOptions = {
    runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
    resultTypes: ['violations'],
    rules: { 'color-contrast': { enabled: !tags.includes('low-contrast') } },
  };
  const { violations } = await page.evaluate(
    (given) => (window as unknown as GalleryWindow).axe.run(given),
    options,
  );
  return violations.map(({ id, help, nodes }) => {
    const elements = nodes.map((node) => `      ${node.html.slice(0, 200)}`);
    return [`${id}: ${help}`, ...elements].join('\n');
  });
}

/** Takes stories off the list until none is left; gives how many have faults. */
async function work(browser: Browser, address: string, stories: Story[]): Promise<number> {
  const page = await browser.newPage({ viewport: { width: 360, height: 740 }, reducedMotion: 'reduce' });
  page.setDefaultTimeout(120_000); // Others may load the machine too.
  let faults: string[] = [];
  page.on('pageerror', (error) => faults.push(String(error)));
  page.on('console', (message) => {
    if (message.type() === 'error') faults.push(message.text());
  });
  await page.goto(`${address}/iframe.html?viewMode=story`);
  await page.waitForFunction(() => document.body.className.includes('sb-show-'));
  await page.addScriptTag({ path: axe });

  let failed = 0;
  for (let story = stories.shift(); story !== undefined; story = stories.shift()) {
    const error = await show(page, story.id);
    let barriers = error ? [error] : await findBarriers(page, story);
    if (barriers.length > 0 && !error) {
      // What still fades in is hard to read, and soon is not.
      await page.waitForTimeout(500);
      barriers = await findBarriers(page, story);
    }
    if (story.tags.includes('throws')) faults = [];
    faults.push(...barriers);
    if (faults.length === 0) continue;
    failed++;
    console.error(`✗ ${story.id}\n${faults.map((fault) => `    ${fault}`).join('\n')}`);
    faults = [];
  }
  await page.close();
  return failed;
}

const server = serve().listen(0, 'localhost');
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const address = `http://localhost:${(server.address() as AddressInfo).port}`;
const index: { readonly entries: Readonly<Record<string, Story>> } = JSON.parse(
  await readFile(join(gallery, 'index.json'), 'utf8'),
);
const stories = Object.values(index.entries).filter(({ id }) => id.includes(process.argv[2] ?? ''));
const total = stories.length;
const failures = await Promise.all(
  Array.from({ length: Math.min(pagesAtOnce, total) }, () => work(browser, address, stories)),
);
await browser.close();
server.close();
const failed = failures.reduce((sum, count) => sum + count, 0);
console.log(`Gallery: ${total - failed} of ${total} stories are fine`);
process.exitCode = failed > 0 ? 1 : 0;
