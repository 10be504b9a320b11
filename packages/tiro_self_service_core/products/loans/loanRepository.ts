/*
 * Fetches the detail of one loan, converts it with `toLoan` and sorts its instalments newest
 * first. Errors do not reach the caller as exceptions but as a `Result` with the failure
 * 'unexpected'.
 */
import type { Result } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { epochMilliseconds, Failure, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { LoansApi } from 'selfcareapi/loans';
import { contentOf, orElse } from '../replyContent.ts';
import type { LoanDetail, LoanInstallmentDetail } from './LoanDetail.ts';
import { toLoan } from './loanReplies.ts';

export function loanRepository(di: ServiceLocator) {
  const api = di.get(LoansApi);
  const flags = di.get(IFeatureFlagRepository);
  const logger = di.get(Logger);
  return {
    /** A loan with all instalments, the last one first. */
    async getLoanDetail(contractNumber: string): Promise<Result<LoanDetail, Failure<'unexpected'>>> {
      const isSplit = flags.isEnabledCached('us_53065_payment_split');
      const unexpected = Failure('unexpected');
      const detail = await attempt(
        async () => {
          const content = contentOf(await api.v2LoansContractNumberCardOverviewDetailGet({ contractNumber }));
          // An empty reply gets through `attempt` as undefined; `orElse` below turns it into the
          // same failure as an error.
          return content && toLoan(content, isSplit);
        },
        { unexpected, logger, message: 'Unexpected error in loan detail repository' },
      );
      return detail.andThen(orElse(unexpected)).map(withNewestFirst);
    },
  };
}

/**
 * Screens and `nextInstallmentOf` count on this order. `toSorted` leaves the list it was given
 * untouched.
 */
function withNewestFirst(loan: LoanDetail): LoanDetail {
  // Undated instalments count as infinitely old and so end up last. Two of them compare as NaN,
  // which sorting treats as equal, so they keep their order.
  const time = ({ date }: LoanInstallmentDetail) =>
    date ? epochMilliseconds(date) : Number.NEGATIVE_INFINITY;
  return { ...loan, installments: loan.installments?.toSorted((a, b) => time(b) - time(a)) };
}
