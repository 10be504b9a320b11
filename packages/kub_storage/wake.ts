import { BrowserBoxBackend } from './box/BrowserBoxBackend.ts';
import { StorageBox } from './box/StorageBox.ts';
import { BrowserCipher } from './secure/BrowserCipher.ts';

/** Opens and reads the browser's stores ahead of time. What goes wrong is heard by whoever needs them. */
export function wakeStorage(): void {
  BrowserCipher.open().catch(() => {});
  for (const name of Object.values(StorageBox)) BrowserBoxBackend.wake(name);
}
