/*
 * Describes the one loan endpoint: a GET by contract number whose reply joins the loan's terms,
 * its instalments with their items, its fees and its repayment data. The tables are built from the
 * inside out, since a `const` has to exist before the `model` or `listOf` that takes it. The
 * exported types are derived from the tables of the same name, so a field is changed in the table
 * and the type follows.
 */
import {
  type ApiClient,
  dateTime,
  decimal,
  defineApi,
  get,
  integer,
  listOf,
  model,
  oneOf,
  raw,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';
import { ContractStatus, LoanContractType, RepaymentData } from './contracts.ts';

const LoanInterestPeriod = oneOf('month', 'year');

const LoanGiftPaymentBannerStatus = oneOf('waitingForFulfillment', 'conditionsBroken', 'conditionsFulfilled');

const LoanInstallmentType = oneOf('standard', 'extraOrdinary', 'earlyRepaid', 'terminated');

const LoanInstallmentStatus = oneOf('paid', 'unpaid', 'paymentHoliday');

/**
 * An instalment carries this beside the older `status`. The first three words are the same in both
 * sets and the other four exist only here: the fixture in replies.test.ts has `status` "unpaid"
 * with `statusV2` "upcoming".
 */
const LoanInstallmentStatusV2 = oneOf(
  'paid',
  'unpaid',
  'paymentHoliday',
  'overdue',
  'upcoming',
  'waived',
  'freeInstallment',
);

/**
 * Key and string agree in every pair but `ifCode`, whose string is `if`, so the list form of
 * `oneOf` used above could not express this set.
 */
export const LoanInstallmentItemTypeCode = oneOf({
  f: 'f',
  i: 'i',
  p: 'p',
  s: 's',
  o: 'o',
  ft: 'ft',
  it: 'it',
  st: 'st',
  sai: 'sai',
  ifCode: 'if',
  pp: 'pp',
  gp: 'gp',
});
export type LoanInstallmentItemTypeCode = TypeOf<typeof LoanInstallmentItemTypeCode>;

const LoanInstallmentItem = model({
  label: text,
  amount: decimal,
  typeCode: LoanInstallmentItemTypeCode,
  tariffItemTypeCode: text,
});

export const LoanInstallmentDetail = model({
  type: LoanInstallmentType,
  value: decimal,
  status: LoanInstallmentStatus,
  statusV2: LoanInstallmentStatusV2,
  date: dateTime,
  installmentNumber: integer,
  totalNumberOfInstallments: integer,
  paidAmount: decimal,
  repaymentDate: dateTime,
  installmentItems: listOf(LoanInstallmentItem),
});
export type LoanInstallmentDetail = TypeOf<typeof LoanInstallmentDetail>;

const LoanFee = model({
  label: text,
  value: decimal,
});

export const LoanCardOverviewDetailResponse = model({
  loanType: LoanContractType,
  contractStatus: ContractStatus,
  currency: word,
  productName: text,
  productImageUrl: text,
  commodityDescription: text,
  balanceMeterRatio: decimal,
  outstandingRepaymentAmount: decimal,
  totalRepaymentAmount: decimal,
  nextInstallment: decimal,
  nextPaymentDueDate: dateTime,
  recommendedDueDate: dateTime,
  loanAmount: decimal,
  term: integer,
  emiAmount: decimal,
  contractNumber: text,
  startDate: dateTime,
  endDate: dateTime,
  interest: decimal,
  interestPeriod: LoanInterestPeriod,
  processingFee: decimal,
  norvikFee: decimal,
  totalInstallmentsCount: integer,
  fullyPaidInstallmentsCount: integer,
  installments: listOf(LoanInstallmentDetail),
  fees: listOf(LoanFee),
  repaymentData: RepaymentData,
  giftPaymentBanner: LoanGiftPaymentBannerStatus,
});
export type LoanCardOverviewDetailResponse = TypeOf<typeof LoanCardOverviewDetailResponse>;

export const LoansApi = defineApi('LoansApi', 'tiro_api_zud', {
  v2LoansContractNumberCardOverviewDetailGet: get('/v2/loans/{contractNumber}/card-overview/detail', {
    reply: raw(LoanCardOverviewDetailResponse),
  }),
});
export type LoansApi = ApiClient<typeof LoansApi>;
