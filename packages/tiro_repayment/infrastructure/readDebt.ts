import { waitAtMost } from 'sarvo_bloc';
import type { ServiceLocator } from 'sarvo_core';
import type { RepaymentContract } from 'tiro_domain';
import { withoutDebt } from '../domain/amounts/debtChange.ts';
import { isSameContract } from '../domain/contracts/contractNumberOf.ts';
import { repaymentRepository } from './repaymentRepository.ts';

/** In milliseconds. Nobody who wants to pay waits longer for it. */
const patience = 4000;

/** The contract with what is owed by now. Gives nothing where the lender doesn't say so in time. */
export async function readDebt(
  di: ServiceLocator,
  contract: RepaymentContract,
): Promise<RepaymentContract | undefined> {
  const contracts = await waitAtMost(patience, repaymentRepository(di).getContracts());
  if (!contracts?.isOk()) return undefined;
  return contracts.value.find((it) => isSameContract(contract, it)) ?? withoutDebt(contract);
}
