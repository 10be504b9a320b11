/*
 * Remembers, per contract and kind of information, that it needn't be shown again.
 */
import type { ContractInfoType } from 'tiro_domain';

export interface IContractInfoStorage {
  canSkipInfo(type: ContractInfoType, contractNumber: string): Promise<boolean>;
  setSkipShowInfo(type: ContractInfoType, contractNumber: string): Promise<void>;
}
