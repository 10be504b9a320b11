/*
 * Renders the account verification step: its errors, its sections and, where allowed, a referral
 * code that can be added or removed. Changes to the code go out through `dispatch`, while the
 * journey's `validationErrors` are cleared for this element. Continuing is possible once every
 * section is completed and no error is left; both ways out of the page end in `leaveStep`. The
 * same page serves a repeated upload of documents, with another title and other tracking events.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import { type ElementProps, FormElementView, useElementChanges } from 'dynamic_forms/rendering';
import { View } from 'react-native';
import { useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { Alert, FooterButton, MainHeading, showSarvoToast } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import type { AccountVerification } from '../../domain/elements/AccountVerification.ts';
import { sharedLoanEvents } from '../../infrastructure/sharedLoanEvents.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { useJourney } from '../JourneyFrame.tsx';
import { leaveStep } from '../leaveStep.ts';
import { useElementErrors } from '../useElementErrors.ts';
import { ReferralCodeMenu } from './ReferralCodeMenu.tsx';

interface AccountVerificationProps extends ElementProps<AccountVerification> {
  /** Before the step is submitted. */
  readonly onContinue?: () => void;
}

/** What is still missing, or wanted again, before the contract. */
export function AccountVerificationView({ onContinue, ...props }: AccountVerificationProps) {
  // `onContinue` has been taken out, so `props` is just what `leaveStep` gets.
  const { element, dispatch } = props;
  const { referalCode, reuploadDocuments, sections } = element;
  const l10n = useL10n(L10nTiroLoanShared);
  const journey = useJourney();
  const tracking = useTracking(sharedLoanEvents);
  // `isComplete` is worked out from the sections while rendering, so a change in one of them has
  // to render this page again, or the button would keep its old state.
  useElementChanges(element.items);
  const errors = Object.entries(useElementErrors(element));
  // With three sections and one not completed this is false, and the footer button gets no
  // handler. An empty list counts as completed, since `every` is true for it; then only errors
  // hold the customer back.
  const isComplete = errors.length === 0 && sections.every(({ isCompleted }) => isCompleted);
  // The flag's hook stands on the left of `&&`, so it runs on each render; behind the other
  // condition it could be skipped, which React doesn't allow.
  const hasReferralCode = useFeatureFlag('f_59190_referral_code') && !element.hideReferalCode;
  // An empty `code` means removal; that is what `ReferralCodeMenu` sends for it.
  const changeReferralCode = (code: string) => {
    dispatch(FormElementEvent.changeValue(changeOf(element, 'referalCode', code)));
    // What was wrong with the last one is no longer true.
    journey.validationErrors.removeErrorsFromStream(element.id);
    const { accountVerificationReferralCodeAdded, accountVerificationReferralCodeRemoved } = l10n;
    const message = code ? accountVerificationReferralCodeAdded : accountVerificationReferralCodeRemoved;
    showSarvoToast({ isSuccess: true, message });
  };

  // A repeated upload reports its screen and stops there; the ordinary case reports its screen and
  // then a view event.
  useOnOpened(() => {
    if (reuploadDocuments) {
      tracking.trackScreen('loan_origination_identification_required');
      return;
    }
    tracking.trackScreen('loan_origination_account_verification');
    tracking.track('loanOriginationAccountVerificationView');
  });
  // `onContinue` has to run before `leaveStep`, which submits the step. It isn't awaited, so work
  // it starts asynchronously may still be running by then. The back button calls `leaveStep` with
  // `true` and skips both the event and `onContinue`.
  const goOn = () => {
    tracking.track(
      reuploadDocuments
        ? 'loanOriginationIdentificationRequiredClick'
        : 'loanOriginationAccountVerificationContinueClick',
    );
    onContinue?.();
    leaveStep(props);
  };
  return (
    <SarvoScaffold
      testID="__accountVerificationPage__"
      appBar={
        <SarvoAppBar
          title={reuploadDocuments ? l10n.identificationRequired : l10n.accountVerification}
          onGoBack={() => leaveStep(props, true)}
          actions={
            hasReferralCode
              ? [<ReferralCodeMenu key="referral" code={referalCode} onChanged={changeReferralCode} />]
              : undefined
          }
        />
      }
      body={
        <StickyFooterShadow
          content={
            <View>
              {errors.map(([property, message]) => (
                <Alert key={property} type="error" text={message} hasPadding allCornersRounded />
              ))}
              {hasReferralCode && referalCode && (
                <Alert
                  type="info"
                  text={l10n.accountVerificationReferralCodeAlert(referalCode)}
                  hasPadding
                  allCornersRounded
                  testID="_referralCodeAlert__"
                />
              )}
              <MainHeading title={l10n.accountVerificationSubtitle} centerAlign />
              {sections.map((section, index) => (
                <FormElementView key={section.id ?? index} element={section} />
              ))}
            </View>
          }
          footer={<FooterButton text={l10n.continueWord} onPressed={isComplete ? goOn : undefined} />}
        />
      }
    />
  );
}
