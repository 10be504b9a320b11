import type { BrowserContext } from 'playwright-core';
import { expect } from 'vitest';
import type { OpenApp } from './openApp.ts';

interface Sent {
  readonly path: string;
  readonly headers: Readonly<Record<string, string>>;
  readonly body?: string;
}

/** Calls whose content people read: analysts, lawyers, and whoever looks for errors. */
const reports = /^\/(analytics|event|diagnostics|legal-logs)\b/;

/** Fields of requests and replies that only the back-end may know. */
const secretField = /password|pin$|token$|otp$|secret$/i;

/**
 * What a journey wrote where others can read it: console, addresses, reports and stores.
 * `const traces = new Traces(); const app = await openApp({ prepare: traces.follow });`
 */
export class Traces {
  readonly #written: { readonly place: string; readonly text: string }[] = [];
  readonly #secrets = new Set<string>();
  readonly #replies: Promise<void>[] = [];

  readonly follow = async ({ context }: { readonly context: BrowserContext }): Promise<void> => {
    context.on('console', (message) => this.#written.push({ place: 'console', text: message.text() }));
    context.on('request', (request) => this.#written.push({ place: 'address', text: request.url() }));
    context.on('response', (response) => {
      if (!response.url().includes('/connect/token')) return;
      const learn = async () => this.#learn(await response.text());
      // A page that closes takes its replies along; what they held was sent again if it was used.
      this.#replies.push(learn().catch(() => {}));
    });
  };

  /** Fails when a token, password, PIN or one-time code of the journey stands in any of it, or one of `others`. */
  async expectNoSecrets({ page, control }: OpenApp, ...others: readonly string[]): Promise<void> {
    await Promise.all(this.#replies);
    for (const secret of others) this.#secrets.add(secret);
    for (const { path, headers, body = '' } of (await control('GET', 'requests')) as readonly Sent[]) {
      if (reports.test(path)) this.#written.push({ place: path, text: body });
      else this.#learn(body);
      const [, token] = headers.authorization?.split(' ') ?? [];
      if (token) this.#secrets.add(token);
    }
    for (const { code } of (await control('GET', 'codes')) as readonly { code: string }[]) {
      this.#secrets.add(code);
    }
    this.#written.push({ place: 'store', text: await page.evaluate(readStores) });

    expect(this.#secrets.size, 'secrets to look for').toBeGreaterThan(0);
    const leaks = [...this.#secrets].flatMap((secret) =>
      this.#written.filter(({ text }) => holds(text, secret)).map(({ place }) => `${secret} in ${place}`),
    );
    expect(leaks).toEqual([]);
  }

  /** Takes the secrets out of a body in JSON or of a form. */
  #learn(body: string): void {
    const note = (name: string, value: unknown) => {
      if (secretField.test(name) && typeof value === 'string' && value !== '') this.#secrets.add(value);
      return value;
    };
    if (/^[{[]/.test(body)) JSON.parse(body, note);
    else for (const [name, value] of new URLSearchParams(body)) note(name, value);
  }
}

/** Not as a part of a longer number or word, where a short code may stand by chance. */
function holds(text: string, secret: string): boolean {
  const parts = text.split(secret);
  return parts.slice(1).some((after, index) => !/\w$/.test(parts[index] ?? '') && !/^\w/.test(after));
}

/** Runs in the page. Bytes are shown as the letters that they would be. */
async function readStores(): Promise<string> {
  const toText = (_: string, value: unknown) => {
    if (value instanceof ArrayBuffer) return new TextDecoder('latin1').decode(value);
    return ArrayBuffer.isView(value) ? new TextDecoder('latin1').decode(value) : value;
  };
  const settled = <T>(request: IDBRequest<T>) =>
    new Promise<T>((resolve, reject) => {
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });
  const texts = [JSON.stringify(localStorage), JSON.stringify(sessionStorage), document.cookie];
  for (const { name = '' } of await indexedDB.databases()) {
    const database = await settled(indexedDB.open(name));
    for (const storeName of database.objectStoreNames) {
      const store = database.transaction(storeName).objectStore(storeName);
      texts.push(JSON.stringify([await settled(store.getAllKeys()), await settled(store.getAll())], toText));
    }
    database.close();
  }
  return texts.join('\n');
}
