/*
 * Shows one service with its benefits and two choices, to take it or to leave it, and hands the
 * choice to whoever opened the screen. What differs between services comes from `vasKinds`, apart
 * from a few branches for `ha` and `norvik`. A `ha` service lists the benefits it brought along,
 * the others those of `VasInformation`. The choice is local state until `confirm` passes it to
 * `close`; a phase change of the journey closes the screen without one. Events go out on opening,
 * turning back, choosing and confirming, and which ones depends on the kind.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toSnakeCase, useEntry, useOnOpened, useOnTurnedBack, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { EventTrackingService, SarvoTrackingService } from 'sarvo_shared_core';
import {
  FooterButton,
  LabelValue,
  MainHeading,
  SarvoText,
  SectionDivider,
  SectionHeading,
  SelectableContainer,
  spacing,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { usePhaseChange } from 'tiro_loan_shared/forms';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import type { VasDetailArguments } from '../../domain/LoanScreens.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { HealthPackageInformation } from './HealthPackageInformation.tsx';
import { servicePrice } from './servicePrice.ts';
import { VasInformation } from './VasInformation.tsx';
import { VasPicture } from './VasPicture.tsx';
import { vasKinds } from './vasKinds.ts';

/** Explains a service. Closes with whether the customer wants it. */
export function VasDetailScreen({ journey, service }: VasDetailArguments) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { di } = useSarvoCore();
  const { close } = useEntry();
  const tracking = loanTracking(di);
  /** For events that marketing has no name for. */
  const unnamed = new SarvoTrackingService(di.get(EventTrackingService));
  // A draft that starts from the service as it was when the screen opened. Tapping a plan changes
  // neither `service` nor the loan, so turning back loses nothing but the draft.
  const [isWanted, setIsWanted] = useState(service.isSelected);
  // A service without a type is presented as `ppi`, in texts, picture and analytics alike, because
  // `vasKinds` needs a type to look up.
  const { type = 'ppi', vasBenefits } = service;
  // Only `norvik` and `norviklite` have a `category`. For the others the back and select events of
  // `unnamed` are skipped. What stays in `kind` is mostly text keys, to be looked up in `l10n`.
  const { screen, category = '', continueEvent, ...kind } = vasKinds[type];
  /** In analytics, whatever the customer's language. */
  const trackedName = toSnakeCase(kind.name).toLowerCase();
  // Undefined when the service has no amount; the plan then has no subtitle and the footer no
  // price.
  const price = servicePrice(service);
  const isHealthPackage = type === 'ha';

  useOnOpened(() => {
    if (screen) tracking.trackScreen(screen);
    // `norvik` has no `screen`, so its view goes to another tracker, with the category as label:
    // `personal_loan_norvik`. `norviklite` has a category too, but sends no such view.
    if (type === 'norvik') {
      const view = { category: 'screen_view', action: 'view', label: category };
      void di.get(TiroTrackingServiceToken).trackVasEvent(view);
    }
    // Goes out for each kind, in addition to what was sent above: `ci` sends both its
    // `critical_illness` screen and this one.
    unnamed.trackScreenEvent(`loan_origination_${trackedName}`);
  });
  useOnTurnedBack(() => {
    if (category) unnamed.trackClickEvent({ category, label: 'back_button' });
    tracking.track('loanOriginationVasBackClicked', trackedName);
  });
  // Closes with no value, which `VasProductComponent` treats like turning back: the service stays
  // as it was.
  usePhaseChange(journey, () => close());

  // Does not compare with the present draft, so a second tap on the same plan sends its events
  // again.
  const choose = (isNowWanted: boolean) => {
    // `norviklite` sends `add_norvik` as well; it is the category that tells the two apart.
    const label = isNowWanted ? 'add_norvik' : 'no_protection';
    if (category) unnamed.trackAnalyticsEvent({ category, action: 'select', label });
    tracking.track(isNowWanted ? 'loanOriginationVasSelect' : 'loanOriginationVasNotSelect', trackedName);
    setIsWanted(isNowWanted);
  };
  const confirm = () => {
    // `ppi`, `ppicc`, `ci` and `hoco` have an event of their own here, the others send a general
    // click. The event after it goes out in both cases.
    if (continueEvent) tracking.track(continueEvent);
    else unnamed.trackClickEvent({ category, label: 'confirm' });
    tracking.track('loanOriginationVasContinueClick', trackedName);
    // Hands over the choice even if it is the one the screen started with; comparing is left to
    // the opener.
    close(isWanted);
  };
  // The footer names the price only if the kind has a category, the service is chosen at the
  // moment and there is an amount. So it comes and goes as the customer taps between the two
  // plans.
  return (
    <SarvoScaffold
      testID="__vasDetailScreen__"
      appBar={<SarvoAppBar title={l10n[kind.title]} />}
      body={
        <StickyFooterShadow
          content={
            <>
              <MainHeading
                title={l10n[kind.name]}
                subtitle={l10n[kind.detailDescription]}
                image={isHealthPackage ? undefined : <VasPicture motif={kind.picture} size={80} />}
              />
              <SectionDivider />
              {isHealthPackage ? (
                <HealthPackageInformation benefits={vasBenefits} />
              ) : (
                <VasInformation type={type} />
              )}
              <SectionDivider />
              <SectionHeading title={l10n.pickAPlan} />
              <View style={styles.plans}>
                <SelectableContainer
                  testID="__protectionItem__"
                  title={l10n[kind.title]}
                  subtitle={price}
                  leading={<VasPicture motif={kind.picture} />}
                  content={
                    <SarvoText.body2>
                      {l10n[isHealthPackage ? kind.description : kind.subtitle]}
                    </SarvoText.body2>
                  }
                  isSelected={isWanted}
                  onTap={() => choose(true)}
                />
                <SelectableContainer
                  testID="__noProtectionItem__"
                  title={l10n.noProtection}
                  leading={<VasPicture motif="person" />}
                  content={<SarvoText.body2>{l10n.noProtectionDescription.trim()}</SarvoText.body2>}
                  isSelected={!isWanted}
                  onTap={() => choose(false)}
                />
              </View>
            </>
          }
          footer={
            <>
              {category !== '' && isWanted && price !== undefined && (
                <View style={styles.price}>
                  <LabelValue label={l10n.amountAddedToRepayment} value={price} isProminent />
                </View>
              )}
              <FooterButton
                testID="__vasDetailContinueButton__"
                text={l10n.continueWord}
                onPressed={confirm}
              />
            </>
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  plans: { gap: spacing.s, padding: spacing.m, paddingTop: 0 },
  price: { paddingHorizontal: spacing.xs, paddingTop: spacing.s },
});
