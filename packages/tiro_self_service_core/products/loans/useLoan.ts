import { useSarvoCore } from 'sarvo_core';
import type { LoadedContent } from 'sarvo_ui_components';
import { useProductContent } from '../../page/useProductContent.ts';
import type { LoanDetail } from './LoanDetail.ts';
import { loanRepository } from './loanRepository.ts';

/** A loan for what is less, or other, than a `ProductPage`. */
export function useLoan(contractNumber: string): LoadedContent<LoanDetail> {
  const { di } = useSarvoCore();
  return useProductContent(() => loanRepository(di).getLoanDetail(contractNumber));
}
