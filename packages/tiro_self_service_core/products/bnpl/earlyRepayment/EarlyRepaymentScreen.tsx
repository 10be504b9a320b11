import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { Submission, useBloc, waitAtMost } from 'sarvo_bloc';
import { type ServiceLocator, useEntry, useOwnBloc, useSarvoCore, whenOnTop } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { showNotice } from 'sarvo_ui';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import { type ContractsRouteArgs, openRepayment } from 'tiro_domain';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../../../page/formatFact.ts';
import { ProductPage } from '../../../page/ProductPage.tsx';
import { bnplRepository } from '../bnplRepository.ts';
import { EarlyRepaymentFooter, EarlyRepaymentView } from './EarlyRepaymentView.tsx';
import { type choiceOf, useEarlyRepayment } from './earlyRepayment.ts';

type Choice = ReturnType<typeof choiceOf>;

/** The customer chooses plans to repay before their time. What is left of them becomes due, and can be paid at once. */
export function EarlyRepaymentScreen({ accountNumber }: ContractsRouteArgs) {
  const core = useSarvoCore();
  const { navigator } = core;
  const { entry } = useEntry();
  const l10n = useL10n(L10nTiroSelfService);
  const [ticked, setTicked] = useState<readonly string[]>([]);
  const { submit, isSending } = useEarlyRepayment(accountNumber);
  const asking = useOwnBloc(() => new Submission(() => readDue(core.di, accountNumber)));
  const isBusy = useBloc(asking, ({ isLoading }) => isLoading) || isSending;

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
    const account = await asking.submit();
    if (!account || !(await whenOnTop(navigator, entry))) return;
    const due = Decimal.max(choice.total, account.due ?? 0);
    const both = l10n.bnplEarlyRepaymentWithOthers(formatMoney(choice.total), formatMoney(due));
    const text = [l10n.bnplPleasePayBeforeText, ...(due.greaterThan(choice.total) ? [both] : [])].join('\n');
    if (!(await showNotice(navigator, { text, button: l10n.okay }))) return;
    const relContract = { accountNumber, contractType: 'bnpl', totalAmountDue: due };
    void openRepayment(core, { contractType: 'rel', relContract });
  };

  return (
    <ProductPage
      title={l10n.earlyRepayment}
      load={() => bnplRepository(core.di).getEarlyRepayments(accountNumber)}
      screenName={l10n.kivoPayLater}
      testID="__BnplEarlyRepaymentScreen__"
      footer={(plans) => <EarlyRepaymentFooter {...{ plans, ticked }} isSending={isBusy} onRepay={repay} />}
    >
      {(plans) => <EarlyRepaymentView {...{ plans, ticked }} onToggle={isBusy ? undefined : toggle} />}
    </ProductPage>
  );
}

/**
 * In milliseconds. The next page says what is to be paid, too, and the customer has to read of the order before it counts
 * as read.
 */
const patience = 2000;

/** Other instalments may be due as well, and are paid with what was chosen. */
async function readDue(di: ServiceLocator, accountNumber: string) {
  const account = await waitAtMost(patience, bnplRepository(di).getAccount(accountNumber));
  return { due: account?.unwrapOr(undefined)?.repaymentData?.dueAmount };
}
