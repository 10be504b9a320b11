import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { Failure } from 'sarvo_shared_core';
import type { ContractInfo, ContractInfoFilter } from './Contract.ts';

export interface IContractRepository {
  /** The customer's contracts that match, asked for anew if wanted. */
  getContractInfo(
    filter: ContractInfoFilter,
    refresh?: boolean,
  ): Promise<Result<readonly ContractInfo[], Failure<'unexpected'>>>;
}
export const IContractRepository = token<IContractRepository>('IContractRepository');
