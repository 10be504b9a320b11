/*
 * Maps the Vastro overview and its transactions to domain types. The overview joins its own table
 * of rules with the shared accountFields; the transactions spell out each field.
 */
import type { VastroTransaction as TransactionReply, VastroOverviewDetailResponse } from 'selfcareapi/vastro';
import type { VastroOverviewDetailData, VastroTransaction } from 'tiro_domain';
import { mapper } from '../mapping/mapper.ts';
import { copy, local, or, required, requiredLocal } from '../mapping/rules.ts';
import { accountFields } from './accountFields.ts';

export const VastroOverviewDetailDataMapper = mapper<VastroOverviewDetailResponse, VastroOverviewDetailData>(
  {
    availableLimit: required,
    outstandingAmount: required,
    totalLimit: required,
    contractStatus: or('unknown'),
    accountStatus: or('unknown'),
    currency: required,
    startDate: local,
    isBlocked: required,
    // Lifts the flag out of the nested repaymentData. If that object or its flag is missing, the
    // account counts as not overdue. The whole object is also copied below, so both come from the
    // same source.
    isOverdue: ({ repaymentData }) => repaymentData?.isOverdue ?? false,
    totalAmountDue: copy,
    repaymentData: copy,
    minimumAmountDue: copy,
    blockReasons: copy,
    firstName: or(''),
    middleName: or(''),
    lastName: or(''),
  },
  accountFields,
);

export const VastroTransactionMapper = mapper<TransactionReply, VastroTransaction>({
  id: required,
  date: requiredLocal,
  postingDate: local,
  amount: required,
  currency: required,
  title: copy,
  transactionType: required,
  sourceTransactionType: copy,
  merchant: copy,
});
