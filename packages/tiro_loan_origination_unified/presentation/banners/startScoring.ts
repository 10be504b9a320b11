import type { SarvoCore } from 'sarvo_core';
import { OtpScreenArguments, OtpScreenType } from 'sarvo_otp';
import { type IncomeOfferBannerData, Screens } from 'tiro_domain';
import { showOtpConsent } from 'tiro_loan_shared/forms';

interface Scoring {
  readonly offer: IncomeOfferBannerData;
  readonly phoneNumber: string | undefined;
  readonly income: number;
}

/** Some offers want the customer's consent first, given by a code. */
export async function startScoring(
  { navigator }: SarvoCore,
  { offer, phoneNumber = '', income }: Scoring,
): Promise<void> {
  const { journeyStartPoint, offerId, id, workflowPath } = offer;
  const codeScreen = {
    arguments: OtpScreenArguments(phoneNumber, 'riskBasedPricing', {
      initialDialog: showOtpConsent,
      codeMinLength: 6,
      codeMaxLength: 8,
    }),
  };
  const token =
    journeyStartPoint === 'EXIST_SCORING_OTP' ? await navigator.pushTyped(OtpScreenType, codeScreen) : '';
  if (token === undefined) return;
  await navigator.pushTyped(Screens.GetLoanWizard, {
    arguments: {
      parameters: { income: String(income), journeyStartPoint, offerId, otpSmsToken: token, templateId: id },
      workflowPath: workflowPath || undefined,
      fromPendingAction: false,
    },
  });
}
