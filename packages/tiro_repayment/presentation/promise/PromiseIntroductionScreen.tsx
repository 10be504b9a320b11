/*
 * Shows the introduction to the promise to pay and notes for the contract that it was read,
 * whether the customer continues or turns back. PromiseCheckScreen reads that note and skips this
 * screen the next time.
 */
import { useOnTurnedBack, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { type RepaymentPtpRouteArgs, RepaymentScreens } from '../../domain/screens.ts';
import { repaymentEvents } from '../../infrastructure/repaymentEvents.ts';
import { repaymentStorage } from '../../infrastructure/repaymentStorage.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { PromiseIntroduction } from './PromiseIntroduction.tsx';

/** Comes once for each contract. */
export function PromiseIntroductionScreen({ ptpContract }: RepaymentPtpRouteArgs) {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroRepayment);
  const { track } = useTracking(repaymentEvents);
  const { entityId } = ptpContract;
  // Not awaited, so storing the note does not hold up the navigation. It is kept under the
  // entityId, which must be the number PromiseCheckScreen asks with, or the introduction would
  // come again.
  const noteThatItWasRead = () => void repaymentStorage(di).setPromiseToPayIntroIsShown(entityId);
  useOnTurnedBack(noteThatItWasRead);

  const goOn = () => {
    track('repaymentPromiseToPayIntroductionClickContinue');
    noteThatItWasRead();
    // Pushed and not replaced, so the customer can turn back from the options to the introduction.
    void navigator.pushTyped(RepaymentScreens.RepaymentPtpOptionsScreen, { arguments: { ptpContract } });
  };
  return (
    <InfoScreen
      appBarTitle={l10n.introduction}
      leading="goBack"
      primaryButtonText={l10n.continueWord}
      onPrimaryButtonPressed={goOn}
      primaryButtonKey="__ptpIntroductionContinue__"
    >
      <PromiseIntroduction />
    </InfoScreen>
  );
}
