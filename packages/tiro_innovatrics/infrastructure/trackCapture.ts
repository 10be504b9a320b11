import type { ServiceLocator } from 'sarvo_core';
import {
  type Dimensions,
  EventTrackingService,
  GlobalTrackingProperties,
  type SarvoEvent,
  SarvoTrackingService,
} from 'sarvo_shared_core';

export type CaptureEvent = readonly [
  event: SarvoEvent,
  action: 'view' | 'click',
  category: string,
  label: string,
];

/** An event as it is called in an application for a loan, if there, and in the signature of a contract. */
export type CaptureEvents = readonly [loan: CaptureEvent | undefined, signature: CaptureEvent | undefined];

export function trackCapture(di: ServiceLocator, events: CaptureEvents, userPropertyMap?: Dimensions): void {
  const isSignature = di.get(GlobalTrackingProperties).journeyType === 'EXTERNAL_SIGNATURE';
  const found = events[isSignature ? 1 : 0];
  if (found === undefined) return;
  const [event, action, category, label] = found;
  new SarvoTrackingService(di.get(EventTrackingService)).trackAnalyticsEvent({
    event,
    category,
    action,
    label,
    userPropertyMap,
  });
}
