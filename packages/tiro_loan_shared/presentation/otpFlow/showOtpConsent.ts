import type { OtpScreenContext } from 'sarvo_otp';
import { showNotice } from 'sarvo_ui';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';

/** Typing the code allows the lender to use the customer's data. Whoever does not agree types none. */
export async function showOtpConsent({ navigator, screen }: OtpScreenContext): Promise<void> {
  const { scoringOtpDialogText, iUnderstand } = L10nTiroLoanShared;
  const hasAgreed = await showNotice(navigator, {
    title: scoringOtpDialogText,
    button: iUnderstand,
    dismissible: false,
  });
  if (!hasAgreed) screen.close();
}
