import type { ServiceLocator } from 'sarvo_core';
import { GlobalTrackingProperties } from 'sarvo_shared_core';
import { trackingOf } from 'tiro_tracking';
import { type LoanScreen, type LoanTrackingEvent, loanEvents, screenEvents } from './loanEvents.ts';

/** What analytics call a journey from its product. Joint loans are all of one type. */
export const namesOfProduct = (journeyType: string) => ({
  journeyType,
  loanType: journeyType.toLowerCase() === 'jl' ? 'CEL' : undefined,
});

/** Tells analytics what customers do on their way to a loan. `name`: of what they saw or chose, for events that tell it. */
export function loanTracking(di: ServiceLocator) {
  const tracking = trackingOf(di, loanEvents);
  const properties = di.get(GlobalTrackingProperties);
  const normalized = (name = '') => name.toLowerCase().replaceAll(' ', '_');
  const track = (event: LoanTrackingEvent, name?: string) =>
    tracking.track(event, {
      name: normalized(name),
      // Without a name, as of pay-later offers, its "_" stays.
      offer: `${normalized(name)}_${properties.userType ?? 'new_user'}`,
    });
  return {
    track,
    trackScreen(screen: LoanScreen, name?: string): void {
      const event = screenEvents[screen];
      if (event) track(event);
      tracking.trackScreen(['loan_origination', screen, normalized(name)].filter(Boolean).join('_'));
    },
    /** What comes after tells which loan the customer is after. */
    nameJourney(journeyType: string, offerId = properties.offerId): void {
      Object.assign(properties, namesOfProduct(journeyType), { offerId });
    },
  };
}
