import { asBoolean, KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import type { ContractInfoType } from 'tiro_domain';
import type { Product } from '../products/FinancialCardState.ts';

export const introductionOf = (product: Product) => `contractIntroIsDone_${product}`;
export const noteOf = (type: ContractInfoType, contractNumber: string) =>
  `contractInfo_${contractNumber}_${type}`;

/** What the customer has read on this device and needn't be told again. */
export const readNotes = (di: ServiceLocator) => {
  const storage = di.get(KubStorageProvider);
  return {
    // Without an answer the customer is told once more.
    has: async (note: string) => (await storage.get(note, asBoolean).catch(() => false)) ?? false,
    add: (note: string) => storage.insert(note, true),
    remove: (note: string) => storage.delete(note),
  };
};
