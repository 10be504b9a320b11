import { token } from 'sarvo_core';
import type { Dimensions } from './EventTrackingService.ts';

/** What is sent along with every analytics event, whichever package sends it. Packages write their own part. */
export interface GlobalTrackingProperties {
  /** Given at the splash screen. */
  sessionId?: string | undefined;
  appVersion?: string | undefined;

  userId?: string | undefined;
  userType?: 'existing_user' | 'new_user' | undefined;
  /** An employee of the lender. */
  isInsider?: boolean | undefined;
  /** The customer's number with the lender. */
  cuid?: string | undefined;
  phoneNumber?: string | undefined;
  /** The campaign that led here, by its keys in the link. */
  utmProperties?: Dimensions | undefined;

  currentScreen?: string | undefined;
  previousScreen?: string | undefined;

  journeyType?: string | undefined;
  loanType?: string | undefined;
  offerId?: string | undefined;
  contractNumber?: string | undefined;
  transactionNumber?: string | undefined;
  abTest?: string | undefined;
}
export const GlobalTrackingProperties = token<GlobalTrackingProperties>('GlobalTrackingProperties');
