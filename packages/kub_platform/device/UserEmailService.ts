/*
 * Takes the account names from the native module, keeps those that begin like an e-mail address
 * and drops repeats. Without the module, or when reading fails, the list is empty and the caller
 * sees no error.
 */
import { deviceData } from './deviceData';
import type { IDeviceData } from './IDeviceData.ts';

const emailStart = /^[a-zA-Z0-9.!#$%&'*+\-/=?^_`{|}~]+@[a-zA-Z0-9]+\.[a-zA-Z]+/;

/** The e-mail addresses among the device's accounts. */
export class UserEmailService {
  readonly #device: IDeviceData | null;

  constructor(device: IDeviceData | null = deviceData) {
    this.#device = device;
  }

  async getUserEmails(): Promise<readonly string[]> {
    try {
      const accounts = (await this.#device?.getAllAccounts()) ?? [];
      return [...new Set(accounts.filter((name) => emailStart.test(name)))];
    } catch (error) {
      console.debug(`UserEmailService accounts: ${error}`);
      return [];
    }
  }
}
