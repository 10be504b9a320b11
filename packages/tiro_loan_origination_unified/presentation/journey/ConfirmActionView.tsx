/*
 * Asks whether to finish the application under way or to switch to another offer, and answers
 * through the form's events. Both buttons dispatch the same continue event; switching sets
 * `terminateWorkflow` to true beforehand, and that change is what tells the two answers apart.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import type { ConfirmAction } from '../../domain/elements/journeyElements.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/**
 * Holds nothing of a particular element, so one instance serves both buttons and every render.
 */
const submission = FormElementEvent.continue({ onlyChangedValues: true, stayLoaded: false });

/** Whoever asks for another loan first says what becomes of the one under way. */
export function ConfirmActionView({ element, dispatch }: ElementProps<ConfirmAction>) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  // With `||` rather than `??`, an empty localized name falls back to the plain product name too.
  const product = element.localizedCurrentProductName?.asLocalizedString() || element.currentProductName;
  const tracking = loanTracking(useSarvoCore().di);
  useOnOpened(() => tracking.trackScreen('confirm_action'));
  const goOn = () => {
    tracking.track('loanOriginationConfirmActionFinishCurrentClick');
    dispatch(submission);
  };
  const abandon = () => {
    tracking.track('loanOriginationConfirmActionSwitchOfferClick');
    // Has to come before the submission, which would otherwise go out without the customer's
    // decision to terminate.
    dispatch(FormElementEvent.changeValue(changeOf(element, 'terminateWorkflow', true)));
    dispatch(submission);
  };
  return (
    <InfoScreen
      testID="__confirmActionScreen__"
      image="star1"
      appBarTitle={l10n.confirmActionScreenName}
      title={l10n.confirmActionTitle}
      subtitle={l10n.confirmActionDescription(product)}
      primaryButtonText={l10n.confirmActionButtonPrimary}
      onPrimaryButtonPressed={goOn}
      secondaryButtonText={l10n.confirmActionButtonSecondary}
      onSecondaryButtonPressed={abandon}
    />
  );
}
