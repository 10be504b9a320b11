import type { ServiceLocator } from 'sarvo_core';
import { isSetUp } from '../../domain/mandate/Mandate.ts';
import { mandateRepository } from './mandateRepository.ts';

/** Whether a contract could be paid by direct debit, and isn't yet. */
export async function offersDirectDebit(di: ServiceLocator, contractNumber: string): Promise<boolean> {
  const mandate = (await mandateRepository(di).getMandate(contractNumber)).unwrapOr(undefined);
  return mandate?.status !== undefined && !isSetUp(mandate);
}
