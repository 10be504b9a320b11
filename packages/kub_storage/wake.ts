import { BrowserCipher } from './secure/BrowserCipher.ts';

/** Opens the browser's stores ahead of time. What goes wrong is heard by whoever needs them. */
export function wakeStorage(): void {
  BrowserCipher.open().catch(() => {});
}
