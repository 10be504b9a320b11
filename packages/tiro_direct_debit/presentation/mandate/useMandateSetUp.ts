import { KubStorageProvider, StorageInstance } from 'kub_storage';
import { useState } from 'react';
import { Submission, useBloc, wait } from 'sarvo_bloc';
import { useEntry, useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { IAppLock } from 'sarvo_shared';
import { once } from 'sarvo_shared/once';
import { Logger } from 'sarvo_shared_core';
import { FailedTries } from '../../application/mandate/FailedTries.ts';
import {
  type BankVisit,
  endOfMandate,
  type MandateOrder,
  setUpMandate,
} from '../../application/mandate/setUpMandate.ts';
import { mandateOperation } from '../../infrastructure/mandate/begunMandates.ts';
import { mandateRepository } from '../../infrastructure/mandate/mandateRepository.ts';
import { visitBank } from './visitBank';

/** Sets up the direct debit of a contract, once. */
export function useMandateSetUp(contractNumber: string) {
  const core = useSarvoCore();
  const { lease } = useEntry();
  const [{ submission, tries }] = useState(() => {
    const { di } = core;
    const logger = di.get(Logger);
    const storage = di.get(KubStorageProvider, StorageInstance.persistant);
    const services = {
      repository: mandateRepository(di),
      async visitBank(visit: BankVisit) {
        const lockAgain = lease(di.get(IAppLock).holdOpen());
        return visitBank(core, visit).finally(lockAgain);
      },
      pause: () => wait(2000),
      logger,
    };
    const send = once(core, mandateOperation(contractNumber), {
      send: (order: MandateOrder) => setUpMandate(services, contractNumber, order),
      ask: () => endOfMandate(services, contractNumber),
    });
    return { submission: new Submission(send), tries: new FailedTries({ storage, logger }) };
  });
  useOwnBloc(() => submission);
  const { isLoading } = useBloc(submission);

  const [failures, setFailures] = useState(0);
  useOnOpened(async () => setFailures(await tries.of(contractNumber)));

  return {
    failures,
    isLoading,
    async setUp(order: MandateOrder) {
      const result = await submission.submit(order);
      if (result?.isErr() && result.error.case === 'refused') setFailures(await tries.add(contractNumber));
      if (result?.isOk()) void tries.forget(contractNumber);
      return result;
    },
  };
}
