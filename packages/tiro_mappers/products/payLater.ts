/*
 * Maps the pay-later overview and its transactions. Both mappers take a second argument: a list of
 * fields that need no entry in the table of rules.
 */
import type { PayLaterOverviewDetailResponse, PayLaterTransaction } from 'selfcareapi/payLater';
import type { PaylaterDetail, PaylaterTransaction } from 'tiro_domain';
import { mapper } from '../mapping/mapper.ts';
import { or, required, requiredLocal } from '../mapping/rules.ts';
import { accountFields } from './accountFields.ts';

export const PayLaterOverviewDetailDataMapper = mapper<PayLaterOverviewDetailResponse, PaylaterDetail>(
  {
    contractStatus: or('unknown'),
    accountStatus: or('unknown'),
    isBlocked: required,
    firstName: or(''),
    middleName: or(''),
    lastName: or(''),
  },
  accountFields,
);

/**
 * These three names are listed because they have no special rule here.
 */
export const PaylaterTransactionMapper = mapper<PayLaterTransaction, PaylaterTransaction>(
  { id: required, date: requiredLocal },
  ['amount', 'currency', 'transactionType'],
);
