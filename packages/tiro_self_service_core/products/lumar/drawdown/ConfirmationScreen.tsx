/*
 * Shows the drawdown once more and sends it when the customer confirms. A tap on the button runs
 * submit from useDrawdown, and its end decides what follows: the summary replaces this screen, a
 * notice leaves the customer here to try again, or a refusal screen takes the place of the form.
 * Problems with the code are kept apart from refusals of the drawdown itself, as they can be
 * mended on the spot.
 */
import { useState } from 'react';
import { useEntry, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  MainHeading,
  PrimaryButton,
  SarvoText,
  SarvoTextSpan,
  showNotice,
  spacing,
  TertiaryButton,
  useColorTheme,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { SelfServiceText } from '../../../cards/CardLook.ts';
import type { LumarWithdrawalConfirmationScreenArguments } from '../../../domain/screens.ts';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { useBackClicks } from '../../../tracking/useBackClicks.ts';
import type { DrawdownFailure } from '../lumarRepository.ts';
import { DrawdownFacts } from './DrawdownFacts.tsx';
import { InsufficientFunds, WithdrawalFailed } from './refusals.tsx';
import { useDrawdown } from './useDrawdown.ts';
import { useDrawdownTracking } from './useDrawdownTracking.ts';

/** The customer can confirm again after these. */
const codeRefusals: Partial<Record<DrawdownFailure['case'], SelfServiceText>> = {
  otpError: 'drawdownCodeRefused',
  otpMaxAttemptsReached: 'drawdownCodesUsedUp',
};

/** The customer confirms by a one-time code that the money is to be sent. */
export function ConfirmationScreen({ contractInfo, data }: LumarWithdrawalConfirmationScreenArguments) {
  const navigator = useNavigator();
  // close is handed to both refusal screens, since trying again or choosing another amount happens
  // on the screen before this one.
  const { entry, close } = useEntry();
  const l10n = useL10n(L10nTiroSelfService);
  const { textInfo } = useColorTheme();
  const { click, view, openDisclaimer, openTerms } = useDrawdownTracking();
  useBackClicks('lumar_loan_drawdown_completion');
  const { submit, isSending } = useDrawdown(data);
  // Stays undefined while the form is shown. Nothing here sets it back, so after a refusal the way
  // on is to close the screen.
  const [refusal, setRefusal] = useState<'failed' | 'insufficientBalance'>();

  // Tracks the tap before sending, so attempts that are refused or broken off are counted too.
  const confirm = async () => {
    click('confirm');
    const end = await submit(data);
    if (end.is === 'refused') refuse(end.failure.case);
    // An end that is neither done nor refused changes nothing, and the customer is still on the
    // form. After a refusal, refuse has already reacted.
    if (end.is !== 'done') return;
    // Replaces this screen instead of stacking on it, so going back from the summary does not lead
    // to a form that could send the same drawdown again. The reply is the transaction id, which
    // DrawdownFacts lists once the data has it.
    void navigator.pushReplacementTyped(SelfServiceScreens.LumarWithdrawalSummaryScreen, {
      entry,
      arguments: { data: { ...data, transactionId: end.reply } },
    });
  };
  // Sorts a failure into one of three reactions. otpError gives a notice and keeps the form,
  // insufficientBalance leads to InsufficientFunds, and a reason known to neither check ends at
  // WithdrawalFailed.
  const refuse = (reason: DrawdownFailure['case']) => {
    const text = codeRefusals[reason];
    if (text) {
      void showNotice(navigator, { text: l10n[text], button: l10n.ok });
      // Leaves before refusal is set; otherwise the form would vanish behind the notice and the
      // customer could not confirm again.
      return;
    }
    const isShort = reason === 'insufficientBalance';
    // Tracked here and not while rendering, so one refusal is reported once however often the
    // screen is drawn.
    view(isShort ? 'drawdown_insufficient_fund' : 'drawdown_failed');
    setRefusal(isShort ? 'insufficientBalance' : 'failed');
  };

  // These returns have to stay below the hooks, which React needs to run in the same order on each
  // render.
  if (refusal === 'failed') return <WithdrawalFailed onTryAgain={close} />;
  if (refusal) return <InsufficientFunds contractInfo={contractInfo} onOtherAmount={close} />;
  return (
    <SarvoScaffold
      testID="__lumarWithdrawalConfirmationScreen__"
      appBar={<SarvoAppBar title={l10n.withdrawal} />}
      body={
        <StickyFooterShadow
          content={
            <>
              <MainHeading
                title={l10n.pleaseConfirmYourDetails}
                subtitle={l10n.pleaseConfirmYourBankDetailsSubtitle}
              />
              <DrawdownFacts data={data} />
            </>
          }
          footer={
            <>
              <SarvoText.body2
                textAlign="center"
                style={{ paddingHorizontal: spacing.m, paddingTop: spacing.m }}
              >
                {l10n.lumarConfirmationTerms1}
                <SarvoTextSpan.body2 color={textInfo} onPress={openTerms}>
                  {l10n.lumarConfirmationTerms2}
                </SarvoTextSpan.body2>
              </SarvoText.body2>
              <VerticalButtonsLayout
                primaryButton={
                  <PrimaryButton
                    text={l10n.confirm}
                    isLoading={isSending}
                    onPressed={confirm}
                    testID="__lumarWithdrawalConfirmationContinue__"
                  />
                }
                tertiaryButton={
                  <TertiaryButton
                    text={l10n.rbiDisclaimer}
                    onPressed={openDisclaimer}
                    testID="__lumarWithdrawalConfirmationRbi__"
                  />
                }
              />
            </>
          }
        />
      }
    />
  );
}
