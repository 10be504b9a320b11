import type { UserSecondIdType } from 'identityapi/common';
import type { VindarSecondIdType } from 'identityapi/pairing';
import { type CaseOf, union } from 'sarvo_bloc';
import type { LegalEventAttributeType, LegalEventType } from 'selfcareapi/legalLogs';

/** Texts by the attributes that they fill. */
type Values<A extends LegalEventAttributeType> = { readonly [K in A]?: string | undefined };

/** Steps of the customer that the lender may have to prove. Each is recorded with time, place and device. */
export const LegalLogTrackingEvent = union('LegalLogTrackingEvent', {
  /** A forgotten password or PIN is replaced. */
  trackFullUserLogin: (
    values: Values<'verifiedMobileNumber' | 'secondIdValue'> & {
      readonly secondIdType?: UserSecondIdType | undefined;
    },
  ) => ({ values }),

  /** Older contracts belong to the account now. */
  trackOnDemandCuidPairing: (
    values: Values<'secondIdValue'> & { readonly secondIdType?: VindarSecondIdType | undefined },
  ) => ({ values }),

  trackLumarLoanDrawdown: (
    values: Values<
      | 'loanContractNo'
      | 'availableFlexbleLimit'
      | 'drawdownAmount'
      | 'annualisedRateOfInterest'
      | 'transactionFee'
    >,
  ) => ({ values }),

  trackLumarBankConfirmation: (values: Values<'submissionDate' | 'bankName' | 'accountNumber'>) => ({
    values,
  }),

  /** A bank account is entered by hand. */
  trackBankVerificationBankAccountDetail: (values: Values<'bankAccountDetail' | 'authenticationMode'>) => ({
    values,
  }),

  trackDirectDebit: (
    eventType: Extract<LegalEventType, 'directDebit' | 'directDebitSuccess'>,
    values: Values<(typeof directDebitAttributes)[number]>,
  ) => ({ eventType, values }),
});
export type LegalLogTrackingEvent = CaseOf<typeof LegalLogTrackingEvent>;

/** All of them are sent, in this order, also those that the mandate does without. */
export const directDebitAttributes = [
  'applicationId',
  'loanType',
  'loanContractNo',
  'minimumAmount',
  'maximumAmount',
  'endDate',
  'startDate',
  'frequency',
  'purpose',
  'corporateName',
  'utilityNumber',
  'versionTnCConsent',
  'versionDesclaimerConsent',
  'dateAndTime',
  'authenticationMode',
  'submissionDateAndTime',
] as const satisfies readonly LegalEventAttributeType[];
