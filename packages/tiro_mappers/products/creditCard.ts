/*
 * Maps the credit card replies: overview, transactions, instalment plans, conversion quotes and
 * transfer-back simulations. For the overview, `withDue` first picks where the due date comes
 * from, and the rules for payment date and eligibility read the `due` part it adds. Plan statuses
 * the app has no word for become undefined instead of failing, in a transaction as well as in the
 * plan's own detail. Missing amounts are treated in differing ways, so look at the rule before
 * relying on one.
 */
import type { CreditCardData as CardReply } from 'selfcareapi/contracts';
import type {
  CreditCardIpOverviewDetailResponse,
  CreditCardOverviewDetailResponse,
  CreditCardTransferBackSimulationResponse,
  CreditCardInstalmentPlanDetails as PlanReply,
  CreditCardIpConversionQuote as QuoteReply,
  CreditCardTransaction as TransactionReply,
} from 'selfcareapi/creditCard';
import {
  type CreditCardData,
  type CreditCardInstallmentPlanOverviewDetail,
  type CreditCardInstalmentPlanDetails,
  type CreditCardIpConversionQuote,
  type CreditCardOverviewDetailData,
  type CreditCardTransaction,
  type CreditCardTransferBackSimulation,
  creditCardInstallmentPlanStatuses,
} from 'tiro_domain';
import { mapper } from '../mapping/mapper.ts';
import { copy, inLocalTime, local, nested, oneOf, or, required, requiredLocal } from '../mapping/rules.ts';
import { toMoneyAmount } from '../mapping/toMoneyAmount.ts';
import { type Due, withDue } from '../mapping/withDue.ts';
import { accountFields } from './accountFields.ts';
import { planFields } from './installmentPlans.ts';

/**
 * Also used by the contracts overview, where the card may be absent. The fields are plain copies,
 * so a partly filled card is accepted.
 */
export const CreditCardDataMapper = mapper<CardReply, CreditCardData>({
  pcid: copy,
  activeBlock: copy,
  cardStatus: copy,
  isVirtual: copy,
  readyForActivation: copy,
  maskedCardNumber: copy,
});

const overview = mapper<CreditCardOverviewDetailResponse & Due, CreditCardOverviewDetailData>(
  {
    availableLimit: required,
    totalLimit: required,
    contractStatus: or('unknown'),
    accountStatus: or('unknown'),
    currency: required,
    startDate: local,
    isBlocked: required,
    isTerminated: required,
    overduePaymentAlert: copy,
    minimumAmountDue: copy,
    totalAmountDue: copy,
    outstandingPeriodAmount: copy,
    outstandingBalance: copy,
    // Not read from the reply's own `recommendedPaymentDate`: with split payments and no
    // `repaymentData` the date is undefined even if the reply has one.
    recommendedPaymentDate: ({ due }) => inLocalTime(due.dueDate),
    creditCardData: (reply, field) => CreditCardDataMapper.toDomain(required(reply, field)),
    repaymentEligible: ({ due }) => due.repaymentEligible,
    firstName: or(''),
    middleName: or(''),
    lastName: or(''),
  },
  accountFields,
);

/**
 * Without a split, `due` holds just the recommended date, so `repaymentEligible` is undefined.
 */
export const CreditCardOverviewDetailDataMapper = {
  toDomain: (reply: CreditCardOverviewDetailResponse, isPaymentSplit: boolean) =>
    overview.toDomain(withDue(reply, isPaymentSplit, { dueDate: reply.recommendedPaymentDate })),
};

/** None for "pendingEarlyRepaid": the app has no word for it, and shows the rest of the plan. */
const planStatus = ({ status }: Pick<PlanReply, 'status'>) =>
  oneOf(creditCardInstallmentPlanStatuses, status);

const instalmentPlan = mapper<PlanReply, CreditCardInstalmentPlanDetails>({
  status: planStatus,
  totalInstallmentsCount: copy,
  paidInstallmentsCount: copy,
});

export const CreditCardTransactionMapper = mapper<TransactionReply, CreditCardTransaction>({
  id: required,
  date: requiredLocal,
  postingDate: local,
  amount: required,
  // An absent amount must stay absent; `toMoneyAmount` alone would make a MoneyAmount of undefined
  // parts.
  transactionAmount: ({ transactionAmount }) => transactionAmount && toMoneyAmount(transactionAmount),
  currency: required,
  title: copy,
  transactionType: required,
  installmentPlanId: copy,
  isEligibleForConversion: copy,
  sourceTransactionType: copy,
  merchant: copy,
  instalmentPlanDetails: nested(instalmentPlan),
});

export const CreditCardInstallmentPlanOverviewDetailMapper = mapper<
  CreditCardIpOverviewDetailResponse,
  CreditCardInstallmentPlanOverviewDetail
>({
  ...planFields,
  convertedAmount: copy,
  conversionDate: requiredLocal,
  finalDate: local,
  status: planStatus,
  transferBackDate: local,
  transferBackEligibility: copy,
});

export const CreditCardTransferBackSimulationMapper = mapper<
  CreditCardTransferBackSimulationResponse,
  CreditCardTransferBackSimulation
>({
  // Unlike in a transaction, an absent amount or fee still gives a MoneyAmount, made with no value
  // and no currency.
  transferBackAmount: ({ transferBackAmount }) => toMoneyAmount(transferBackAmount),
  transferBackFee: ({ transferBackFee }) => toMoneyAmount(transferBackFee),
  transferBackDate: requiredLocal,
});

/**
 * Only `code` and `term` are needed; a quote that lacks its amounts is passed on with them
 * undefined.
 */
export const CreditCardIpConversionQuoteMapper = mapper<QuoteReply, CreditCardIpConversionQuote>({
  code: required,
  convertibleAmount: copy,
  fees: copy,
  monthlyInstallment: copy,
  monthlyInterestRate: copy,
  term: required,
  transactionAmount: copy,
  totalInstallmentAmount: copy,
  oneTimeInstallmentConversionFee: copy,
});
