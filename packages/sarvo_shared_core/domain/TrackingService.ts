import { token } from 'sarvo_core';

export interface AnalyticsEvent {
  readonly action: string;
  readonly category: string;
  readonly label: string;
  /** The event's own name, by which its channels are switched on or off. */
  readonly event?: string;
  readonly userPropertyMap?: Readonly<Record<string, string>>;
}

/** Sends analytics events. Nobody waits for it, and it never fails. */
export interface SarvoTrackingService {
  trackAnalyticsEvent(event: AnalyticsEvent): void;
  trackClickEvent(event: Omit<AnalyticsEvent, 'action'>): void;
}
export const SarvoTrackingService = token<SarvoTrackingService>('SarvoTrackingService');
