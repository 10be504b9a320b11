const { mkdirSync, mkdtempSync, rmSync } = require('node:fs');
const { tmpdir } = require('node:os');
const { join } = require('node:path');
const { TestEnvironment } = require('jest-expo/src/preset/nativeEnvironment.js');

/** What a phone's network layer does, Node's does here. */
const network = {
  Headers,
  Request,
  Response,
  FormData,
  AbortController,
  AbortSignal,
  Blob,
  TextDecoder,
  TextEncoder,
};

/** What Node has and the phones' engine lacks. Tests would hide that the app calls it. */
function takeAwayNewer(global) {
  const typedArray = Object.getPrototypeOf(global.Int8Array.prototype);
  // Jest shares this one with Node.
  const bytes = Object.getPrototypeOf(global.Uint8Array.prototype);
  const lacking = [
    [global.Array, 'fromAsync'],
    [global.Array.prototype, 'toSorted'],
    [typedArray, 'toSorted toReversed with'],
    [bytes, 'toSorted toReversed with'],
    [global.ArrayBuffer.prototype, 'resize transfer transferToFixedLength'],
    [global.JSON, 'rawJSON isRawJSON'],
    [global.RegExp, 'escape'],
    [global.Intl, 'DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat'],
    [global.Intl, 'Segmenter supportedValuesOf'],
    [global, 'Atomics DisposableStack Float16Array SharedArrayBuffer SuppressedError WebAssembly'],
    [global, 'BroadcastChannel MessageChannel crypto localStorage'],
  ];
  for (const [owner, names] of lacking) for (const name of names.split(' ')) delete owner[name];
}

/** Timers and calls of a running app. None of them outlives it. */
class Process {
  #timers = new Set();
  #calls = new AbortController();

  #start(startTimer) {
    return (...values) => {
      const timer = startTimer(...values);
      this.#timers.add(timer);
      return timer;
    };
  }

  globals = {
    setTimeout: this.#start(setTimeout),
    setInterval: this.#start(setInterval),
    setImmediate: this.#start(setImmediate),
    /** A call that ends with the app is never answered. */
    fetch: (...values) => {
      const { signal } = this.#calls;
      return new Promise((resolve, reject) => {
        fetch(...values).then(
          (reply) => signal.aborted || resolve(reply),
          (error) => signal.aborted || reject(error),
        );
      });
    },
  };

  end() {
    for (const timer of this.#timers) {
      clearTimeout(timer);
      clearImmediate(timer);
    }
    this.#timers.clear();
    this.#calls.abort();
    this.#calls = new AbortController();
  }
}

/** A phone, and a back-end beside it. */
module.exports = class PhoneEnvironment extends TestEnvironment {
  #process = new Process();
  #folder = mkdtempSync(join(tmpdir(), 'tiro-phone-'));
  #sandbox;

  async setup() {
    await super.setup();
    takeAwayNewer(this.global);
    const { createSandbox, customers } = await import('../sandbox/index.ts');
    this.#sandbox = await createSandbox().listen();
    const { url } = this.#sandbox;
    const folder = this.#folder;
    const secureEntries = new Map();
    Object.assign(this.global, this.#process.globals);
    this.global.network = { ...network, fetch: this.#process.globals.fetch };
    this.global.phone = {
      sandboxUrl: url,
      customers,
      /** What outlives the app: its files and the keychain. */
      folder,
      secureEntries,
      /** The phone's notifications, and who hears of them. */
      push: { token: 'phone-1', shown: [], listeners: {} },
      endApp: () => this.#process.end(),
      async erase() {
        secureEntries.clear();
        rmSync(folder, { recursive: true });
        mkdirSync(folder);
        await fetch(`${url}/sandbox/reset`, { method: 'POST' });
      },
    };
  }

  async teardown() {
    this.#process.end();
    await this.#sandbox?.close();
    rmSync(this.#folder, { recursive: true, force: true });
    await super.teardown();
  }
};
