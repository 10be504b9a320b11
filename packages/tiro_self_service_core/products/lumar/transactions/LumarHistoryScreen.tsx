/*
 * Shows two lists for a credit line, booked transactions and those still pending, both on the
 * shared history page. That page asks for more through load, handing over the last item it has;
 * the page number is ignored, because the back-end continues from an item's id. Above the booked
 * list stands a link to the pending ones if there are some. Both screens get their repository from
 * one hook, which also sets up their tracking.
 */
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { HeadingButton, SectionDivider, SectionHeading } from 'sarvo_ui';
import { useLoaded } from 'sarvo_ui_components';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import type { LumarRouteArguments } from '../../../domain/screens.ts';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { useBackClicks } from '../../../tracking/useBackClicks.ts';
import { HistoryScreen } from '../../../transactions/HistoryScreen.tsx';
import type { LumarTransaction } from '../LumarAccount.ts';
import { lumarRepository } from '../lumarRepository.ts';
import { LumarTransactionRow } from './LumarTransactionRow.tsx';

/** What was drawn from a credit line and is booked. What is not booked yet has a page of its own. */
export function LumarHistoryScreen({ contractInfo }: LumarRouteArguments) {
  const { contractNumber } = contractInfo;
  const { transactionHistory } = useL10n(L10nTiroSelfService);
  // This name ends up in the tracking labels, here lumar_loan_transactions and
  // lumar_transactions_active.
  const repository = useHistoryOf('transactions');
  return (
    <HistoryScreen<LumarTransaction>
      title={transactionHistory}
      accountNumber={contractNumber}
      load={(_page, last) => repository.getTransactions(contractNumber, { last })}
      top={<PendingSection contractInfo={contractInfo} />}
      renderItem={(transaction) => <LumarTransactionRow transaction={transaction} />}
      screenName="lumar_transaction_history"
      testID="__lumarTransactionsScreen__"
    />
  );
}

/**
 * The list of pending transactions. They have a day but no time, hence isByDayAlone, and no
 * section on top, since that section leads to this very page.
 */
export function LumarAuthorizationsScreen({ contractInfo: { contractNumber } }: LumarRouteArguments) {
  const { authorizations } = useL10n(L10nTiroSelfService);
  // The spelling is part of the tracking labels, so correcting it would change what is reported.
  const repository = useHistoryOf('autorizations');
  return (
    <HistoryScreen<LumarTransaction>
      title={authorizations}
      accountNumber={contractNumber}
      load={(_page, last) => repository.getAuthorizations(contractNumber, { last })}
      renderItem={(transaction) => <LumarTransactionRow transaction={transaction} />}
      isByDayAlone
      screenName="lumar_autorizations"
      testID="__lumarAutorizationsScreen__"
    />
  );
}

/** Leads to what is not booked yet, where there is something. */
function PendingSection({ contractInfo }: LumarRouteArguments) {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroSelfService);
  // One entry is enough to know whether there is anything to lead to; the full list is loaded by
  // its own page.
  const { value } = useLoaded(() =>
    lumarRepository(di).getAuthorizations(contractInfo.contractNumber, { pageSize: 1 }),
  );
  // Covers both an empty list and a value that is not there yet, so the booked transactions do not
  // wait for this request.
  if (!value?.items.length) return null;
  return (
    <>
      <SectionHeading
        title={l10n.authorizations}
        subtitle={l10n.yourPendingTransactions}
        button={
          <HeadingButton
            text={l10n.viewAll}
            onPressed={() =>
              void navigator.pushTyped(SelfServiceScreens.LumarAutorizationsScreen, {
                arguments: { contractInfo },
              })
            }
          />
        }
      />
      <SectionDivider />
    </>
  );
}

/**
 * Calls other hooks, so it has to be called at the top of a screen and under no condition.
 */
function useHistoryOf(name: 'transactions' | 'autorizations') {
  const { di } = useSarvoCore();
  useBackClicks(`lumar_loan_${name}`);
  // The view is tracked when the screen is opened and not at each render.
  useOnOpened(() =>
    di.get(TiroTrackingServiceToken).trackViewEvent({
      category: 'item_impression_lumar_overview',
      label: `lumar_${name}_active`,
    }),
  );
  // A new repository at each render does no harm to paging: the place in the list is not kept in
  // it but comes with each call as last.
  return lumarRepository(di);
}
