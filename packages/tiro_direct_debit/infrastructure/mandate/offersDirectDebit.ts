import type { ServiceLocator } from 'sarvo_core';
import { isSetUp } from '../../domain/mandate/Mandate.ts';
import { mandateRepository } from './mandateRepository.ts';

/** Whether a contract could be paid by direct debit, and isn't yet. Nothing where the back-end does not answer. */
export async function offersDirectDebit(
  di: ServiceLocator,
  contractNumber: string,
): Promise<boolean | undefined> {
  const found = await mandateRepository(di).getMandate(contractNumber);
  return found.match(
    (mandate) => mandate?.status !== undefined && !isSetUp(mandate),
    () => undefined,
  );
}
