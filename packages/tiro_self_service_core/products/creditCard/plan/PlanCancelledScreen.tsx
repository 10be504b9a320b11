/*
 * Confirms that an instalment plan was given up and leads back to the account. It is shown in two
 * ways: as the route that CancelPlanScreen opens after its order, with the simulation, or directly
 * in that screen's place when the plan was given up before, without one.
 */
import { useNavigator, useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { ExtendedInfoListItem, Section } from 'sarvo_ui';
import type { CreditCardCancelSummaryRouteArgs } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../../../page/formatFact.ts';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import { TransactionHeading } from '../../../transactions/TransactionHeading.tsx';
import { backToAccount } from './backToAccount.ts';
import { PlanResultScreen } from './PlanResultScreen.tsx';
import { transferBackFacts } from './planFacts.tsx';

/** A purchase is no longer paid in instalments. */
export function PlanCancelledScreen({
  accountNumber,
  transaction,
  simulation,
}: CreditCardCancelSummaryRouteArgs) {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroSelfService);
  const { track } = useProductTracking('creditCard', accountNumber);
  useOnOpened(() => track('creditCardTransactionCancelEPPSuccessful'));
  // The click is tracked before the navigation takes the customer off this screen.
  const leave = () => {
    track('creditCardTransactionCancelEPPClickDetail');
    backToAccount(navigator, accountNumber);
  };
  // The purchase's amount comes from the transaction and is there in both cases. The costs of the
  // transfer appear only with a simulation, as there is none to show for a plan that was given up
  // elsewhere.
  return (
    <PlanResultScreen
      accountNumber={accountNumber}
      testID="__creditCardInstallmentCancelSummaryScreen__"
      appBarTitle={l10n.cancellationSummary}
      title={l10n.cancellationWasSuccessful}
      subtitle={l10n.installmentIsTransferredBackSuccessfully}
      primaryButtonText={l10n.goToLoanDetail}
      primaryButtonKey="__convertToLoanDetailButton__"
      onPrimaryButtonPressed={leave}
    >
      <Section heading={<TransactionHeading {...transaction} />}>
        <ExtendedInfoListItem
          title={l10n.transactionAmount}
          value={formatMoney(transaction.amount, transaction.currency)}
        />
        {simulation && transferBackFacts(simulation)}
      </Section>
    </PlanResultScreen>
  );
}
