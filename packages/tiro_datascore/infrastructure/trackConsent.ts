/*
 * Finds the analytics event for a request type and a step of the consent, and tracks it with the
 * product code as journey type. The names in the lookup come from the event table above it.
 */
import type { ServiceLocator } from 'sarvo_core';
import type { DataScoreArguments } from 'tiro_domain';
import { type EventOf, eventTable, trackingOf } from 'tiro_tracking';

const consentEvents = eventTable({
  screen_view: {
    loanOriginationLegalConsentView: ['view', 'loan_origination_legal_consent'],
    loanOriginationLegalConsentFirstLoginView: ['view', 'loan_origination_legal_consent_first_login'],
  },
  loan_origination_legal_consent: {
    loanOriginationLegalConsentClick: 'agree',
  },
  loan_origination_legal_consent_first_login: {
    loanOriginationLegalConsentFirstLoginAcceptClick: 'accept',
    loanOriginationLegalConsentFirstLoginRejectClick: 'reject',
  },
});

type Step = 'view' | 'agree' | 'reject';
/**
 * Partial, as a request type need not know each step: firstBOD has no reject.
 */
type Events = Readonly<Partial<Record<Step, EventOf<typeof consentEvents>>>>;

const events: Readonly<Record<DataScoreArguments['requestType'], Events>> = {
  firstBOD: {
    view: 'loanOriginationLegalConsentView',
    agree: 'loanOriginationLegalConsentClick',
  },
  homepage: {
    view: 'loanOriginationLegalConsentFirstLoginView',
    agree: 'loanOriginationLegalConsentFirstLoginAcceptClick',
    reject: 'loanOriginationLegalConsentFirstLoginRejectClick',
  },
};

/** Tells what the customer does with the consent, and what they apply for meanwhile. */
export function trackConsent(
  di: ServiceLocator,
  { requestType, productCode }: DataScoreArguments,
  step: Step,
): void {
  // For homepage and agree this is loanOriginationLegalConsentFirstLoginAcceptClick. For firstBOD
  // and reject it is undefined, and nothing is tracked.
  const event = events[requestType][step];
  if (event) trackingOf(di, consentEvents, { Prop_journey_type: productCode }).track(event);
}
