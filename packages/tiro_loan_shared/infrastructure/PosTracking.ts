/*
 * Reports clicks and screen views on the way to a shop. Callers pass a short key, and the table
 * supplies the screen, label and event, so that the names stand in one place. Screens get the same
 * prefix in both kinds of report.
 */
import type { ServiceLocator } from 'sarvo_core';
import { EventTrackingService, type SarvoEvent, SarvoTrackingService } from 'sarvo_shared_core';

/** The screen, what was pressed there, and the event. */
const clicks = {
  pos: ['pos_selection', 'select', 'loanOriginationPosSelectionClick'],
  confirm: ['appointment_confirmation', 'confirm', 'loanOriginationAppointmentConfirmationClick'],
  posOnMap: ['pos_selection_map', 'select', 'loanOriginationAppointmentBookingClick'],
  time: ['appointment_booking', 'confirm', 'loanOriginationAppointmentBookingClick'],
  enableLocation: ['location_permission', 'enable_location', 'loanOriginationLocationPermissionClick'],
  leaveWithoutStore: ['no_stores', 'back_to_homepage', 'loanOriginationNoStoresClick'],
} as const satisfies Record<string, readonly [screen: string, label: string, event: SarvoEvent]>;

/**
 * The screens are taken from the first item of each row, so a screen without a click in the table
 * can't be tracked.
 */
type PosScreen = (typeof clicks)[keyof typeof clicks][0];

/** What customers do on the way to a shop. */
export class PosTracking extends SarvoTrackingService {
  trackClick(click: keyof typeof clicks): void {
    // `posOnMap` and `time` share an event; their category and label tell them apart.
    const [screen, label, event] = clicks[click];
    // For `pos`, the category becomes "loan_origination_pos_selection".
    this.trackClickEvent({ category: `loan_origination_${screen}`, label, event });
  }

  trackScreen(screen: PosScreen): void {
    this.trackScreenEvent(`loan_origination_${screen}`);
  }
}

export const posTracking = (di: ServiceLocator) => new PosTracking(di.get(EventTrackingService));
