/*
 * Lists the offers of the step and opens the one tapped on a screen of its own. A tap selects
 * nothing yet: the detail screen receives a callback, and only that writes the offer's id into the
 * form and leaves the step. Someone who returns without continuing can therefore look at another
 * offer.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { StyleSheet, View } from 'react-native';
import { useEntry, useOnOpened, useOnTurnedBack, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { MainHeading, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { LoanOfferModel } from 'tiro_domain';
import { leaveStep } from 'tiro_loan_shared/forms';
import { LoanScreens } from '../../domain/LoanScreens.ts';
import type { OfferMenu } from '../../domain/offerMenu/OfferMenu.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { LoanOfferList } from '../banners/LoanOfferList.tsx';

/** The customer chooses among offers, each presented on a screen of its own. */
export function OfferMenuView(props: ElementProps<OfferMenu>) {
  const { element, dispatch } = props;
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { di, navigator } = useSarvoCore();
  const { entry, close } = useEntry();
  const tracking = loanTracking(di);
  // The list, the tracking and the detail screen all work on these domain models rather than on
  // the form's items.
  const offers = element.offers.map((item) => item.toDomain());
  useOnOpened(() => {
    tracking.trackScreen('offer_menu');
    // One impression for each offer, told apart by product title: three offers give three events.
    for (const { productTitle } of offers)
      tracking.track('loanOriginationOfferMenuViewImpression', productTitle);
  });
  useOnTurnedBack(() => tracking.track('loanOriginationOfferMenuBackClick'));
  const show = (offer: LoanOfferModel) => {
    tracking.track('loanOriginationOfferMenuViewDetailsClick');
    void navigator.pushTyped(LoanScreens.ProductDisplayScreen, {
      arguments: {
        offer,
        // `display` is the detail screen that calls back, while `offer` is the one this `show` was
        // called with.
        onContinue(display) {
          // Closed first, so that the detail screen no longer covers the menu when the step is
          // left.
          display.close();
          // The choice has to be in the form before the step is left.
          dispatch(FormElementEvent.changeValue(changeOf(element, 'selectedOfferId', offer.offerId)));
          leaveStep(props);
        },
      },
    });
  };
  // The close button asks the entry whether it may be left, and does nothing if not.
  return (
    <SarvoScaffold
      testID="__offerMenuScreen__"
      appBar={
        <SarvoAppBar
          title={l10n.offerMenuTitle}
          leading="close"
          onClose={() => entry.mayLeave() && close()}
        />
      }
      body={
        <StickyFooterShadow
          content={
            <View style={styles.offers}>
              <MainHeading title={l10n.offerMenuHeader} subtitle={l10n.offerMenuSubheader} />
              <LoanOfferList offers={offers} horizontal={false} onSelect={show} />
            </View>
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({ offers: { gap: spacing.s, paddingBottom: spacing.m } });
