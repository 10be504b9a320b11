/*
 * Translates the reply of the loans API into the `LoanDetail` that the rest of the loan code works
 * with. `toLoan` settles what is due and passes the instalments through `toInstallment`, which in
 * turn maps the type codes of their parts.
 */
import type {
  LoanInstallmentItemTypeCode as CodeReply,
  LoanInstallmentDetail as InstallmentReply,
  LoanCardOverviewDetailResponse,
} from 'selfcareapi/loans';
import { dueOf } from '../accountReply.ts';
import type { LoanDetail, LoanInstallmentDetail, LoanInstallmentItemTypeCode } from './LoanDetail.ts';

/**
 * Keys are the spellings of the API, values those used here: 'ft' becomes 'fT', 'ifCode' becomes
 * 'iF'.
 */
const typeCodes: Readonly<Record<CodeReply, LoanInstallmentItemTypeCode>> = {
  f: 'f',
  i: 'i',
  p: 'p',
  s: 's',
  o: 'o',
  ft: 'fT',
  it: 'iT',
  st: 'sT',
  sai: 'sAI',
  ifCode: 'iF',
  pp: 'pP',
  gp: 'gP',
};

/**
 * `statusV2` takes precedence over the older `status`, so the override has to follow the spread.
 * Missing items become an empty list.
 */
const toInstallment = ({
  statusV2,
  installmentItems = [],
  ...installment
}: InstallmentReply): LoanInstallmentDetail => ({
  ...installment,
  status: statusV2 ?? installment.status,
  installmentItems: installmentItems.map(({ typeCode, ...item }) => ({
    ...item,
    typeCode: typeCode && typeCodes[typeCode],
  })),
});

export function toLoan(reply: LoanCardOverviewDetailResponse, isPaymentSplit: boolean): LoanDetail {
  // `dueOf` gets the loan's own amount and date along with the flag. Its answer replaces both
  // below and also sets `repaymentEligible`, so these lines must come after `...reply`.
  const own = { dueAmount: reply.nextInstallment, dueDate: reply.recommendedDueDate };
  const due = dueOf(reply, isPaymentSplit, own);
  return {
    ...reply,
    nextInstallment: due.dueAmount,
    recommendedDueDate: due.dueDate,
    installments: reply.installments?.map(toInstallment),
    contractStatus: reply.contractStatus ?? 'unknown',
    repaymentEligible: due.repaymentEligible,
  };
}
