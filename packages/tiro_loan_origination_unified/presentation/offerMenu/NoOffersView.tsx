/*
 * Tells the customer that there are no offers and ends the application. The close button and the
 * main button share one handler, so either way the same click is tracked, `terminate` is set and
 * the step is left.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import { leaveStep } from 'tiro_loan_shared/forms';
import type { NoOffers } from '../../domain/offerMenu/OfferMenu.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/** There is nothing for the customer to apply for, and the application ends. */
export function NoOffersView(props: ElementProps<NoOffers>) {
  const { element, dispatch } = props;
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const tracking = loanTracking(useSarvoCore().di);
  // Tracked when the screen opens rather than while drawing, so a new render doesn't count as
  // another view.
  useOnOpened(() => tracking.trackScreen('no_offers'));
  const leave = () => {
    tracking.track('loanOriginationNoOffersGoToHomepageClick');
    // Dispatched before the step is left, so that the form already holds the decision to terminate
    // by then.
    dispatch(FormElementEvent.changeValue(changeOf(element, 'terminate', true)));
    leaveStep(props);
  };
  return (
    <InfoScreen
      appBarTitle={l10n.noOffersAppbarTitle}
      leading="close"
      onClose={leave}
      image="star1"
      title={l10n.noOffersTitle}
      subtitle={l10n.noOffersSubtitle}
      primaryButtonText={l10n.goToHome}
      onPrimaryButtonPressed={leave}
    />
  );
}
