/*
 * Offers the two ways on from a contract that is due: a plan for a promise, or paying at once. The
 * view only reports the taps. Here each tap is tracked first and then leads to the next screen,
 * the repayment or the bottom sheet with the explanation. The contract comes from the route and is
 * passed on unchanged to the plan.
 */
import { type EntryHandle, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, SarvoIconButton, showSarvoBottomSheet } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { openRepayment } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { type RepaymentPtpRouteArgs, RepaymentScreens } from '../../domain/screens.ts';
import { repaymentEvents } from '../../infrastructure/repaymentEvents.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { PromiseIntroduction } from './PromiseIntroduction.tsx';
import { PromiseOptionsView } from './PromiseOptionsView.tsx';

/** The customer promises to pay, or pays now. */
export function PromiseOptionsScreen({ ptpContract }: RepaymentPtpRouteArgs) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroRepayment);
  const { track } = useTracking(repaymentEvents);

  const explain = () => {
    track('repaymentPromiseToPayOptionsClickQuestion');
    // The sheet's own close is handed to the explanation, so its button closes the sheet and not
    // this screen.
    void showSarvoBottomSheet(core.navigator, (sheet) => <Explanation onClose={sheet.close} />, {
      label: l10n.introduction,
    });
  };
  const promise = () => {
    track('repaymentPromiseToPayOptionsClickPromise');
    const { RepaymentPtpPaymentPlanScreen } = RepaymentScreens;
    // The plan goes on top, so turning back from it leads to these options.
    void core.navigator.pushTyped(RepaymentPtpPaymentPlanScreen, { arguments: { ptpContract } });
  };
  const repay = () => {
    track('repaymentPromiseToPayOptionsClickRepayNow');
    // Repayment is opened as for a 'rel' contract, where the number is called accountNumber. The
    // entityId of the promise's contract serves as that number.
    const relContract = { accountNumber: ptpContract.entityId };
    void openRepayment(core, { contractType: 'rel', relContract });
  };
  return (
    <SarvoScaffold
      appBar={
        <SarvoAppBar
          title={l10n.promiseToPay}
          actions={[
            <SarvoIconButton
              key="help"
              icon="help_circle_outline"
              label={l10n.whatIsPromiseToPay}
              onPressed={explain}
            />,
          ]}
        />
      }
      body={<PromiseOptionsView contract={ptpContract} onPromise={promise} onRepay={repay} />}
    />
  );
}

/**
 * The introduction again, this time inside the sheet and with a button to leave it. Reading it
 * here is not noted in the storage, unlike on the introduction screen.
 */
function Explanation({ onClose }: { readonly onClose: EntryHandle['close'] }) {
  const l10n = useL10n(L10nTiroRepayment);
  const { track } = useTracking(repaymentEvents);
  // The event stands for a tap on the button. Closing the sheet in another way does not pass
  // through here.
  const close = () => {
    track('repaymentPromiseToPayIntroductionClickUnderstand');
    onClose();
  };
  return (
    <>
      <PromiseIntroduction />
      <FooterButton text={l10n.gotIt} onPressed={close} />
    </>
  );
}
