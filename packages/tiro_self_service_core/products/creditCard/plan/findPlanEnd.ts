import type { ServiceLocator } from 'sarvo_core';
import type { Begun } from 'sarvo_shared';
import { creditCardRepository } from '../creditCardRepository.ts';

export const conversionOf = (accountNumber: string, transactionId: string): string =>
  `instalments for ${accountNumber} ${transactionId}`;

export const cancellationOf = (accountNumber: string, installmentPlanId: string): string =>
  `cancellation of ${accountNumber} ${installmentPlanId}`;

/** Whether the lender shows a purchase as paid in instalments, or its plan as given up. Nothing while he does not. */
export async function findPlanEnd(
  di: ServiceLocator,
  { operation }: Pick<Begun, 'operation'>,
): Promise<'done' | undefined> {
  const repository = creditCardRepository(di);
  const [accountNumber = '', id = ''] = operation.split(' ').slice(-2);
  const isDone =
    operation === conversionOf(accountNumber, id)
      ? (await repository.findConverted(accountNumber, { id })) !== undefined
      : await repository.isTransferredBack(accountNumber, id);
  return isDone ? 'done' : undefined;
}
