import { useState } from 'react';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { ExtendedInfoListItem, Section, SectionHeading } from 'sarvo_ui';
import { useLoaded } from 'sarvo_ui_components';
import type { CreditCardTransferBackSimulation } from 'tiro_domain';
import { type CreditCardTransactionRouteArgs, SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatDay, formatMoney } from '../../../page/formatFact.ts';
import { creditCardRepository } from '../creditCardRepository.ts';
import { PlanOrderPage } from './PlanOrderPage.tsx';
import { cancellation } from './planChanges.ts';
import { usePlanOrder } from './usePlanOrder.ts';

/** The customer gives up an instalment plan, and reads what that costs. */
export function CancelPlanScreen({ accountNumber, transaction }: CreditCardTransactionRouteArgs) {
  const { installmentPlanId = '' } = transaction;
  const { di, navigator } = useSarvoCore();
  const { entry } = useEntry();
  const l10n = useL10n(L10nTiroSelfService);
  const [repository] = useState(() => creditCardRepository(di));
  const simulation = useLoaded(() => repository.simulateTransferBack(accountNumber, installmentPlanId));
  const order = usePlanOrder({
    accountNumber,
    operation: `end of instalment plan ${installmentPlanId}`,
    change: cancellation,
    send: (shown: CreditCardTransferBackSimulation, otpToken) =>
      repository.transferBack(accountNumber, installmentPlanId, shown, otpToken),
    isDone: () => repository.isTransferredBack(accountNumber, installmentPlanId),
  });
  const cancel = async (shown: CreditCardTransferBackSimulation) => {
    const reply = await order.submit(shown);
    if (!reply?.isOk()) return;
    void navigator.pushReplacementTyped(SelfServiceScreens.CreditCardInstallmentCancelSummaryScreen, {
      entry,
      arguments: { accountNumber, transaction, simulation: shown },
    });
  };
  return (
    <PlanOrderPage
      {...{ accountNumber, order }}
      change={cancellation}
      title={l10n.cancelInstallmentsPlan}
      content={simulation}
      buttonText={l10n.confirm}
      buttonKey="__cancelInstallmentsButton__"
      onConfirmed={(shown) => void cancel(shown)}
    >
      {({ transferBackFee: fee, transferBackAmount: rest, transferBackDate }) => (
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
            value={formatMoney(fee.value, fee.currency)}
          />
          <ExtendedInfoListItem title={l10n.cancellationDate} value={formatDay(transferBackDate)} />
          <ExtendedInfoListItem
            title={l10n.remainingAmount}
            value={formatMoney(rest.value, rest.currency)}
            boldValue
          />
        </Section>
      )}
    </PlanOrderPage>
  );
}
