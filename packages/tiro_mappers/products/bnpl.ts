/*
 * Maps the replies on BNPL accounts, transactions and instalment plans. Accounts and transactions
 * are strict: several fields must be present, and some are checked although the value drops them.
 * Plans in a list are lenient, with missing fields left undefined. A plan's detail view needs its
 * purchase, though that purchase may itself have gaps.
 */
import type {
  BNPLCardOverviewDetailResponse,
  BNPLFerInstallmentPlan,
  BNPLInstallmentPlansResponse,
  BNPLIpOverviewDetailResponse,
  BNPLInstallmentPlan as PlanReply,
  BNPLIpOverviewTransactionDetail as PurchaseReply,
  BNPLTransaction as TransactionReply,
} from 'selfcareapi/bnpl';
import {
  type BnplFerInstallmentPlan,
  type BnplInstallmentPlan,
  type BnplInstallmentPlanOverviewDetail,
  type BnplInstallmentPlans,
  type BnplIpOverviewTransactionDetail,
  type BnplOverviewDetailData,
  type BnplTransaction,
  bnplInstallmentPlanStatuses,
} from 'tiro_domain';
import { mapper } from '../mapping/mapper.ts';
import { copy, each, local, oneOf, or, required, requiredLocal } from '../mapping/rules.ts';
import { accountFields } from './accountFields.ts';
import { planFields, requiredInstallments } from './installmentPlans.ts';

/**
 * `accountFields` are checked before the rules run, so a reply without `availableLimit` fails
 * though the value has no such field. Only null and undefined count as missing; a limit of 0 or
 * `isBlocked` false passes.
 */
export const BnplOverviewDetailDataMapper = mapper<BNPLCardOverviewDetailResponse, BnplOverviewDetailData>(
  {
    contractStatus: or('unknown'),
    accountStatus: or('unknown'),
    currency: required,
    startDate: local,
    isBlocked: required,
    isTerminated: required,
    totalAmountDue: copy,
    repaymentData: copy,
    availableShoppingValue: copy,
    firstName: or(''),
    middleName: or(''),
    lastName: or(''),
  },
  accountFields,
);

/**
 * `transactionType` must be in the reply, though the transaction doesn't keep it.
 */
export const BnplTransactionMapper = mapper<TransactionReply, BnplTransaction>(
  {
    id: required,
    date: requiredLocal,
    amount: required,
    currency: required,
    title: copy,
    status: ({ bnplTransactionStatus }) => bnplTransactionStatus,
    installmentPlanId: copy,
    sourceTransactionType: copy,
    merchant: copy,
  },
  ['transactionType'],
);

const installmentPlan = mapper<PlanReply, BnplInstallmentPlan>({
  id: copy,
  name: copy,
  amount: copy,
  signedAt: local,
  cancelledAt: local,
  totalInstallmentsCount: copy,
  paidInstallmentsCount: copy,
  // The status of a listed plan comes from `chip`; one that isn't in the app's list gives
  // undefined, and the plan is still mapped.
  status: ({ chip }) => oneOf(bnplInstallmentPlanStatuses, chip),
});

export const BnplInstallmentPlansMapper = mapper<BNPLInstallmentPlansResponse, BnplInstallmentPlans>({
  activeInstalmentPlans: each(installmentPlan),
  cancelledInstalmentPlans: each(installmentPlan),
  finishedInstalmentPlans: each(installmentPlan),
});

export const BnplFerInstallmentPlanMapper = mapper<BNPLFerInstallmentPlan, BnplFerInstallmentPlan>({
  id: copy,
  name: copy,
  ferEnabled: copy,
  expirationDate: copy,
  repaymentAmount: copy,
});

const purchase = mapper<PurchaseReply, BnplIpOverviewTransactionDetail>({
  amount: copy,
  currency: copy,
  date: local,
  title: copy,
  merchant: copy,
  sourceTransactionType: copy,
});

export const BnplInstallmentPlanOverviewDetailMapper = mapper<
  BNPLIpOverviewDetailResponse,
  BnplInstallmentPlanOverviewDetail
>({
  ...planFields,
  // Throws when the purchase is absent, where `nested` would leave it undefined.
  transaction: (reply, field) => purchase.toDomain(required(reply, field)),
  loanCode: copy,
  installmentsToDisplay: requiredInstallments,
  status: ({ status }) => oneOf(bnplInstallmentPlanStatuses, status),
});
