/*
 * Records the screen, shows a notice that is marked as not dismissible, waits for its answer and
 * hands that answer to the caller. The `Core` argument supplies both the tracking and the
 * navigator that shows the notice.
 */
import type { SarvoNavigator, ServiceLocator } from 'sarvo_core';
import { showNotice } from 'sarvo_ui';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

interface Core {
  readonly di: ServiceLocator;
  readonly navigator: SarvoNavigator;
}

/** The offer is no more. Gives whether the customer asks for another. */
export async function tellExpiredOffer({ di, navigator }: Core): Promise<boolean> {
  const tracking = loanTracking(di);
  tracking.trackScreen('offer_expiration');
  const { loanExpired, selectLoan } = L10nTiroLoanOriginationUnified;
  const isConfirmed = await showNotice(navigator, {
    title: loanExpired,
    button: selectLoan,
    dismissible: false,
    testID: '__expiredOfferDialog__',
    buttonTestID: '__expiredOfferButton__',
  });
  // Tracked only after the answer is in, and only for `true`. A `false` reaches the caller without
  // a click event.
  if (isConfirmed) tracking.track('loanOriginationOfferExpirationSelectLoanClick');
  return isConfirmed;
}
