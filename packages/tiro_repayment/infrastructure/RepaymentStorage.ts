import {
  asBoolean,
  asModel,
  asNumber,
  asText,
  type KubStorageProvider,
  type StorageReader,
} from 'kub_storage';
import type { Logger } from 'sarvo_shared_core';
import type { IRepaymentStorage } from '../domain/IRepaymentStorage.ts';
import {
  fromMethodText,
  type RepaymentPaymentMethod,
  toMethodText,
} from '../domain/methods/RepaymentPaymentMethod.ts';
import type { RepaymentTransactionResult } from '../domain/payment/RepaymentTransactionResult.ts';

const methodKey = 'previousPaymentKey';
const bankKey = 'previousMobileBankingAppKey';
const transactionKey = 'transactionsResultKey';
const introKey = (contractNumber: string) => `ptpIntroKey_${contractNumber}`;

const readTransaction = asModel(
  (map): RepaymentTransactionResult => ({
    transactionId: asText(map.transactionId),
    contractNo: asText(map.contractNo),
    customerName: asText(map.customerName),
    totalAmount: asNumber(map.totalAmount),
    dateProcessed: asText(map.dateProcessed),
    paymentOption: asText(map.paymentOption),
    transactionNo: asText(map.transactionNo),
    isEWallet: asBoolean(map.isEWallet),
  }),
);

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

  getTransactionResult() {
    return this.#read(transactionKey, readTransaction);
  }

  setTransactionResult(result: RepaymentTransactionResult) {
    return this.#write(() => this.#storage.insert(transactionKey, { ...result }));
  }

  async #read<T>(key: string, read: StorageReader<T>): Promise<T | undefined> {
    return (await this.#storage.get(key, read).catch(() => undefined)) ?? undefined;
  }

  async #write(write: () => Promise<void>): Promise<void> {
    await write().catch((error) => this.#logger.wtf('Unexpected error in repayment storage', error));
  }
}
