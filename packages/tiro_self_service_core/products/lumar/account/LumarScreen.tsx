/*
 * Connects a credit line's data, tracking and navigation to the view that draws it. ProductScreen
 * runs the load and hands the content to both the footer and LumarView. The handlers are built
 * from that content by actionsOf, so they act on the account that is on display. Apart from the
 * footer's repay button, what is drawn is decided in LumarView.
 */
import { type ScreenType, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { showNotice } from 'sarvo_ui';
import type { Load } from 'sarvo_ui_components';
import { type ContractDetailRouteArgs, type ContractsRouteArgs, Screens } from 'tiro_domain';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { hasGateway } from '../../../gateway/hasGateway.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { ProductScreen } from '../../../page/ProductScreen.tsx';
import { RepayButton } from '../../../page/RepayButton.tsx';
import { daysBefore } from '../../../reminders/dayToRemind.ts';
import { useReminder } from '../../../reminders/useReminder.ts';
import { LumarView } from './LumarView.tsx';
import {
  contractInfoOf,
  isStopped,
  type LumarAccount,
  type LumarContent,
  readLumar,
} from './lumarAccount.ts';

/** A Lumar credit line: what is left to draw, what is due, and what happened last. */
export function LumarScreen({ contract }: { readonly contract: ContractDetailRouteArgs }) {
  const accountNumber = contract.contractNumber;
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroSelfService);
  const addReminder = useReminder();
  const tracking = di.get(TiroTrackingServiceToken);
  // For taps by the customer; what was merely shown is reported by tellSeen under another
  // category.
  const track = (label: string) => tracking.trackViewEvent({ category: 'user_action_lumar_overview', label });

  // Reports the credit line as seen, and the overdue alert as well if the account carries one.
  // That flag is separate from lastMonthBillPaymentState, which decides the alert drawn on the
  // screen.
  const tellSeen = ({ overduePaymentAlert }: LumarAccount) => {
    const category = 'item_impression_lumar_overview';
    tracking.trackViewEvent({ category, label: 'your_lumar_loan' });
    if (overduePaymentAlert) tracking.trackViewEvent({ category, label: 'overdue_payment' });
  };
  const load: Load<LumarContent> = (isQuiet, show) =>
    readLumar(di, accountNumber, (content) => {
      // A quiet load brings new content without counting as another view, so the impressions are
      // left out. The content is shown in both cases.
      if (!isQuiet) tellSeen(content.account);
      show(content);
    });
  // For the screens that need no more than the account number. Unlike open below, it tracks
  // nothing.
  const openAccount = (screen: ScreenType<ContractsRouteArgs, void>) =>
    void navigator.pushTyped(screen, { arguments: { accountNumber } });
  // Built anew for each account passed in, because the contract info and the reminder date are
  // taken from it.
  const actionsOf = (account: LumarAccount) => {
    // The type of the bills screen stands for the four screens opened this way, so they have to
    // take the same arguments. A screen that needs others cannot go through here.
    const open = (screen: (typeof SelfServiceScreens)['LumarBillsScreen'], label: string) => {
      track(label);
      void navigator.pushTyped(screen, {
        arguments: { contractInfo: contractInfoOf(accountNumber, account) },
      });
    };
    return {
      onRepay: () => open(SelfServiceScreens.LumarRepayScreen, 'pay_now'),
      onBills: () => open(SelfServiceScreens.LumarBillsScreen, 'view_monthly_bills'),
      onHistory: () => open(SelfServiceScreens.LumarTransactionHistoryScreen, 'view_transaction_history'),
      onWithdraw: () => {
        // A blocked or terminated line keeps its withdraw button, but a tap explains why nothing
        // opens. That tap is not tracked, since the tracking sits in open.
        if (!isStopped(account)) open(SelfServiceScreens.LumarWithdrawalScreen, 'withdraw');
        else void showNotice(navigator, { text: l10n.lumarDetailDisabledAction, button: l10n.ok });
      },
      onStatements: () => openAccount(SelfServiceScreens.LumarStatementsScreen),
      onDocuments: () => openAccount(Screens.LumarContractsScreenNew),
      // Both events go out before the reminder is requested, so they count taps and not reminders
      // made. Without a due date for the last bill, date is passed on empty.
      onRemind: () => {
        track('add_reminder');
        tracking.trackClickEvent({ category: 'user_action_finshied', label: 'add_to_calender' });
        void addReminder({
          title: l10n.paymentOf(l10n.lumarLoan),
          // It comes again each month, so a day that is over will do.
          date: account.lastMonthBillDueDate && daysBefore(account.lastMonthBillDueDate),
          isMonthly: true,
          isAllowed: true,
        });
      },
    };
  };

  // The repay button needs a gateway and a contract that is not finished. While the contract is
  // merely signed the button is there without a handler, as there is nothing to repay yet.
  return (
    <ProductScreen
      product="lumar"
      contract={contract}
      title={l10n.lumarLoan}
      load={load}
      screenName="lumar_overview"
      testID="__lumarOverviewScreen__"
      appBarTestID="__lumarOverviewlScreenAppBar__"
      footer={({ account }) =>
        hasGateway &&
        account.contractStatus !== 'finished' && (
          <RepayButton
            onPressed={account.contractStatus === 'signed' ? undefined : actionsOf(account).onRepay}
            testID="__lumarPayNowButton__"
          />
        )
      }
    >
      {(content) => <LumarView {...{ accountNumber, content }} on={actionsOf(content.account)} />}
    </ProductScreen>
  );
}
