import { err, ok, type Result } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, byStatus } from 'sarvo_http';
import { epochMilliseconds, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { LoansApi } from 'selfcareapi/loans';
import { ResponseFailure } from 'tiro_domain';
import type { LoanDetail, LoanInstallmentDetail } from './LoanDetail.ts';
import { toLoan } from './loanReplies.ts';

export function loanRepository(di: ServiceLocator) {
  const api = di.get(LoansApi);
  const flags = di.get(IFeatureFlagRepository);
  const logger = di.get(Logger);
  return {
    /** A loan with all instalments, the last one first. */
    async getLoanDetail(contractNumber: string): Promise<Result<LoanDetail, ResponseFailure>> {
      const isSplit = flags.isEnabledCached('us_53065_payment_split');
      const unexpected = ResponseFailure.unexpected();
      const detail = await attempt<LoanDetail | undefined, ResponseFailure>(
        async () => {
          const reply = await api.v2LoansContractNumberCardOverviewDetailGet({ contractNumber });
          return reply.status === 204 ? undefined : toLoan(reply.read(), isSplit);
        },
        {
          onHttpError: byStatus({ 403: ResponseFailure.notRegistered() }, unexpected),
          unexpected,
          logger,
          message: 'Unexpected error in loan detail repository',
        },
      );
      return detail.andThen((loan) => (loan ? ok(withNewestFirst(loan)) : err(ResponseFailure.noContent())));
    },
  };
}

function withNewestFirst(loan: LoanDetail): LoanDetail {
  const time = ({ date }: LoanInstallmentDetail) =>
    date ? epochMilliseconds(date) : Number.NEGATIVE_INFINITY;
  return { ...loan, installments: loan.installments?.toSorted((a, b) => time(b) - time(a)) };
}
