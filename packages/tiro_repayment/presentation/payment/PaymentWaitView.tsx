import { useL10n } from 'sarvo_l10n';
import { HoppingMascot } from 'sarvo_ui';
import { InfoScreen } from 'sarvo_ui_components';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

interface PaymentWaitViewProps {
  readonly status: 'inprogress' | 'timeout';
  /** Left out where there is nothing to ask for. */
  readonly onAskAgain?: () => void;
  readonly onLeave: () => void;
}

export function PaymentWaitView({ status, onAskAgain, onLeave }: PaymentWaitViewProps) {
  const l10n = useL10n(L10nTiroRepayment);
  const look =
    status === 'timeout'
      ? ({ title: l10n.repaymentTimeout, subtitle: l10n.repaymentPleaseTryAgain, image: 'star3' } as const)
      : {
          title: l10n.repaymentProcessing,
          subtitle: l10n.repaymentYouWillBeNoticedWhen,
          customImage: <HoppingMascot size={136} />,
        };
  const home = { text: l10n.backToHomepage, onPressed: onLeave };
  const again = onAskAgain && { text: l10n.transactionFailedTryAgain, onPressed: onAskAgain };
  const primary = again ?? home;
  return (
    <InfoScreen
      testID="__paymentWaitScreen__"
      appBarTitle={l10n.transactionDetailsSection}
      {...look}
      primaryButtonText={primary.text}
      onPrimaryButtonPressed={primary.onPressed}
      secondaryButtonText={again && home.text}
      onSecondaryButtonPressed={home.onPressed}
    />
  );
}
