/*
 * Shows how a payment ended, with its details, and offers a direct debit after a good one. The
 * route's arguments decide nearly everything: isSuccess picks picture, texts and the way back, and
 * the rest fills the rows. Only the offer is loaded, after the screen is already there, so its
 * block appears later or not at all.
 */
import { ok } from 'neverthrow';
import { useBackGuard, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, longDate } from 'sarvo_shared_core';
import { ExtendedInfoListItem, NonSelectableInfoBlockLarge, SectionDivider, TertiaryButton } from 'sarvo_ui';
import { InfoScreen, useLoaded } from 'sarvo_ui_components';
import { offersDirectDebit } from 'tiro_direct_debit/parts';
import { Screens } from 'tiro_domain';
import type { PaymentSuccessFailureRouteArguments } from '../domain/screens.ts';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { paymentModes } from './GatewayOrder.ts';
import { drawn } from './pictures.ts';

/** What the customer knows the loan by that the gateway was told. */
const loanNames = {
  'emi loan': 'pellorCard',
  'lumar loan': 'lumarLoanOverview',
  'acl/xcl loan': 'personalLoan',
  posloan: 'consumerLoan',
  'pos loan': 'consumerLoan',
} as const;

/** What came of a payment at the gateway. After a good one, the next can be left to the bank. */
export function PaymentResultScreen(payment: PaymentSuccessFailureRouteArguments) {
  const { isSuccess, contractNumber, loanType } = payment;
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroSelfService);
  const toHome = () => void navigator.toMainScreen();
  // Behind it lies the amount that was chosen: for another try, but not to be paid again.
  useBackGuard(() => {
    // After a success, going back leads home and the guard answers false, so the paid amount
    // doesn't come up again. After a failure it answers true and the customer returns to the
    // screen before.
    if (isSuccess) toHome();
    return !isSuccess;
  });
  // The direct debit screen isn't taken for granted: without this check the button could lead to a
  // route that the app doesn't have.
  const mayOffer = isSuccess && navigator.hasScreen(Screens.DirectDebitDetailScreen);
  // After a failure, or without that screen, mayOffer is false and the && keeps offersDirectDebit
  // from being called. The block below needs a true value, so it stays out while the answer is
  // pending as well as when it is false.
  const offer = useLoaded(async () => ok(mayOffer && (await offersDirectDebit(di, contractNumber))));
  const setUp = () =>
    void navigator.pushTyped(Screens.DirectDebitDetailScreen, { arguments: { contractNumber } });
  // Lower case makes the lookup independent of how the type is spelled: "EMI Loan" becomes "emi
  // loan" and gives pellorCard. The cast hides that an unknown type gives undefined; the row below
  // relies on that and then shows loanType as it came.
  const loanName = loanNames[loanType.toLowerCase() as keyof typeof loanNames];
  return (
    <InfoScreen
      testID="__paymentSuccessFailureScreen__"
      scrollableKey="__bodyContainer__"
      appBarTitle={l10n.Payment}
      leading={isSuccess ? 'none' : 'goBack'}
      customImage={drawn(isSuccess ? 'paid' : 'notPaid', 96)}
      title={isSuccess ? l10n.paymentSucessful : l10n.paymentFailed}
      subtitle={isSuccess ? l10n.paymentSuccessMsg : l10n.paymentFailedMsg}
      primaryButtonText={l10n.backToHome}
      onPrimaryButtonPressed={toHome}
      primaryButtonKey="__backToHomeButton__"
    >
      <SectionDivider />
      <ExtendedInfoListItem title={l10n.transactionId} value={payment.transactionId} />
      <ExtendedInfoListItem
        title={l10n.amount}
        value={CurrencyFormatter.formatExactly(payment.amount, payment.currency)}
        boldValue
      />
      <ExtendedInfoListItem title={l10n.loanType} value={loanName ? l10n[loanName] : loanType} />
      <ExtendedInfoListItem title={l10n.contractNo} value={contractNumber} />
      <ExtendedInfoListItem title={l10n.paymentDateTime} value={longDate(payment.paymentDateTime)} />
      <ExtendedInfoListItem
        title={l10n.transactionMode}
        value={l10n[paymentModes[payment.transactionMode]]}
      />
      {offer.value && (
        <>
          <SectionDivider />
          <NonSelectableInfoBlockLarge
            image={drawn('directDebit', 56)}
            title={l10n.setUpDdmTitle}
            description={l10n.setUpDdmDesc}
            action={
              <TertiaryButton
                text={l10n.setUpNow}
                onPressed={setUp}
                padding={{ paddingHorizontal: 0 }}
                testID="__setUpDirectDebitButton__"
              />
            }
          />
        </>
      )}
    </InfoScreen>
  );
}
