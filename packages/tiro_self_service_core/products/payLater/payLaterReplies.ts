/*
 * Narrows back-end replies to the app's pay-later types by checking their fields.
 */
import { having } from 'sarvo_shared_core';
import type { PayLaterOverviewDetailResponse, PayLaterTransaction } from 'selfcareapi/payLater';
import { wholeAccount } from '../accountReply.ts';
import type { PaylaterDetail, PaylaterTransaction } from './PayLaterAccount.ts';

export const toAccount = (reply: PayLaterOverviewDetailResponse): PaylaterDetail => wholeAccount(reply);

/**
 * The amount, currency and transaction type are checked too, though `PaylaterTransaction` names
 * just the id and the date.
 */
export const toTransaction = (reply: PayLaterTransaction): PaylaterTransaction =>
  having(reply, 'id', 'date', 'amount', 'currency', 'transactionType');
