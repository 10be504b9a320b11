/*
 * Chooses what the customer sees from the state of the application: a failure page, a waiting page
 * or the form of the current step. The choice is made anew from the state on each drawing, and
 * nothing is kept here. Taps go out through the callbacks in the props, so the owner of the state
 * decides what follows.
 */
import type { FormRenderer } from 'dynamic_forms/rendering';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { PageColumn, SarvoText, spacing, TertiaryButton, useColorTheme, useInsets } from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { InfoScreen, SarvoScaffold, useFailureWords, WaitingScreen } from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import { JourneyForm, WaitingPage } from 'tiro_loan_shared/forms';
import type { LoanOriginationUnifiedState } from '../application/LoanOriginationUnifiedState.ts';
import { L10nTiroLoanOriginationUnified } from '../l10n/L10nTiroLoanOriginationUnified.ts';

interface LoanApplicationProps
  extends Pick<ComponentProps<typeof FormRenderer>, 'renderers' | 'dispatch'>,
    FailureProps {}

/**
 * `LoanApplication` passes these on to `Failure` whole, so whatever the failure page needs belongs
 * here and not in `LoanApplicationProps`.
 */
interface FailureProps {
  readonly state: LoanOriginationUnifiedState;
  readonly onRetry: () => void;
  readonly onReport: () => void;
  readonly onClose: () => void;
}

/** The step that the customer is in, or why there is none. */
export function LoanApplication({ renderers, dispatch, ...props }: LoanApplicationProps) {
  const { form, isError, isInitLoading, isDeeplink, isNetworkError, stayLoaded } = props.state;
  // Checked before the form: an error hides a step even if its form is still in the state.
  if (isError) return <Failure {...props} />;
  // No form yet means waiting. A customer who came by a link gets a page that speaks of being
  // redirected.
  if (form === undefined) return isDeeplink ? <Redirection /> : <WaitingPage />;
  // The form stays in place while the next answer loads. `stayLoaded` only keeps the loading from
  // being shown; `isLoading` is still passed on. The bar for a lost connection stands below the
  // form, so the answers remain in view.
  return (
    <View style={styles.page} testID="__loanOriginationUnifiedCoreScreen__">
      <JourneyForm
        form={form}
        renderers={renderers}
        dispatch={dispatch}
        isLoading={isInitLoading}
        showsLoading={!stayLoaded}
        onClose={props.onClose}
      />
      {isNetworkError && <UnsentBar onRetry={props.onRetry} />}
    </View>
  );
}

/** Many steps go on by themselves. Without a connection, the customer could do nothing there. */
function UnsentBar({ onRetry }: Pick<FailureProps, 'onRetry'>) {
  const { seemsOffline, tryAgain } = useL10n(L10nSarvoUi);
  // The bar is the lowest thing on the page, so it pads itself by the bottom inset to keep its
  // button clear of the screen's edge.
  const { bottom } = useInsets();
  const { grey5 } = useColorTheme();
  return (
    <View role="status" style={[styles.bar, { paddingBottom: bottom, borderColor: grey5 }]}>
      <PageColumn style={styles.row}>
        <SarvoText.body2 style={styles.text}>{seemsOffline}</SarvoText.body2>
        <TertiaryButton text={tryAgain} onPressed={onRetry} testID="__unsentRetryButton__" />
      </PageColumn>
    </View>
  );
}

function Redirection() {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  return <SarvoScaffold body={<WaitingScreen title={l10n.waitingRedirect} />} />;
}

function Failure({ state, onRetry, onReport, onClose }: FailureProps) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const shared = useL10n(L10nSarvoUiComponents);
  const words = useFailureWords();
  const { secondsToRetry, canReportError } = state;
  // Shared by both pages below. Without `canReportError` the button has no text, though its
  // handler is still passed.
  const report = {
    secondaryButtonText: canReportError ? shared.reportProblem : undefined,
    onSecondaryButtonPressed: onReport,
  };
  // While seconds remain, the main button names the wait and gets no handler, so the customer can
  // close or perhaps report, but not retry. At 0 this branch is skipped and the page below offers
  // the retry.
  if (secondsToRetry > 0) {
    return (
      <InfoScreen
        appBarTitle={l10n.confirmActionTitle}
        leading="close"
        onClose={onClose}
        image="star1"
        title={l10n.toastHoldOn}
        primaryButtonText={l10n.tryAgainAfter(secondsToRetry)}
        {...report}
      />
    );
  }
  return (
    <InfoScreen
      appBarTitle={shared.error}
      leading="close"
      onClose={onClose}
      image="star1"
      {...words}
      primaryButtonText={l10n.tryAgain}
      onPrimaryButtonPressed={onRetry}
      {...report}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { borderTopWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, paddingHorizontal: spacing.m },
  text: { flex: 1 },
});
