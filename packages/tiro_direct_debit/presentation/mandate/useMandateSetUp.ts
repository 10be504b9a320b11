/*
 * Carries an order for a direct debit from the screen to the bank and keeps count of the refusals.
 * The order goes through useOrder into setUpMandate, which is handed the visit to the bank and the
 * other services it works with. Its end comes back to onEnd, which changes the stored count, and
 * the screen reads that count as failures.
 */
import { KubStorageProvider, StorageInstance } from 'kub_storage';
import { useState } from 'react';
import { wait } from 'sarvo_bloc';
import { useEntry, useOnOpened, useSarvoCore } from 'sarvo_core';
import { IAppLock } from 'sarvo_shared';
import { useOrder } from 'sarvo_shared/once';
import { Logger } from 'sarvo_shared_core';
import { FailedTries } from '../../application/mandate/FailedTries.ts';
import { type BankVisit, type MandateOrder, setUpMandate } from '../../application/mandate/setUpMandate.ts';
import type { Mandate } from '../../domain/mandate/Mandate.ts';
import { mandateRepository } from '../../infrastructure/mandate/mandateRepository.ts';
import { recordMandate } from '../../infrastructure/mandate/recordMandate.ts';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';
import { visitBank } from './visitBank';

/** Sets up the direct debit of a contract, once. */
export function useMandateSetUp(mandate: Mandate) {
  const { contractNumber } = mandate;
  const core = useSarvoCore();
  const { lease } = useEntry();
  const { di } = core;
  const logger = di.get(Logger);
  // Made in the initializer of the state, so every render works with the same FailedTries.
  const [tries] = useState(() => {
    const storage = di.get(KubStorageProvider, StorageInstance.persistant);
    return new FailedTries({ storage, logger });
  });
  const [failures, setFailures] = useState(0);
  const services = {
    repository: mandateRepository(di),
    visitBank(visit: BankVisit) {
      // The lock is held open while the bank is in front, and finally ends that whether the visit
      // is answered or throws.
      const lockAgain = lease(di.get(IAppLock).holdOpen());
      return visitBank(core, visit).finally(lockAgain);
    },
    pause: () => wait(2000),
    logger,
  };
  const { submit, isSending } = useOrder({
    kind: 'direct debit',
    subject: contractNumber,
    name: (_order: MandateOrder) => `${L10nTiroDirectDebit.directDebitMandateForm}: ${contractNumber}`,
    isElsewhere: true,
    async send(order, _proof, mayOpen) {
      const end = await setUpMandate({ ...services, mayOpen }, contractNumber, order);
      // Recorded only when the set-up succeeded, and not awaited, so the end reaches useOrder
      // without delay.
      if (end.isOk()) void recordMandate(di, 'directDebitSuccess', mandate, { authMode: order.authMode });
      return end;
    },
    onEnd(end) {
      // A refusal counts only when its failure is itself of the case 'refused'; other failures
      // leave the count alone.
      if (end.is === 'refused' && end.failure.case === 'refused')
        void tries.add(contractNumber).then(setFailures);
      if (end.is === 'done') void tries.forget(contractNumber);
    },
  });
  // Until the stored count has been read, failures is 0.
  useOnOpened(async () => setFailures(await tries.of(contractNumber)));
  return { failures, isLoading: isSending, setUp: submit };
}
