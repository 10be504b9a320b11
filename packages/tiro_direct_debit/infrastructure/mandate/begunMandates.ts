import type { ServiceLocator } from 'sarvo_core';
import { BegunStoreToken } from 'sarvo_shared';
import { type AuthMode, authModes } from '../../domain/mandate/authModes.ts';
import { mandateRepository } from './mandateRepository.ts';

const prefix = 'direct debit ';

export const mandateOperation = (contractNumber: string): string => prefix + contractNumber;

/** The latest for which the customer went to their bank, while nobody has told them what came of it. */
const findUntold = (di: ServiceLocator, begins: string) =>
  di
    .get(BegunStoreToken)
    .find(({ operation, end }) => operation.startsWith(begins) && end === undefined);

export async function findBegunContract(di: ServiceLocator): Promise<string | undefined> {
  return (await findUntold(di, prefix))?.operation.slice(prefix.length);
}

export interface MandateNews {
  readonly authMode: AuthMode;
  readonly vendor: string | undefined;
}

/** What the customer has agreed to at their bank while the app was closed. Said once. */
export async function takeNews(di: ServiceLocator, contractNumber: string): Promise<MandateNews | undefined> {
  const begun = await findUntold(di, mandateOperation(contractNumber));
  if (!begun) return undefined;
  const latest = (await mandateRepository(di).getLatest(contractNumber)).unwrapOr(undefined);
  const authMode = authModes.find((it) => it === latest?.authenticationMode);
  if (latest?.status !== 'submitted' || !authMode) return undefined;
  await di.get(BegunStoreToken).end(begun, 'done');
  return { authMode, vendor: latest.vendor };
}
