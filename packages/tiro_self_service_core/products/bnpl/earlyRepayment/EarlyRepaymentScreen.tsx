import { useState } from 'react';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { showNotice } from 'sarvo_ui';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import { type ContractsRouteArgs, openRepayment } from 'tiro_domain';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { ProductPage } from '../../../page/ProductPage.tsx';
import { bnplRepository } from '../bnplRepository.ts';
import { EarlyRepaymentFooter, EarlyRepaymentView } from './EarlyRepaymentView.tsx';
import { type choiceOf, useEarlyRepayment } from './earlyRepayment.ts';

type Choice = ReturnType<typeof choiceOf>;

/** The customer chooses plans to repay before their time. What is left of them becomes due, and can be paid at once. */
export function EarlyRepaymentScreen({ accountNumber }: ContractsRouteArgs) {
  const core = useSarvoCore();
  const { navigator } = core;
  const l10n = useL10n(L10nTiroSelfService);
  const [ticked, setTicked] = useState<readonly string[]>([]);
  const { submit, isSending } = useEarlyRepayment(accountNumber);

  const toggle = (planId: string) =>
    setTicked(ticked.includes(planId) ? ticked.filter((it) => it !== planId) : [...ticked, planId]);
  const order = async (choice: Choice) => {
    const { is } = await submit(choice);
    if (is === 'done') setTicked([]);
    if (is === 'refused') {
      const { somethingWentWrong: title, itsUsTryAgain: text } = L10nSarvoUiComponents;
      await showNotice(navigator, { title, text, button: l10n.okay });
    }
    return is === 'done';
  };
  const repay = async (choice: Choice) => {
    // All may have been ordered before, and only be left to pay.
    if (choice.planIds.length > 0 && !(await order(choice))) return;
    const text = l10n.bnplPleasePayBeforeText;
    if (!(await showNotice(navigator, { text, button: l10n.okay }))) return;
    const relContract = { accountNumber, contractType: 'bnpl', totalAmountDue: choice.total };
    void openRepayment(core, { contractType: 'rel', relContract });
  };

  return (
    <ProductPage
      title={l10n.earlyRepayment}
      load={() => bnplRepository(core.di).getEarlyRepayments(accountNumber)}
      screenName={l10n.kivoPayLater}
      testID="__BnplEarlyRepaymentScreen__"
      footer={(plans) => <EarlyRepaymentFooter {...{ plans, ticked, isSending }} onRepay={repay} />}
    >
      {(plans) => <EarlyRepaymentView {...{ plans, ticked }} onToggle={isSending ? undefined : toggle} />}
    </ProductPage>
  );
}
