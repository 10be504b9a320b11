import type { ServiceLocator } from 'sarvo_core';
import type { AnalyticsEvent } from 'sarvo_shared_core';
import type { DataScoreArguments } from 'tiro_domain';
import { TiroTrackingServiceToken } from 'tiro_tracking';

type Events = Readonly<Record<'view' | 'agree' | 'reject', AnalyticsEvent>>;

const screen = (label: string) => ({ action: 'view', category: 'screen_view', label });
const click = (category: string, label: string) => ({ action: 'click', category, label });
const inJourney = 'loan_origination_legal_consent';
const firstLogin = 'loan_origination_legal_consent_first_login';

const events: Readonly<Record<DataScoreArguments['requestType'], Partial<Events>>> = {
  firstBOD: {
    view: { ...screen(inJourney), event: 'loanOriginationLegalConsentView' },
    agree: { ...click(inJourney, 'agree'), event: 'loanOriginationLegalConsentClick' },
  },
  homepage: {
    view: { ...screen(firstLogin), event: 'loanOriginationLegalConsentFirstLoginView' },
    agree: { ...click(firstLogin, 'accept'), event: 'loanOriginationLegalConsentFirstLoginAcceptClick' },
    reject: { ...click(firstLogin, 'reject'), event: 'loanOriginationLegalConsentFirstLoginRejectClick' },
  },
};

/** Tells what the customer does with the consent, and what they apply for meanwhile. */
export function trackConsent(
  di: ServiceLocator,
  { requestType, productCode }: DataScoreArguments,
  what: keyof Events,
): void {
  const event = events[requestType][what];
  if (event) void di.get(TiroTrackingServiceToken).trackWithUser(event, { Prop_journey_type: productCode });
}
