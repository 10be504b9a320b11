/*
 * Keeps small choices in the device's storage: the last way to pay, the last banking app and which
 * contracts had their introduction read. Public methods choose the key and convert the value,
 * while `#read` and `#write` absorb storage errors in one place. A caller therefore can't tell a
 * failed read from a value that was never stored.
 */
import { asBoolean, asText, type KubStorageProvider, type StorageReader } from 'kub_storage';
import { token } from 'sarvo_core';
import type { Logger } from 'sarvo_shared_core';
import {
  fromMethodText,
  type RepaymentPaymentMethod,
  toMethodText,
} from '../domain/methods/RepaymentPaymentMethod.ts';

const methodKey = 'previousPaymentKey';
const bankKey = 'previousMobileBankingAppKey';
/**
 * One key per contract, so reading the introduction for one doesn't hide it for another.
 */
const introKey = (contractNumber: string) => `ptpIntroKey_${contractNumber}`;

/** What repayment remembers on the device until the customer signs out. Nothing of it ever fails. */
export class RepaymentStorage {
  readonly #storage: KubStorageProvider;
  readonly #logger: Logger;

  constructor(storage: KubStorageProvider, logger: Logger) {
    this.#storage = storage;
    this.#logger = logger;
  }

  async getPreviousPaymentMethod() {
    const text = await this.#read(methodKey, asText);
    return text === undefined ? undefined : fromMethodText(text);
  }

  setPreviousPaymentMethod(method: RepaymentPaymentMethod) {
    return this.#write(() => this.#storage.insert(methodKey, toMethodText(method)));
  }

  /** The `shortName` of a bank. */
  getPreviousMobileBankingAppShortName() {
    return this.#read(bankKey, asText);
  }

  /** None forgets it. */
  setPreviousMobileBankingAppShortName(shortName: string | undefined) {
    return this.#write(() =>
      shortName === undefined ? this.#storage.delete(bankKey) : this.#storage.insert(bankKey, shortName),
    );
  }

  /** Whether the customer has read, for this contract, what a promise to pay is. */
  async getPromiseToPayIntroIsShown(contractNumber: string) {
    // A missing or unreadable entry counts as not read, so at worst the introduction is shown
    // again.
    return (await this.#read(introKey(contractNumber), asBoolean)) ?? false;
  }

  setPromiseToPayIntroIsShown(contractNumber: string) {
    return this.#write(() => this.#storage.insert(introKey(contractNumber), true));
  }

  async #read<T>(key: string, read: StorageReader<T>): Promise<T | undefined> {
    // Rejections and null both become undefined, the one value that callers test for.
    return (await this.#storage.get(key, read).catch(() => undefined)) ?? undefined;
  }

  async #write(write: () => Promise<void>): Promise<void> {
    // The error is logged and swallowed, so awaiting a setter doesn't prove that the value was
    // stored.
    await write().catch((error) => this.#logger.wtf('Unexpected error in repayment storage', error));
  }
}
export const RepaymentStorageToken = token<RepaymentStorage>('RepaymentStorage');
