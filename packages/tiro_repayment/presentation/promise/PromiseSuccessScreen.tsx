/*
 * Confirms an accepted promise and shows its date and amount. It is reached from PromisePlanScreen
 * when the reply is active at once, or from PromiseProcessingScreen, which it replaces, when the
 * outcome comes later. Both hand over the promise as a route argument, so nothing is loaded here.
 */
import { useBackGuard, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, mediumDate } from 'sarvo_shared_core';
import { asImage, ExtendedInfoListItem, ListDivider, MainHeading } from 'sarvo_ui';
import { InfoScreen } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import type { RepaymentPtpSuccessRouteArgs } from '../../domain/screens.ts';
import { repaymentEvents } from '../../infrastructure/repaymentEvents.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { leaveRepayment } from '../leaveRepayment.ts';
import { packageName } from '../pictures.ts';

/** The lender has taken the promise. */
export function PromiseSuccessScreen({ promise }: RepaymentPtpSuccessRouteArgs) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroRepayment);
  const { track } = useTracking(repaymentEvents);
  // Behind this screen lies a plan that has already been sent, so the guard answers false and the
  // way on is the button, through leaveRepayment.
  useBackGuard(() => false);
  // Either may be missing from the promise; its row is then left out, while the heading and the
  // divider stay.
  const { promiseDate, promiseAmount } = promise;
  const leave = () => {
    track('repaymentPromiseToPaySuccessClickDone');
    leaveRepayment(core);
  };
  return (
    <InfoScreen
      appBarTitle={l10n.repaymentPtpSuccessTitle}
      primaryButtonText={l10n.repaymentPtpSuccessDoneButton}
      onPrimaryButtonPressed={leave}
      primaryButtonKey="__ptpSuccessDone__"
    >
      <MainHeading
        title={l10n.repaymentPtpSuccessMainTitle}
        subtitle={l10n.repaymentPtpSuccessMainDes}
        image={asImage('assets/icons/promised.svg', {
          width: 96,
          height: 96,
          imagePackage: packageName,
        })}
      />
      {promiseDate && (
        <ExtendedInfoListItem
          title={l10n.repaymentPtpSuccessDetailDueDate}
          value={mediumDate(promiseDate)}
          boldValue
        />
      )}
      <ListDivider />
      {promiseAmount && (
        <ExtendedInfoListItem
          title={l10n.repaymentPtpSuccessDetailAmount}
          value={CurrencyFormatter.formatCurrency(promiseAmount)}
          boldValue
        />
      )}
    </InfoScreen>
  );
}
