import type { BoxBackend } from '../box/BoxBackend.ts';
import type { BoxCipher } from '../secure/IKubSecureStorage.ts';
import type { SecureEntries } from '../secure/SecureEntries.ts';
import type { LogFile } from './LogFile.ts';

/** What the device or browser gives to keep data in. */
export interface IPlatformStorage {
  /** Fails with a `StorageError` where the app is given no store. */
  initialize(): Promise<void>;
  openBox(name: string): Promise<BoxBackend>;
  openCipher(): Promise<BoxCipher>;
  file(name: string): LogFile;
  readonly secureEntries: SecureEntries;
  /** From the system's secure source. */
  randomBytes(count: number): Uint8Array;
}
