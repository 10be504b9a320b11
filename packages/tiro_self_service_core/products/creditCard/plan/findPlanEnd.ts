import type { ServiceLocator } from 'sarvo_core';
import type { Begun } from 'sarvo_shared';
import { creditCardRepository } from '../creditCardRepository.ts';

/** `id` is that of a purchase, or of its plan. */
export const planSubject = (accountNumber: string, id: string): string => `${accountNumber} ${id}`;

/** Whether the lender shows a purchase as paid in instalments, or its plan as given up. Nothing while he does not. */
export async function findPlanEnd(
  di: ServiceLocator,
  { kind, subject }: Pick<Begun, 'kind' | 'subject'>,
): Promise<'done' | undefined> {
  const repository = creditCardRepository(di);
  const [accountNumber = '', id = ''] = subject.split(' ');
  const isDone =
    kind === 'instalments for'
      ? (await repository.findConverted(accountNumber, { id })) !== undefined
      : await repository.isTransferredBack(accountNumber, id);
  return isDone ? 'done' : undefined;
}
