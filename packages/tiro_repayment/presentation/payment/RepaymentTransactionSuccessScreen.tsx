/*
 * Shows the receipt after a successful payment. The app bar has no leading button and back is
 * refused, so the way out is the receipt's done button, and with it the clearing of the tracking
 * data. The opening, a copy of the transaction number and the last click are each tracked.
 */
import { useBackGuard, useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { GlobalTrackingProperties, usePhoneNumber } from 'sarvo_shared_core';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import type { RepaymentTransactionSuccessRouteArgs } from '../../domain/screens.ts';
import { repaymentEvents } from '../../infrastructure/repaymentEvents.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { leaveRepayment } from '../leaveRepayment.ts';
import { ReceiptView } from './ReceiptView.tsx';
import { useSurvey } from './useSurvey.ts';

/** The back-end has the money. */
export function RepaymentTransactionSuccessScreen(receipt: RepaymentTransactionSuccessRouteArgs) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroRepayment);
  const { track } = useTracking(repaymentEvents);
  const phoneNumber = usePhoneNumber() ?? '';
  useBackGuard(() => false);
  useSurvey(true);
  // Tracking in the render body instead would count a view for each render.
  useOnOpened(() => track('repaymentOwnTransactionSuccessView'));
  const leave = () => {
    // The journey ends before its last click.
    const told = core.di.get(GlobalTrackingProperties);
    // These values live on an object from `di`, not on this screen; left set, they could mark the
    // events of whatever the customer does next.
    told.transactionNumber = undefined;
    told.abTest = undefined;
    track('repaymentOwnTransactionSuccessClickDone');
    leaveRepayment(core);
  };
  return (
    <SarvoScaffold
      testID="__transactionSuccessBaseScreen__"
      appBar={
        <SarvoAppBar
          title={l10n.transactionDetails}
          leading="none"
          testID="__transactionSuccessBaseAppBar__"
        />
      }
      body={
        <ReceiptView
          {...receipt}
          phoneNumber={phoneNumber}
          onCopied={() => track('repaymentOwnTransactionSuccessClickCopyTransactionNo')}
          onDone={leave}
        />
      }
    />
  );
}
