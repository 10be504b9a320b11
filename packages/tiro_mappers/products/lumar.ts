/*
 * Maps the Lumar replies: card overview, transactions, authorizations, monthly bills, drawdowns
 * and the speedometer. Transactions and authorizations end up in the same domain type and are told
 * apart by transactionType alone. Bills nest their installments through a second mapper. Where the
 * reply names a field differently, a function reads it, and demand or required is called by hand
 * with the reply's own name.
 */
import { midnight, toLocal } from 'sarvo_shared_core';
import type {
  LumarAuthorization as AuthorizationReply,
  LumarMonthlyBill as BillReply,
  LumarMonthlyBillInstallment as InstallmentReply,
  LumarCardOverviewDetailResponse,
  LumarDrawdownConfirmationResponse,
  LumarDrawdownDetailResponse,
  LumarMonthlyBillsResponse,
  LumarSpeedometerDataResponse,
  LumarTransaction as TransactionReply,
} from 'selfcareapi/lumar';
import type {
  LumarCardOverviewDetailData,
  LumarDrawdownConfirmation,
  LumarDrawdownDetail,
  LumarMonthlyBill,
  LumarMonthlyBillInstallment,
  LumarMonthlyBillsData,
  LumarSpeedometerDataModel,
  LumarTransaction,
} from 'tiro_domain';
import { demand, mapper } from '../mapping/mapper.ts';
import { copy, each, local, or, required } from '../mapping/rules.ts';

export const LumarCardOverviewDetailDataMapper = mapper<
  LumarCardOverviewDetailResponse,
  LumarCardOverviewDetailData
>({
  availableLimit: copy,
  outstandingAmount: copy,
  totalLimit: copy,
  currency: copy,
  nextDueDate: local,
  lastMonthBillValue: copy,
  lastMonthBillDueDate: local,
  holdBalance: copy,
  ownFunds: copy,
  startDate: local,
  interestRate: copy,
  isBlocked: copy,
  isTerminated: copy,
  // The state counts only together with a due date. If the date is missing, the result is
  // undefined, even when the reply has a state.
  lastMonthBillPaymentState: ({ lastMonthBillDueDate, lastMonthBillPaymentState }) =>
    lastMonthBillDueDate && lastMonthBillPaymentState,
  overduePaymentAlert: or(false),
  contractStatus: or('unknown'),
});

/**
 * Id and date pass through demand under their names in the reply, so the date is checked before
 * toLocal sees it.
 */
export const LumarTransactionMapper = mapper<TransactionReply, LumarTransaction>({
  id: ({ transactionId }) => demand(transactionId, 'transactionId'),
  date: ({ transactionDateTime }) => toLocal(demand(transactionDateTime, 'transactionDateTime')),
  title: ({ transactionTitle }) => transactionTitle,
  amount: required,
  currency: required,
  // A constant: nothing in the reply is read for it.
  transactionType: () => 'transaction',
});

/**
 * Gives the same type as LumarTransactionMapper, so both kinds can stand in one list. The id comes
 * from authorizationId, a different field from a transaction's id.
 */
export const LumarAuthorizationMapper = mapper<AuthorizationReply, LumarTransaction>({
  id: ({ authorizationId }) => demand(authorizationId, 'authorizationId'),
  // It has a day and no time, and counts as the latest of that day.
  date: ({ authorizationDateTime }) =>
    midnight(toLocal(demand(authorizationDateTime, 'authorizationDateTime'))),
  title: ({ authorizationTitle }) => authorizationTitle,
  amount: required,
  currency: required,
  transactionType: () => 'authorization',
});

const billInstallment = mapper<InstallmentReply, LumarMonthlyBillInstallment>({
  amount: copy,
  currency: copy,
  title: ({ installmentTitle }) => installmentTitle,
  type: ({ installmentType }) => installmentType,
});

const monthlyBill = mapper<BillReply, LumarMonthlyBill>({
  amount: copy,
  paidAmount: copy,
  currency: copy,
  state: copy,
  date: local,
  instalments: each(billInstallment),
});

/**
 * Here the payment state is copied as it comes, without the condition on the due date that the
 * card overview has.
 */
export const LumarMonthlyBillsDataMapper = mapper<LumarMonthlyBillsResponse, LumarMonthlyBillsData>({
  lastMonthBillValue: copy,
  lastMonthBillDueDate: local,
  lastMonthBillPaymentState: copy,
  monthlyBills: each(monthlyBill),
});

/**
 * The available limit and the currency are the two required fields; the terms of the fee and the
 * bank account are copied.
 */
export const LumarDrawdownDetailMapper = mapper<LumarDrawdownDetailResponse, LumarDrawdownDetail>({
  availableLimit: required,
  totalLimit: copy,
  annualisedRateOfInterest: copy,
  transactionFee: copy,
  transactionFeeCalculationMethod: copy,
  transactionFeeRoundingType: copy,
  transactionFeeRoundingScale: copy,
  transactionFeeMaxAmount: copy,
  transactionFeeMinAmount: copy,
  transactionFeeMinAmountToZero: copy,
  accountHolder: copy,
  bankName: copy,
  accountNumber: copy,
  currency: required,
});

export const LumarDrawdownConfirmationMapper = mapper<
  LumarDrawdownConfirmationResponse,
  LumarDrawdownConfirmation
>({ drawdownStatus: copy, transactionId: copy });

export const LumarSpeedometerDataModelMapper = mapper<
  LumarSpeedometerDataResponse,
  LumarSpeedometerDataModel
>({
  // A rule is a function of the reply and a field name, so it can be called directly to read
  // contractIdList for a field called contractIds.
  contractIds: (reply) => required(reply, 'contractIdList'),
  outstandingAmount: copy,
  currency: required,
  checkpoints: or([]),
});
