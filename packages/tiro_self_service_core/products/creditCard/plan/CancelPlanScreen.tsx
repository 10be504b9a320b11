/*
 * Loads what giving up a plan would cost, shows it on PlanOrderPage and sends the order once the
 * customer confirms. The simulation on display is the one that is sent and then handed to the
 * summary screen, so all three agree. If the plan turns out to be given up already, the screen
 * shows PlanCancelledScreen in its own place.
 */
import { ok } from 'neverthrow';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { ExtendedInfoListItem, Section, SectionHeading } from 'sarvo_ui';
import { useLoaded } from 'sarvo_ui_components';
import { ProductChangesToken } from 'tiro_domain';
import { type CreditCardTransactionRouteArgs, SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../../../page/formatFact.ts';
import type { CreditCardTransferBackSimulation } from '../CreditCardTransaction.ts';
import { creditCardRepository } from '../creditCardRepository.ts';
import { PlanCancelledScreen } from './PlanCancelledScreen.tsx';
import { PlanOrderPage } from './PlanOrderPage.tsx';
import { cancellation } from './planChanges.ts';
import { transferBackFacts } from './planFacts.tsx';
import { usePlanOrder } from './usePlanOrder.ts';

/** The customer gives up an instalment plan, and reads what that costs. */
export function CancelPlanScreen({ accountNumber, transaction }: CreditCardTransactionRouteArgs) {
  const { installmentPlanId = '' } = transaction;
  const { di, navigator } = useSarvoCore();
  const { entry } = useEntry();
  const l10n = useL10n(L10nTiroSelfService);
  const repository = creditCardRepository(di);
  // None of a plan that is given up already, perhaps in another tab.
  const simulation = useLoaded<CreditCardTransferBackSimulation | undefined>(async () => {
    const found = await repository.simulateTransferBack(accountNumber, installmentPlanId);
    // The plan's status is asked for only after the simulation has failed, which spares the usual
    // case a second request. If the plan is not given up either, the failure itself is returned
    // and the page shows an error.
    if (found.isOk() || !(await repository.isTransferredBack(accountNumber, installmentPlanId))) return found;
    // The plan was given up outside this screen, so whoever listens for product changes is told
    // here.
    di.get(ProductChangesToken).done.next();
    // Success without a value is the sign for a plan given up already, which the check before the
    // page looks for.
    return ok(undefined);
  });
  const order = usePlanOrder({
    accountNumber,
    transaction,
    id: installmentPlanId,
    change: cancellation,
    // Gets the simulation that was passed to submit, and the token that confirms the order.
    send: (shown: CreditCardTransferBackSimulation, otpToken) =>
      repository.transferBack(accountNumber, installmentPlanId, shown, otpToken),
  });
  const cancel = async (shown: CreditCardTransferBackSimulation) => {
    // Any end other than done keeps the customer on this page.
    if ((await order.submit(shown)).is !== 'done') return;
    // Replaces this screen, so that going back from the summary does not lead to an order that is
    // already carried out.
    void navigator.pushReplacementTyped(SelfServiceScreens.CreditCardInstallmentCancelSummaryScreen, {
      entry,
      arguments: { accountNumber, transaction, simulation: shown },
    });
  };
  // A missing value alone is not enough, because there is none while loading or after an error
  // either.
  if (!simulation.value && !simulation.isLoading && !simulation.isError) {
    return <PlanCancelledScreen {...{ accountNumber, transaction }} />;
  }
  return (
    <PlanOrderPage
      {...{ accountNumber, order }}
      change={cancellation}
      content={simulation}
      buttonText={l10n.confirm}
      buttonKey="__cancelInstallmentsButton__"
      onConfirmed={(shown) => void cancel(shown)}
    >
      {(shown) => (
        <Section
          heading={
            <SectionHeading
              title={l10n.pleaseConfirmDetails}
              subtitle={l10n.cancelInstallmentPlanDescription}
            />
          }
        >
          <ExtendedInfoListItem
            title={l10n.installmentPlanCancellationFee}
            value={formatMoney(shown.transferBackFee.value, shown.transferBackFee.currency)}
          />
          {transferBackFacts(shown)}
        </Section>
      )}
    </PlanOrderPage>
  );
}
