/*
 * Runs the phone code step of a loan form. When a form element arrives, the code screen is opened;
 * its proof is written into the element and the step is submitted, or the step is left backwards
 * if no proof comes. An error on the element replaces the spinner with a message.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { useEffect, useEffectEvent } from 'react';
import { useEntry, useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { askForCode } from 'sarvo_otp';
import { InfoBody, ProgressContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import type { OtpFlow } from '../../domain/elements/OtpFlow.ts';
import { sharedLoanEvents } from '../../infrastructure/sharedLoanEvents.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { leaveStep } from '../leaveStep.ts';
import { useElementErrors } from '../useElementErrors.ts';
import { showOtpConsent } from './showOtpConsent.ts';

/**
 * From the request type of the element to the purpose that askForCode takes. An element without a
 * type counts as loanScoring and so asks for riskBasedPricing.
 */
const purposes = {
  loanSignature: 'contractSignature',
  loanScoring: 'riskBasedPricing',
  lumarWithdrawal: 'lumarWithdrawal',
} as const;

/** The customer types a code on a screen above this one, which only shows that the application goes on. */
export function OtpFlowView(props: ElementProps<OtpFlow>) {
  const { element, dispatch } = props;
  const l10n = useL10n(L10nTiroLoanShared);
  const core = useSarvoCore();
  const { entry } = useEntry();
  const tracking = useTracking(sharedLoanEvents);
  // Only the first error is shown. With none, this is undefined and the body stays a spinner.
  const [refusal] = Object.values(useElementErrors(element));

  const ask = useEffectEvent(async () => {
    const proof = await askForCode(core, purposes[element.otpFlowRequestType ?? 'loanScoring'], {
      initialDialog: showOtpConsent,
      codeMinLength: element.minLength,
      codeMaxLength: element.maxLength,
    });
    // If this screen has left the stack during the wait, the answer is dropped, so a step that is
    // gone is neither filled nor submitted.
    if (!core.navigator.stack.entries.includes(entry)) return;
    if (!proof) {
      leaveStep(props, true);
      return;
    }
    // The token has to be set before leaveStep, whose submission carries only changed values and
    // would otherwise go without it.
    dispatch(FormElementEvent.changeValue(changeOf(element, 'otpFlowValidationToken', proof.signedToken)));
    tracking.track('loanOriginationOtpPhoneVerificationFilledEnter');
    leaveStep(props);
  });
  useOnOpened(() => tracking.trackScreen('loan_origination_otp_phone_verification'));
  useEffect(() => {
    // Each form asks anew: the same step may come again.
    if (element) void ask();
  }, [element]);

  return (
    <SarvoScaffold
      appBar={<SarvoAppBar onGoBack={() => leaveStep(props, true)} />}
      body={
        refusal === undefined ? (
          <ProgressContainer isLoading keepContentVisible={false}>
            {null}
          </ProgressContainer>
        ) : (
          <InfoBody
            image="star1"
            title={refusal}
            primaryButtonText={l10n.tryAgain}
            onPrimaryButtonPressed={() => void ask()}
          />
        )
      }
    />
  );
}
