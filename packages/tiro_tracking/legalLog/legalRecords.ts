/*
 * Maps a legal event to its type, category and ordered attributes, from the event and the given
 * user alone. Direct debit follows its fixed list; the other cases build an object whose written
 * order becomes the order sent. Credit-line steps pass through `lumarRecord`, which appends
 * contact details and gives undefined for guests, whereupon the bloc saves nothing.
 */
import { type CurrentUser, isGuest, toFullName } from 'sarvo_shared_core';
import type { LegalEventAttributeType } from 'selfcareapi/legalLogs';
import { directDebitAttributes, type LegalLogTrackingEvent } from './LegalLogTrackingEvent.ts';
import type { LegalLogAttribute, LegalLogRequest } from './legalLogRepository.ts';

type LegalRecord = Pick<LegalLogRequest, 'type' | 'category' | 'attributes'>;

/** What is recorded of an event. None of a credit-line step that nobody is signed in for. */
export function legalRecordOf(
  event: LegalLogTrackingEvent,
  user: CurrentUser | undefined,
): LegalRecord | undefined {
  switch (event.case) {
    case 'trackFullUserLogin': {
      const { verifiedMobileNumber, secondIdType, secondIdValue } = event.values;
      // The list name differs between this case and the pairing below, so the same kind of id can
      // be recorded under two texts.
      const secondId = { secondIdType: idTypeText('UserSecondIdType', secondIdType), secondIdValue };
      const attributes = toAttributes({ verifiedMobileNumber, ...secondId });
      return { type: 'signIn', category: 'signInSignUpJourney', attributes };
    }
    case 'trackOnDemandCuidPairing': {
      const { secondIdType, secondIdValue } = event.values;
      const secondId = { secondIdType: idTypeText('VindarSecondIdType', secondIdType), secondIdValue };
      return { type: 'signUp', category: 'signInSignUpJourney', attributes: toAttributes(secondId) };
    }
    case 'trackLumarLoanDrawdown': {
      // Taken apart so that the customer's id and name can stand right after the contract number.
      const { loanContractNo, ...loan } = event.values;
      // An empty full name falls back to the nickname. Without a user this spreads to nothing, and
      // `lumarRecord` then refuses the record.
      const customer = user && { customerId: user.id, customerName: toFullName(user) || user.nickname };
      return lumarRecord('lumarLoanDrawdown', user, {
        loanContractNo,
        ...customer,
        availableFlexbleLimit: loan.availableFlexbleLimit,
        drawdownAmount: loan.drawdownAmount,
        annualisedRateOfInterest: loan.annualisedRateOfInterest,
        transactionFee: loan.transactionFee,
      });
    }
    case 'trackLumarBankConfirmation': {
      const { submissionDate, bankName, accountNumber } = event.values;
      // Fixed texts that go with each bank confirmation, whatever the event holds.
      const consent = { consentDrawDownTnc: 'Y', drawDownConsentVersion: 'v1' };
      const values = { submissionDate, bankName, accountNumber, ...consent };
      return lumarRecord('lumarConfirmationOfbankDetails', user, values);
    }
    case 'trackBankVerificationBankAccountDetail': {
      const { bankAccountDetail, authenticationMode } = event.values;
      const attributes = toAttributes({ bankAccountDetail, authenticationMode });
      return { type: 'bankVerification', category: 'loanOrigination', attributes };
    }
    case 'trackDirectDebit': {
      // Goes by the list and not by the event's own keys, so an attribute left out of the event is
      // still sent, with an undefined value.
      const attributes = directDebitAttributes.map((type) => ({ type, value: event.values[type] }));
      return { type: event.eventType, category: 'directDebit', attributes };
    }
  }
}

type AttributeValues = { readonly [K in LegalEventAttributeType]?: string | undefined };

/**
 * Keys with an undefined value stay in the list: a pairing with only a date of birth still yields
 * `secondIdValue`. Leaving a key out is the only way to drop its attribute.
 */
const toAttributes = (values: AttributeValues): readonly LegalLogAttribute[] =>
  Object.entries(values).map(([type, value]) => ({ type: type as LegalEventAttributeType, value }));

function lumarRecord(
  type: LegalRecord['type'],
  user: CurrentUser | undefined,
  values: AttributeValues,
): LegalRecord | undefined {
  if (!user || isGuest(user)) return undefined;
  const general = { mobileNumber: user.phoneNumber, emailID: user.email, journeyType: 'lumar' };
  // The contact details are spread last, so they end the list and would win over a value of the
  // same name.
  return { type, category: 'loanOrigination', attributes: toAttributes({ ...values, ...general }) };
}

/** The records know two types by short names, and all others by those of their lists. */
function idTypeText(list: string, type: string | undefined): string | undefined {
  // Both lists have their own word for the same id, and the two share one text.
  if (type === 'pan' || type === 'panCard') return 'PAN';
  if (type === 'loanAccount' || type === 'loanAccountNumber') return 'LCN';
  // `dateOfBirth` of `VindarSecondIdType` becomes "VindarSecondIdType.dateOfBirth". A missing type
  // stays undefined instead of becoming a text that ends in "undefined".
  return type && `${list}.${type}`;
}
