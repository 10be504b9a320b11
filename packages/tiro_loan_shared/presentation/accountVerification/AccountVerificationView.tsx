import { type ElementProps, FormElementView, useElementChanges } from 'dynamic_forms/rendering';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { Alert, MainHeading, PrimaryButton, VerticalButtonsLayout } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { AccountVerification } from '../../domain/elements/AccountVerification.ts';
import { sharedLoanTracking } from '../../infrastructure/TiroLoanSharedTrackingService.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { leaveStep } from '../leaveStep.ts';
import { useElementErrors } from '../useElementErrors.ts';
import { useReferralCode } from './useReferralCode.ts';

/** What is still missing, or wanted again, before the contract. */
export function AccountVerificationView(props: ElementProps<AccountVerification>) {
  const { element } = props;
  const { reuploadDocuments, sections } = element;
  const l10n = useL10n(L10nTiroLoanShared);
  const tracking = sharedLoanTracking(useSarvoCore().di);
  useElementChanges(element.items);
  const errors = Object.entries(useElementErrors(element));
  const isComplete = errors.length === 0 && sections.every(({ isCompleted }) => isCompleted);
  const { referralCode, menu } = useReferralCode(props);

  const trackView = useEffectEvent(() => {
    if (reuploadDocuments) {
      tracking.trackScreenEvent('loan_origination_identification_required');
      return;
    }
    tracking.trackScreenEvent('loan_origination_account_verification');
    tracking.track('loanOriginationAccountVerificationView');
  });
  useEffect(() => trackView(), []);
  const goOn = () => {
    tracking.track(
      reuploadDocuments
        ? 'loanOriginationIdentificationRequiredClick'
        : 'loanOriginationAccountVerificationContinueClick',
    );
    leaveStep(props);
  };
  return (
    <SarvoScaffold
      testID="__accountVerificationPage__"
      appBar={
        <SarvoAppBar
          title={reuploadDocuments ? l10n.identificationRequired : l10n.accountVerification}
          onGoBack={() => leaveStep(props, true)}
          moreActionsMenuItems={menu}
        />
      }
      body={
        <StickyFooterShadow
          content={
            <View>
              {errors.map(([property, message]) => (
                <Alert key={property} type="error" text={message} hasPadding allCornersRounded />
              ))}
              {referralCode && (
                <Alert
                  type="info"
                  text={l10n.accountVerificationReferralCodeAlert(referralCode)}
                  hasPadding
                  allCornersRounded
                  testID="__referralCodeAlert__"
                />
              )}
              <MainHeading title={l10n.accountVerificationSubtitle} centerAlign />
              {sections.map((section, index) => (
                <FormElementView key={section.id ?? index} element={section} />
              ))}
            </View>
          }
          footer={
            <VerticalButtonsLayout
              primaryButton={
                <PrimaryButton text={l10n.continueWord} onPressed={isComplete ? goOn : undefined} />
              }
            />
          }
        />
      }
    />
  );
}
