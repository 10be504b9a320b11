import { token } from 'sarvo_core';
import type { ContractInfo, ContractInfoFilter } from './Contract.ts';

export interface IContractRepository {
  /** The customer's contracts that match, asked for anew if wanted. None when they can't be loaded. */
  getContractInfo(filter: ContractInfoFilter, refresh?: boolean): Promise<readonly ContractInfo[]>;
}
export const IContractRepository = token<IContractRepository>('IContractRepository');
