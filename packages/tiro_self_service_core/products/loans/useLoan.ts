import { useSarvoCore } from 'sarvo_core';
import { type LoadedContent, useLoaded } from 'sarvo_ui_components';
import type { LoanDetail } from 'tiro_domain';
import { loanRepository } from './LoanRepository.ts';

/** A loan for what is less, or other, than a `ProductPage`. */
export function useLoan(contractNumber: string): LoadedContent<LoanDetail> {
  const { di } = useSarvoCore();
  return useLoaded(() => loanRepository(di).getLoanDetail(contractNumber));
}
