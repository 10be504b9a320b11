/*
 * Opens the loan wizard with the income a customer stated, after a code check if the start point
 * demands one.
 */
import type { SarvoCore } from 'sarvo_core';
import { askForCode } from 'sarvo_otp';
import { type IncomeOfferBannerData, Screens } from 'tiro_domain';
import { showOtpConsent } from 'tiro_loan_shared/forms';

/** Some offers want the customer's consent first, given by a code. */
export async function startScoring(
  core: SarvoCore,
  { journeyStartPoint, offerId, id, workflowPath }: IncomeOfferBannerData,
  income: number,
): Promise<void> {
  let otpSmsToken = '';
  if (journeyStartPoint === 'EXIST_SCORING_OTP') {
    const proof = await askForCode(core, 'riskBasedPricing', {
      initialDialog: showOtpConsent,
      codeMinLength: 6,
      codeMaxLength: 8,
    });
    // Without a proof the wizard does not open, and the promise still resolves normally.
    if (!proof) return;
    otpSmsToken = proof.signedToken;
  }
  // Income goes as text, and templateId takes the offer's id, not its offerId.
  await core.navigator.pushTyped(Screens.GetLoanWizard, {
    arguments: {
      parameters: { income: String(income), journeyStartPoint, offerId, otpSmsToken, templateId: id },
      workflowPath: workflowPath || undefined,
      fromPendingAction: false,
    },
  });
}
