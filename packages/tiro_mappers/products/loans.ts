/*
 * Maps a loan overview with its installments and their items, one mapper nested in the next. The
 * way in is ApiLoanDetailMapper, which first joins the reply with a due object, since detail takes
 * the next amount, the recommended date and the repayment eligibility from there.
 */
import type {
  LoanInstallmentItemTypeCode as CodeReply,
  LoanInstallmentDetail as InstallmentReply,
  LoanInstallmentItem as ItemReply,
  LoanCardOverviewDetailResponse,
} from 'selfcareapi/loans';
import type {
  LoanDetail,
  LoanInstallmentDetail,
  LoanInstallmentItem,
  LoanInstallmentItemTypeCode,
} from 'tiro_domain';
import { mapper } from '../mapping/mapper.ts';
import { copy, each, inLocalTime, local, or } from '../mapping/rules.ts';
import { type Due, withDue } from '../mapping/withDue.ts';

/**
 * Most codes differ in capitals alone, but ifCode becomes iF. The Record type makes the compiler
 * ask for an entry when the API type gains a code.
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

const installmentItem = mapper<ItemReply, LoanInstallmentItem>({
  label: copy,
  amount: copy,
  // An absent code stays absent instead of being looked up.
  typeCode: ({ typeCode }) => typeCode && typeCodes[typeCode],
});

const installment = mapper<InstallmentReply, LoanInstallmentDetail>({
  type: copy,
  value: copy,
  // The newer field wins; the old status counts when statusV2 is null or undefined.
  status: ({ statusV2, status }) => statusV2 ?? status,
  date: local,
  installmentNumber: copy,
  paidAmount: copy,
  repaymentDate: local,
  installmentItems: ({ installmentItems = [] }) => installmentItems.map(installmentItem.toDomain),
});

const detail = mapper<LoanCardOverviewDetailResponse & Due, LoanDetail>({
  loanType: copy,
  commodityDescription: copy,
  productName: copy,
  productImageUrl: copy,
  balanceMeterRatio: copy,
  outstandingRepaymentAmount: copy,
  totalRepaymentAmount: copy,
  nextInstallment: ({ due }) => due.dueAmount,
  nextPaymentDueDate: local,
  recommendedDueDate: ({ due }) => inLocalTime(due.dueDate),
  loanAmount: copy,
  term: copy,
  emiAmount: copy,
  contractNumber: copy,
  startDate: copy,
  endDate: copy,
  interest: copy,
  interestPeriod: copy,
  processingFee: copy,
  norvikFee: copy,
  currency: copy,
  totalInstallmentsCount: copy,
  fullyPaidInstallmentsCount: copy,
  installments: each(installment),
  // Keeps the value of each fee and drops its other fields. Missing fees stay undefined, unlike
  // installmentItems, which become an empty list.
  fees: ({ fees }) => fees?.map(({ value }) => ({ value })),
  contractStatus: or('unknown'),
  repaymentEligible: ({ due }) => due.repaymentEligible,
  repaymentData: copy,
  giftPaymentBanner: copy,
});

export const ApiLoanDetailMapper = {
  toDomain: (reply: LoanCardOverviewDetailResponse, isPaymentSplit: boolean) => {
    // The reply's own amount and date, under the names that detail reads from due.
    const own = { dueAmount: reply.nextInstallment, dueDate: reply.recommendedDueDate };
    return detail.toDomain(withDue(reply, isPaymentSplit, own));
  },
};
