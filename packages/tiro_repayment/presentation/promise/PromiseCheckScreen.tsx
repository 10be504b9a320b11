/*
 * Loads whether a contract may have a promise to pay and replaces itself with the screen that
 * fits. The loaded value goes two ways: useNextScreen navigates from it, and the component itself
 * shows the refusal, which has no screen of its own. While loading, and until the replacement
 * takes place, an animation is shown. A failed load offers to try again or to close.
 */
import { err, ok } from 'neverthrow';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEntry, useNavigator, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoBody, JugglingVelmora, SarvoAppBar, SarvoScaffold, useLoaded } from 'sarvo_ui_components';
import type { RepaymentPtpContract } from '../../domain/promise/PromiseToPay.ts';
import { promiseStepOf } from '../../domain/promise/promiseRules.ts';
import { type RepaymentPtpEligibilityCheckingRouteArgs, RepaymentScreens } from '../../domain/screens.ts';
import { repaymentRepository } from '../../infrastructure/repaymentRepository.ts';
import { repaymentStorage } from '../../infrastructure/repaymentStorage.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

/** Finds out whether the customer can promise to pay, and gives way to the screen that comes next. */
export function PromiseCheckScreen({ contractNumber }: RepaymentPtpEligibilityCheckingRouteArgs) {
  const l10n = useL10n(L10nTiroRepayment);
  const { close } = useEntry();
  const { di } = useSarvoCore();
  // The first error ends the load and leads to the retry view. Whether the introduction was shown
  // is asked only once the contract is there, as it matters only then.
  const { value, isError, reload } = useLoaded<Checked>(async () => {
    const contract = await repaymentRepository(di).getPtpEligibility(contractNumber);
    if (contract.isErr()) return err(contract.error);
    const isIntroduced = await repaymentStorage(di).getPromiseToPayIntroIsShown(contractNumber);
    return ok({ ptpContract: contract.value, isIntroduced });
  });
  // Called before the branches below, since hooks must run in the same order on each render. Until
  // the load has succeeded, value is undefined and nothing is opened.
  useNextScreen(value);

  // Uses the same promiseStepOf as useNextScreen, so the two agree: either the refusal is shown
  // here or another screen takes over.
  const isRefused = value && promiseStepOf(value.ptpContract) === 'isRefused';
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.repaymentPtpEligibilityCheckingTitle} />}
      body={
        isError ? (
          <InfoBody
            image="star1"
            title={l10n.repaymentPtpPopupRetryTitle}
            primaryButtonText={l10n.repaymentPtpPopupRetryRetryButton}
            onPrimaryButtonPressed={reload}
            primaryButtonKey="__retry__"
            tertiaryButtonText={l10n.repaymentPtpPopupRetryCancelButton}
            onTertiaryButtonPressed={() => close()}
          />
        ) : isRefused ? (
          <InfoBody
            image="star3"
            title={l10n.repaymentPtpEligibilityPopupTitle}
            primaryButtonText={l10n.repaymentPtpEligibilityPopupISeeButton}
            onPrimaryButtonPressed={() => close()}
            primaryButtonKey="__EligibleFailPopupContinueButton__"
          />
        ) : (
          <View style={styles.waiting}>
            <JugglingVelmora />
          </View>
        )
      }
    />
  );
}

/**
 * Both answers travel together, because the choice of the next screen needs them at the same time.
 */
interface Checked {
  readonly ptpContract: RepaymentPtpContract;
  readonly isIntroduced: boolean;
}

/**
 * Navigates in an effect and not while rendering. Passing the entry makes the new screen take this
 * one's place, so turning back does not lead to the check again.
 */
function useNextScreen(checked: Checked | undefined): void {
  const navigator = useNavigator();
  const { entry } = useEntry();
  useEffect(() => {
    if (!checked) return;
    const { ptpContract, isIntroduced } = checked;
    // The next screens know the contract by its entityId, which is handed on as contractNumber.
    const { lastPTP: promise, entityId: contractNumber } = ptpContract;
    switch (promiseStepOf(ptpContract)) {
      case 'canPromise': {
        const { RepaymentPtpOptionsScreen, RepaymentPtpIntroductionScreen } = RepaymentScreens;
        // The introduction comes only if it has not been noted as shown for this contract. After
        // that the customer goes straight to the options.
        const next = isIntroduced ? RepaymentPtpOptionsScreen : RepaymentPtpIntroductionScreen;
        void navigator.pushReplacementTyped(next, { arguments: { ptpContract }, entry });
        break;
      }
      case 'isProcessing':
        // Only the day is passed on, without the time. If the promise has no date yet, promisedDay
        // is undefined.
        void navigator.pushReplacementTyped(RepaymentScreens.RepaymentPtpProcessingScreen, {
          arguments: {
            contractNumber,
            promisedDay: promise.promiseDate?.toPlainDate(),
          },
          entry,
        });
        break;
      case 'hasPromised':
        // Needs nothing but the last promise, which the contract already carries.
        void navigator.pushReplacementTyped(RepaymentScreens.RepaymentPtpSuccessScreen, {
          arguments: { promise },
          entry,
        });
        break;
      // Nothing is opened: the customer stays, and the component shows the refusal with a button
      // to close.
      case 'isRefused':
    }
  }, [checked, navigator, entry]);
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
