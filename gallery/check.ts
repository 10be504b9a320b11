// Opens every story of the built gallery and fails on errors and on what a screen reader or a finger can't use.
// The tag "low-contrast" marks stories whose colours the design wants as they are.
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { createRequire } from 'node:module';
import type { AddressInfo } from 'node:net';
import { availableParallelism } from 'node:os';
import { extname, join, normalize } from 'node:path';
import type { AxeResults } from 'axe-core';
import { type BrowserContext, chromium } from 'playwright-core';

const gallery = process.env.GALLERY ?? join(import.meta.dirname, '..', 'storybook-static');
const axe = createRequire(import.meta.url).resolve('axe-core/axe.min.js');
const standards = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];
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

interface Story {
  readonly id: string;
  readonly tags: readonly string[];
}

async function check(context: BrowserContext, address: string, { id, tags }: Story): Promise<string[]> {
  const page = await context.newPage();
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(String(error)));
  page.on('console', (message) => {
    if (message.type() === 'error') faults.push(message.text());
  });
  try {
    await page.goto(`${address}/iframe.html?viewMode=story&id=${id}`);
    await page.waitForFunction(() => /sb-show-(main|errordisplay|nopreview)/.test(document.body.className));
    await page.waitForFunction(() => !document.body.className.includes('sb-show-preparing'));
    await page.addScriptTag({ path: axe });
    const { violations } = await page.evaluate(
      (options) =>
        (window as unknown as { axe: { run(options: object): Promise<AxeResults> } }).axe.run(options),
      {
        runOnly: standards,
        resultTypes: ['violations'],
        rules: { 'color-contrast': { enabled: !tags.includes('low-contrast') } },
      },
    );
    for (const { id: rule, help, nodes } of violations) {
      faults.push(`${rule}: ${help}\n${nodes.map((node) => `      ${node.html.slice(0, 200)}`).join('\n')}`);
    }
  } catch (error) {
    faults.push(String(error));
  }
  await page.close();
  return faults;
}

const server = serve().listen(0, 'localhost');
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const context = await browser.newContext({
  viewport: { width: 360, height: 740 },
  reducedMotion: 'reduce',
});
const address = `http://localhost:${(server.address() as AddressInfo).port}`;
const index = JSON.parse(await readFile(join(gallery, 'index.json'), 'utf8'));
const stories = Object.values<Story>(index.entries).filter(({ id }) => id.includes(process.argv[2] ?? ''));
const waiting = [...stories];
let failed = 0;

async function work() {
  for (let story = waiting.shift(); story !== undefined; story = waiting.shift()) {
    const faults = await check(context, address, story);
    if (faults.length === 0) continue;
    failed++;
    console.error(`✗ ${story.id}\n${faults.map((fault) => `    ${fault}`).join('\n')}`);
  }
}

await Promise.all(Array.from({ length: Math.max(2, availableParallelism()) }, work));
await browser.close();
server.close();
console.log(`Gallery: ${stories.length - failed} of ${stories.length} stories are fine`);
process.exitCode = failed > 0 ? 1 : 0;
