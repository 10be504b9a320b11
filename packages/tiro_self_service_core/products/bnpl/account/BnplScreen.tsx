/*
 * Ties a buy-now-pay-later account to the common product screen, which gets a loader, a footer and
 * a view. The loaded account reaches both the view and the footer, where `bnplSituation` decides
 * whether there is a repay button. Taps in the view come back through `actions`, which open
 * further screens for the same account number. Repayment goes its own way, since it needs the
 * loaded account and not just the number.
 */
import { type ScreenType, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import type { Load } from 'sarvo_ui_components';
import { type ContractDetailRouteArgs, type ContractsRouteArgs, openRepayment, Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { ProductScreen } from '../../../page/ProductScreen.tsx';
import { RepayButton } from '../../../page/RepayButton.tsx';
import type { ProductEvent } from '../../../tracking/productEvents.ts';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import { readAccount } from '../../readAccount.ts';
import type { BnplOverviewDetailData } from '../BnplAccount.ts';
import { bnplRepository } from '../bnplRepository.ts';
import { type BnplContent, BnplView } from './BnplView.tsx';
import { bnplSituation } from './bnplSituation.ts';

/** A buy-now-pay-later account: what can still be bought, what is due, and what was bought last. */
export function BnplScreen({ contract }: { readonly contract: ContractDetailRouteArgs }) {
  const accountNumber = contract.contractNumber;
  const core = useSarvoCore();
  const { kivoPayLater } = useL10n(L10nTiroSelfService);
  const { track } = useProductTracking('bnpl', accountNumber);

  // Returns a handler and does nothing until that is called. The event is optional: the statements
  // are opened without one.
  const open = (screen: ScreenType<ContractsRouteArgs, void>, event?: ProductEvent) => () => {
    if (event) track(event);
    void core.navigator.pushTyped(screen, { arguments: { accountNumber } });
  };
  // The keys are what the view calls, by its `on` prop.
  const actions = {
    onStatements: open(SelfServiceScreens.BnplStatementsScreen),
    onPlans: open(SelfServiceScreens.BnplInstallmentsScreen, 'bnplInstallmentPlansClick'),
    onEarlyRepayment: open(SelfServiceScreens.BnplEarlyRepaymentScreen, 'bnplDetailDocumentClick'),
    onDocuments: open(SelfServiceScreens.BnplContractsScreen, 'bnplDetailDocumentClick'),
    onHistory: open(Screens.BnplTransactionsHistoryScreen, 'bnplViewTeansacionHistoryClick'),
  };
  // Takes the loaded account as an argument, because it exists only inside the footer's callback.
  const repay = ({ contractStatus, currency, repaymentData }: BnplOverviewDetailData) => {
    track('bnplRepayClick');
    // What is due is read from `repaymentData`, not from the account's own `totalAmountDue`.
    // Without `repaymentData` both values are undefined, and the repayment opens all the same.
    const { dueAmount: totalAmountDue, dueDate } = repaymentData ?? {};
    const relContract = {
      accountNumber,
      contractType: 'bnpl',
      contractStatus,
      currency,
      totalAmountDue,
      dueDate,
    };
    // The outer type 'rel' says which field holds the contract; the product itself, 'bnpl', is
    // named within it.
    void openRepayment(core, { contractType: 'rel', relContract });
  };

  // The first argument is not needed. `show` is passed on, so that `readAccount` can hand over
  // content itself.
  const load: Load<BnplContent> = (_, show) => readAccount(bnplRepository(core.di), accountNumber, show);

  return (
    <ProductScreen
      product="bnpl"
      contract={contract}
      title={kivoPayLater}
      load={load}
      screenName={kivoPayLater}
      testID="__bnplDetailScreen__"
      footer={({ account }) =>
        bnplSituation(account).mayRepay && (
          <RepayButton onPressed={() => repay(account)} testID="__bnplDetailScreenPayNow__" />
        )
      }
    >
      {(content) => <BnplView {...{ accountNumber, content }} on={actions} />}
    </ProductScreen>
  );
}
