import { asBoolean, asText, type KubStorageProvider, type StorageReader } from 'kub_storage';
import type { Logger } from 'sarvo_shared_core';
import type { IRepaymentStorage } from '../domain/IRepaymentStorage.ts';
import {
  fromMethodText,
  type RepaymentPaymentMethod,
  toMethodText,
} from '../domain/methods/RepaymentPaymentMethod.ts';

const methodKey = 'previousPaymentKey';
const bankKey = 'previousMobileBankingAppKey';
const introKey = (contractNumber: string) => `ptpIntroKey_${contractNumber}`;

export class RepaymentStorage implements IRepaymentStorage {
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

  getPreviousMobileBankingAppShortName() {
    return this.#read(bankKey, asText);
  }

  setPreviousMobileBankingAppShortName(shortName: string | undefined) {
    return this.#write(() =>
      shortName === undefined ? this.#storage.delete(bankKey) : this.#storage.insert(bankKey, shortName),
    );
  }

  async getPromiseToPayIntroIsShown(contractNumber: string) {
    return (await this.#read(introKey(contractNumber), asBoolean)) ?? false;
  }

  setPromiseToPayIntroIsShown(contractNumber: string) {
    return this.#write(() => this.#storage.insert(introKey(contractNumber), true));
  }

  async #read<T>(key: string, read: StorageReader<T>): Promise<T | undefined> {
    return (await this.#storage.get(key, read).catch(() => undefined)) ?? undefined;
  }

  async #write(write: () => Promise<void>): Promise<void> {
    await write().catch((error) => this.#logger.wtf('Unexpected error in repayment storage', error));
  }
}
