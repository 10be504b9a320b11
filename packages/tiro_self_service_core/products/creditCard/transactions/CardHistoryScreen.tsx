/*
 * Shows the lists of card transactions: the full history, with a second tab for instalments when a
 * feature flag is on, and a separate screen for authorizations alone. Each list gets its loader
 * from the same repository and hands the paging to shared history code. The rows come from
 * `CardTransactionRow.tsx`, which also opens the detail page.
 */
import { useState } from 'react';
import { useDependency, useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IFeatureFlagRepository, useFeatureFlag } from 'sarvo_shared_core';
import { SarvoAppBar, SarvoScaffold, TabbedPages } from 'sarvo_ui_components';
import type { ContractsRouteArgs } from 'tiro_domain';
import type { CreditCardTransactionHistoryRouteArguments } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { NothingYet } from '../../../statements/NothingYet.tsx';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import { HistoryScreen } from '../../../transactions/HistoryScreen.tsx';
import { pendingFirst } from '../../../transactions/pendingFirst.ts';
import { RelTransactionsView } from '../../../transactions/RelTransactionsView.tsx';
import { useHistory } from '../../../transactions/useHistory.ts';
import type { CreditCardTransaction } from '../CreditCardTransaction.ts';
import { creditCardRepository } from '../creditCardRepository.ts';
import { CardTransactionRow, FlexibleTransactionRow } from './CardTransactionRow.tsx';

type Account = Pick<ContractsRouteArgs, 'accountNumber'>;

/** All that was bought by a credit card, and apart from that what is paid in instalments. */
export function CardHistoryScreen({
  accountNumber,
  startOnFlexible,
}: CreditCardTransactionHistoryRouteArguments) {
  const l10n = useL10n(L10nTiroSelfService);
  const { track } = useProductTracking('creditCard', accountNumber);
  useOnOpened(() => track('screenViewCreditCardTransactionHistory'));
  const flags = useDependency(IFeatureFlagRepository);
  // Read once when the screen mounts and then kept, so the tabs can't appear or vanish while the
  // customer is looking at the list.
  const [hasFlexible] = useState(() => flags.isEnabledCached('us_41665_credit_card_flexible_installments'));
  // This only creates an element. Its hooks and loading start when it is rendered, so with the
  // flag off `flexible` is never mounted and requests nothing.
  const all = <Transactions accountNumber={accountNumber} />;
  const flexible = <FlexibleTransactions accountNumber={accountNumber} />;
  return (
    <SarvoScaffold
      testID="__creditCardTransactionsScreen__"
      appBar={<SarvoAppBar title={l10n.transactionHistory} />}
      body={
        hasFlexible ? (
          <TabbedPages
            first={startOnFlexible ? 1 : 0}
            pages={[
              { title: l10n.allTransactions, content: all },
              { title: l10n.flexibleInstallments, content: flexible },
            ]}
          />
        ) : (
          all
        )
      }
    />
  );
}

/**
 * Joins two sources into one list. `pendingFirst` gets the loader of authorizations before that of
 * booked transactions, and hands both the part they are to load.
 */
function Transactions({ accountNumber }: Account) {
  const repository = useRepository();
  const list = useHistory<CreditCardTransaction>(
    pendingFirst(
      (part) => repository.getAuthorizations(accountNumber, part),
      (part) => repository.getTransactions(accountNumber, part),
    ),
    accountNumber,
  );
  return (
    <RelTransactionsView
      list={list}
      screenName="credit_card_transaction_history_v3"
      renderItem={(transaction) => <CardTransactionRow {...{ accountNumber, transaction }} />}
    />
  );
}

/**
 * A component of its own, so that its flag, its list and its empty state exist only when the
 * second tab does.
 */
function FlexibleTransactions({ accountNumber }: Account) {
  const l10n = useL10n(L10nTiroSelfService);
  // Unlike the flag for the tabs, this one is read through a hook on each render and not frozen in
  // state.
  const isPaged = useFeatureFlag('us_76531_credit_card_installments_list');
  const repository = useRepository();
  // The two endpoints continue differently: instalment plans are asked for by page, flexible
  // transactions by the last item already loaded. The history passes both values, and each branch
  // uses the one it needs.
  const list = useHistory<CreditCardTransaction>(
    (page, last) =>
      isPaged
        ? repository.getInstallmentPlans(accountNumber, page)
        : repository.getFlexibleTransactions(accountNumber, { last }),
    accountNumber,
  );
  // Reports under the same screen name as the full history, since both are tabs of one page. Only
  // this list brings its own text for having nothing to show.
  return (
    <RelTransactionsView
      list={list}
      screenName="credit_card_transaction_history_v3"
      empty={<NothingYet title={l10n.nothingToSeeHereYet} subtitle={l10n.noAvailableInstallments} />}
      renderItem={(transaction) => <FlexibleTransactionRow {...{ accountNumber, transaction }} />}
    />
  );
}

/** What shops have asked for and not collected yet, alone. */
export function CardAuthorizationsScreen({ accountNumber }: ContractsRouteArgs) {
  const { authorizations } = useL10n(L10nTiroSelfService);
  const repository = useRepository();
  // These load by the last item, so the page is ignored. `HistoryScreen` gets the loader itself,
  // with no need for `pendingFirst`, because booked transactions are not wanted here.
  return (
    <HistoryScreen<CreditCardTransaction>
      title={authorizations}
      accountNumber={accountNumber}
      load={(_page, last) => repository.getAuthorizations(accountNumber, { last })}
      renderItem={(transaction) => <CardTransactionRow {...{ accountNumber, transaction }} />}
      screenName="credit_card_authorizations"
      appBarTestID="__creditCardTransactionsScreenAppBar__"
    />
  );
}

/**
 * A hook, since it takes the service locator from context; call it at the top of a component and
 * not inside a loader.
 */
function useRepository() {
  const { di } = useSarvoCore();
  return creditCardRepository(di);
}
