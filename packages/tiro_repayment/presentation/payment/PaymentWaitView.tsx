/*
 * Turns the wait's status into a screen with one or two buttons. While it is `inprogress`, a
 * mascot hops and the sole button leads home; after `timeout`, asking again becomes the main
 * button and home moves to second place.
 */
import { useL10n } from 'sarvo_l10n';
import { HoppingMascot } from 'sarvo_ui';
import { InfoScreen } from 'sarvo_ui_components';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

interface PaymentWaitViewProps {
  readonly status: 'inprogress' | 'timeout';
  readonly onAskAgain: () => void;
  readonly onLeave: () => void;
}

export function PaymentWaitView({ status, onAskAgain, onLeave }: PaymentWaitViewProps) {
  const l10n = useL10n(L10nTiroRepayment);
  const isWaiting = status === 'inprogress';
  const look = isWaiting
    ? { title: l10n.repaymentProcessing, customImage: <HoppingMascot size={136} /> }
    : ({ title: l10n.repaymentTimeout, image: 'star3' } as const);
  const home = { text: l10n.backToHomepage, onPressed: onLeave };
  // `false` while waiting, so that `again || home` falls through to home. After `timeout` it is an
  // object, which wins and also brings out the second button's text.
  const again = !isWaiting && { text: l10n.paymentCheckAgain, onPressed: onAskAgain };
  const primary = again || home;
  return (
    <InfoScreen
      testID="__paymentWaitScreen__"
      appBarTitle={l10n.transactionDetailsSection}
      {...look}
      subtitle={l10n.repaymentYouWillBeNoticedWhen}
      primaryButtonText={primary.text}
      onPrimaryButtonPressed={primary.onPressed}
      secondaryButtonText={again ? home.text : undefined}
      onSecondaryButtonPressed={home.onPressed}
    />
  );
}
