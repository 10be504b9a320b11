import type { UserSecondIdType } from 'identityapi/common';
import type { ServiceLocator } from 'sarvo_core';
import { type AnalyticsEvent, EventTrackingService, SarvoTrackingService } from 'sarvo_shared_core';
import { authEvents } from './authEvents.ts';

type Categories = typeof authEvents;
export type AuthTrackingEvent = { [C in keyof Categories]: keyof Categories[C] }[keyof Categories];

const secondIds: Readonly<Record<UserSecondIdType, string>> = {
  none: 'none',
  dateOfBirth: 'DOB',
  email: 'email',
  pan: 'PAN',
  loanAccount: 'loan_contract_number',
  idCard: 'id_card',
  ktp: 'ktp',
  selfie: 'selfie',
};

const events = new Map<AuthTrackingEvent, AnalyticsEvent>(
  Object.entries(authEvents).flatMap(([category, rows]) =>
    Object.entries(rows).map(([name, row]) => {
      const event = name as AuthTrackingEvent;
      const [action, label] = typeof row === 'string' ? ['click', row] : row;
      return [event, { event, category, action, label }] as const;
    }),
  ),
);

/** What customers do on their way into an account and out of it. */
export class TiroAuthTrackingService extends SarvoTrackingService {
  constructor(channels: EventTrackingService) {
    super(channels, {
      Prop_clientid: '',
      Prop_userid: '',
      Prop_journey_type: 'TIRO',
      Prop_property_type: 'app_tiro',
    });
  }

  /** Events of a second identifier are told which one. */
  track(name: AuthTrackingEvent, secondId: UserSecondIdType = 'none'): void {
    const event = events.get(name);
    if (event === undefined) return;
    this.trackAnalyticsEvent({ ...event, label: event.label.replace('{id}', secondIds[secondId]) });
  }

  /** `category` names the screen that the customer was on. */
  trackOnNoAccessToPhoneClick(category: string): void {
    this.trackClickEvent({ category, label: 'no_access_to_phone', event: 'authOnNoAccessToPhoneClick' });
  }
}

export const authTracking = (di: ServiceLocator) => new TiroAuthTrackingService(di.get(EventTrackingService));
