import { asBoolean, type KubStorageProvider } from 'kub_storage';
import type { ContractInfoType } from 'tiro_domain';
import type { IContractInfoStorage } from './IContractInfoStorage.ts';

const keyOf = (type: ContractInfoType, contractNumber: string) => `contractInfo_${contractNumber}_${type}`;

/** What the customer has read about a contract and needn't be told again. */
export class ContractInfoStorage implements IContractInfoStorage {
  readonly #storage: KubStorageProvider;

  constructor(storage: KubStorageProvider) {
    this.#storage = storage;
  }

  async canSkipInfo(type: ContractInfoType, contractNumber: string): Promise<boolean> {
    // Without an answer the customer is told once more.
    return (await this.#storage.get(keyOf(type, contractNumber), asBoolean).catch(() => false)) ?? false;
  }

  setSkipShowInfo(type: ContractInfoType, contractNumber: string): Promise<void> {
    return this.#storage.insert(keyOf(type, contractNumber), true);
  }
}
