import type { ServiceLocator } from 'sarvo_core';
import { BegunStoreToken } from 'sarvo_shared';

const prefix = 'direct debit ';

export const mandateOperation = (contractNumber: string): string => prefix + contractNumber;

/** For which contract the customer went to their bank, while nobody has told them what came of it. */
export async function findBegunMandate(di: ServiceLocator): Promise<string | undefined> {
  const begun = await di
    .get(BegunStoreToken)
    .find(({ operation, doneAt }) => operation.startsWith(prefix) && doneAt === undefined);
  return begun?.operation.slice(prefix.length);
}
