import { asBoolean, asText, KubStorageProvider, type StorageReader } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import {
  fromMethodText,
  type RepaymentPaymentMethod,
  toMethodText,
} from '../domain/methods/RepaymentPaymentMethod.ts';
import { unexpectedError } from './repaymentCalls.ts';

const methodKey = 'previousPaymentKey';
const bankKey = 'previousMobileBankingAppKey';
const introKey = (contractNumber: string) => `ptpIntroKey_${contractNumber}`;

/** What repayment remembers on the device until the customer signs out. Nothing of it ever fails. */
export function repaymentStorage(di: ServiceLocator) {
  const storage = di.get(KubStorageProvider);
  const read = async <T>(key: string, reader: StorageReader<T>): Promise<T | undefined> =>
    (await storage.get(key, reader).catch(() => undefined)) ?? undefined;
  const write = (written: Promise<void>): Promise<void> =>
    written.catch((error) => di.get(Logger).wtf(unexpectedError, error));
  return {
    async getPreviousPaymentMethod() {
      const text = await read(methodKey, asText);
      return text === undefined ? undefined : fromMethodText(text);
    },
    setPreviousPaymentMethod: (method: RepaymentPaymentMethod) =>
      write(storage.insert(methodKey, toMethodText(method))),

    /** The `shortName` of a bank. */
    getPreviousMobileBankingAppShortName: () => read(bankKey, asText),
    /** None forgets it. */
    setPreviousMobileBankingAppShortName: (shortName: string | undefined) =>
      write(shortName === undefined ? storage.delete(bankKey) : storage.insert(bankKey, shortName)),

    /** Whether the customer has read, for this contract, what a promise to pay is. */
    getPromiseToPayIntroIsShown: async (contractNumber: string) =>
      (await read(introKey(contractNumber), asBoolean)) ?? false,
    setPromiseToPayIntroIsShown: (contractNumber: string) =>
      write(storage.insert(introKey(contractNumber), true)),
  };
}

export type RepaymentStorage = ReturnType<typeof repaymentStorage>;
