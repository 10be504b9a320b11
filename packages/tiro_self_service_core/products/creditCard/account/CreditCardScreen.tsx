/*
 * Hosts the credit-card account page: it supplies the loader, the repay button in the footer and
 * what each button of CreditCardView does. ProductScreen hands the loaded content to the footer
 * and the body, which is why actionsOf and repay take an account instead of reading one from
 * state. The view knows only callbacks; navigation, tracking, reminders and repayment start here.
 */
import { useState } from 'react';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { lazyWidget } from 'sarvo_ui';
import type { Load } from 'sarvo_ui_components';
import {
  CardSectionsToken,
  type ContractDetailRouteArgs,
  openRepayment,
  ProductChangesToken,
  Screens,
} from 'tiro_domain';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { ProductScreen } from '../../../page/ProductScreen.tsx';
import { RepayButton } from '../../../page/RepayButton.tsx';
import { dayToRemind } from '../../../reminders/dayToRemind.ts';
import { useReminder } from '../../../reminders/useReminder.ts';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import type { CreditCardOverviewDetailData } from '../CreditCardAccount.ts';
import { creditCardRepository } from '../creditCardRepository.ts';
import { useFlexibleFlags } from '../useFlexibleFlags.ts';
import { useTotalDue } from './CardDue.tsx';
import { CreditCardView } from './CreditCardView.tsx';
import { type CardAccount, readCardAccount } from './cardAccount.ts';
import { mayRepay } from './cardAlerts.ts';

/** A credit-card account: what is left to spend, what is due, and what was bought last. */
export function CreditCardScreen({ contract }: { readonly contract: ContractDetailRouteArgs }) {
  const accountNumber = contract.contractNumber;
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { creditCard, paymentOf } = useL10n(L10nTiroSelfService);
  const { hasFlexible } = useFlexibleFlags();
  const totalDue = useTotalDue();
  const addReminder = useReminder();
  // React runs the initialiser for the first render only, so the component is wrapped once.
  // Wrapping it on every render would make a new component type each time, and React would remount
  // the sections and lose their state. Where nothing is registered for the token this stays
  // undefined, and the page leaves the sections out.
  const [CardSections] = useState(() =>
    di.isRegistered(CardSectionsToken) ? lazyWidget(di.get(CardSectionsToken)) : undefined,
  );
  const { track } = useProductTracking('creditCard', accountNumber);
  useOnOpened(() => track('screenViewCreditCardDashboard'));

  // Both lists open the same history screen; the flag picks the tracking event and is passed on as
  // startOnFlexible.
  const openHistory = (startOnFlexible: boolean) => {
    track(
      startOnFlexible ? 'creditCardViewFlexibleTransactionAllClick' : 'creditCardViewTransactionHistoryClick',
    );
    void navigator.pushTyped(SelfServiceScreens.CreditCardTransactionHistoryV3Screen, {
      arguments: { accountNumber, startOnFlexible },
    });
  };
  const actionsOf = ({ creditCardData, recommendedPaymentDate }: CreditCardOverviewDetailData) => ({
    onSettings: () =>
      void navigator.pushTyped(Screens.CardsManagementScreen, {
        arguments: { contractNumber: accountNumber, pcid: creditCardData.pcid, fromCardDetail: true },
      }),
    onDocuments: () => {
      track('creditCardDetailDocumentClick', {}, { cd_contract_number: undefined });
      void navigator.pushTyped(SelfServiceScreens.CreditCardContractsScreen, {
        arguments: { accountNumber },
      });
    },
    onStatements: () => {
      track('creditCardMontlyStatementClick');
      void navigator.pushTyped(Screens.CreditCardStatementsScreen, { arguments: { accountNumber } });
    },
    // The view offers this only where the account has a recommendedPaymentDate, so a new caller
    // has to make that check too.
    onRemind: () =>
      void addReminder({
        title: paymentOf(creditCard),
        date: dayToRemind(recommendedPaymentDate),
        isMonthly: false,
        isAllowed: true,
      }),
    onHistory: () => openHistory(false),
    onFlexible: () => openHistory(true),
  });
  // Reached only through the footer, where mayRepay decides whether there is a button. A contract
  // that is 'paidOff', or an account with repaymentEligible false, never gets here.
  const repay = (account: CreditCardOverviewDetailData) => {
    track('financialCardRepayClick');
    const { contractStatus, currency, minimumAmountDue, recommendedPaymentDate } = account;
    // Some names change on the way: minimumAmountDue becomes minimumDueAmount, and
    // recommendedPaymentDate becomes dueDate. The total goes through totalDue and is not copied
    // from the account's totalAmountDue, or with the flag on the customer would see one sum and be
    // asked for another.
    const relContract = {
      accountNumber,
      contractType: 'creditCard',
      contractStatus,
      currency,
      minimumDueAmount: minimumAmountDue,
      totalAmountDue: totalDue(account),
      dueDate: recommendedPaymentDate,
    };
    void openRepayment(core, { contractType: 'rel', relContract });
  };

  // `show` lets the page appear with the account before the transactions have come; the returned
  // promise brings the full content.
  const load: Load<CardAccount> = (_, show) =>
    readCardAccount(creditCardRepository(di), accountNumber, hasFlexible, show);

  return (
    <ProductScreen
      product="creditCard"
      contract={contract}
      title={creditCard}
      load={load}
      changes={di.get(ProductChangesToken).cards}
      screenName="credit_card_detail"
      testID="__creditCardDetailScreen__"
      footer={({ account }) =>
        mayRepay(account) && (
          <RepayButton onPressed={() => repay(account)} testID="__creditCardDetailScreenPayNow__" />
        )
      }
    >
      {(content) => (
        <CreditCardView {...{ accountNumber, content }} on={actionsOf(content.account)}>
          {CardSections && <CardSections contractNumber={accountNumber} />}
        </CreditCardView>
      )}
    </ProductScreen>
  );
}
