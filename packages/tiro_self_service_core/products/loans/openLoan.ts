/*
 * Builds a `LoanDetailBloc` from the services in the locator and starts it. Each call makes a new
 * bloc, so two screens do not share one.
 */
import { KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { LoansApi } from 'selfcareapi/loans';
import { ContractInfoStorage } from './ContractInfoStorage.ts';
import { LoanDetailBloc, LoanDetailEvent } from './LoanDetailBloc.ts';
import { LoanDetailRepository } from './LoanDetailRepository.ts';

/** A loan for one screen, loading already. */
export function openLoan(locator: ServiceLocator, contractNumber: string): LoanDetailBloc {
  const bloc = new LoanDetailBloc({
    loans: new LoanDetailRepository(locator.get(LoansApi), locator.get(Logger)),
    flags: locator.get(IFeatureFlagRepository),
    seen: new ContractInfoStorage(locator.get(KubStorageProvider)),
    contractNumber,
  });
  // The event is added before the bloc is handed out, so callers need not ask for the first load.
  bloc.add(LoanDetailEvent.loadLoanData());
  return bloc;
}
