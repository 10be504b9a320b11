import type { ServiceLocator } from 'sarvo_core';
import { IPushMessages } from './IPushMessages.ts';
import { newsOf } from './newsOf.ts';

/** A payment has arrived, so that debts are others now. */
export const balanceChanges = (di: ServiceLocator) =>
  newsOf(
    di.get(IPushMessages),
    ({ notificationType }) => notificationType === 'contractsAccountBalanceChanged',
  );
