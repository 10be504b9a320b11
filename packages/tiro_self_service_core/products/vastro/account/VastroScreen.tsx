/*
 * Ties the Vastro page together around one number: the contract number of the route serves as
 * account number for loading, tracking, navigation and payment. `ProductScreen` gets `load` and
 * hands the content back to the footer and to the view. The actions and the repayment are made
 * from that content, so they use the due date and amounts of the account on show.
 */
import { type ScreenType, useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import type { Load } from 'sarvo_ui_components';
import { type ContractDetailRouteArgs, type ContractsRouteArgs, openHelp, openRepayment } from 'tiro_domain';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { ProductScreen } from '../../../page/ProductScreen.tsx';
import { RepayButton } from '../../../page/RepayButton.tsx';
import { dayToRemind } from '../../../reminders/dayToRemind.ts';
import { useReminder } from '../../../reminders/useReminder.ts';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import { readAccount } from '../../readAccount.ts';
import type { VastroOverviewDetailData } from '../VastroAccount.ts';
import { vastroRepository } from '../vastroRepository.ts';
import { type VastroContent, VastroView } from './VastroView.tsx';
import { mayRepay } from './vastroRules.ts';

/** A Vastro credit line: what is left to spend, what is due, and what was bought last. */
export function VastroScreen({ contract }: { readonly contract: ContractDetailRouteArgs }) {
  const accountNumber = contract.contractNumber;
  const core = useSarvoCore();
  const { paymentOf, vastro } = useL10n(L10nTiroSelfService);
  const addReminder = useReminder();
  const { track } = useProductTracking('vastro', accountNumber);
  // Tied to the opening and not to rendering, which happens again as the account and then its
  // latest transactions arrive.
  useOnOpened(() => track('vastroDashboardView'));

  // The type admits just screens that take `ContractsRouteArgs`, so the account number is all they
  // need.
  const open = (screen: ScreenType<ContractsRouteArgs, void>) =>
    void core.navigator.pushTyped(screen, { arguments: { accountNumber } });
  // Built from the loaded account because the reminder needs its due date; the other actions do
  // not use it.
  const actionsOf = ({ repaymentData }: VastroOverviewDetailData) => ({
    onStatements: () => {
      track('relStatementClick', { dashboard: 'vastro_dashboard' });
      open(SelfServiceScreens.VastroBillAndStatementsScreen);
    },
    onHistory: () => {
      track('vastroTransactionHistoryClick');
      open(SelfServiceScreens.VastroTransactionsHistoryScreen);
    },
    onHelp: () => {
      track('vastroHelpCenterClick');
      openHelp(core);
    },
    onDocuments: () => {
      track('vastroDetailDocumentClick');
      open(SelfServiceScreens.VastroContractsScreen);
    },
    // Without repayment data `dayToRemind` is given undefined. The reminder is for a single
    // payment, so it does not repeat monthly.
    onRemind: () =>
      void addReminder({
        title: paymentOf(vastro),
        date: dayToRemind(repaymentData?.dueDate),
        isMonthly: false,
        isAllowed: true,
      }),
  });
  const repay = (account: VastroOverviewDetailData) => {
    track('vastroRepayClick');
    const { contractStatus, currency, minimumAmountDue, totalAmountDue, repaymentData } = account;
    // Unlike `repayByMethod`, which gives one due amount for both, this keeps the minimum and the
    // total apart, such as 300,000 to pay at least out of 6,000,000.
    const relContract = {
      accountNumber,
      contractType: 'vastro',
      contractStatus,
      currency,
      minimumDueAmount: minimumAmountDue,
      totalAmountDue,
      dueDate: repaymentData?.dueDate,
    };
    void openRepayment(core, { contractType: 'rel', relContract });
  };

  // `show` brings the account early, with `latest` undefined. The returned result has both parts,
  // or is an error if either the account or its history failed, even when the account was already
  // shown.
  const load: Load<VastroContent> = (_, show) => readAccount(vastroRepository(core.di), accountNumber, show);

  return (
    <ProductScreen
      product="vastro"
      contract={contract}
      title={vastro}
      load={load}
      screenName="vastro_detail"
      testID="__vastroDetailScreen__"
      footer={({ account }) =>
        mayRepay(account) && (
          <RepayButton onPressed={() => repay(account)} testID="__vastroDetailScreenRepayNow__" />
        )
      }
    >
      {(content) => <VastroView {...{ accountNumber, content }} on={actionsOf(content.account)} />}
    </ProductScreen>
  );
}
