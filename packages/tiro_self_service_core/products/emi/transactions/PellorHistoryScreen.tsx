/*
 * Shows a card's history in two tabs, each with its own paged list from the EMI repository.
 * `useHistory` gets a function that fetches a page, and `RelTransactionsView` draws the resulting
 * list with a row chosen here. Transactions may lead to an instalment plan through
 * `usePellorActions`, repayments open in place to show their details, and authorisations lead
 * nowhere. Paying is offered below both tabs where there is a gateway.
 */
import { StyleSheet, View } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { shortTime } from 'sarvo_shared_core';
import { LinkButton, ListItemRow, ListItemRowExpandable, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, TabbedPages } from 'sarvo_ui_components';
import type { ContractsRouteArgs } from 'tiro_domain';
import { hasGateway } from '../../../gateway/hasGateway.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatDay, formatExactMoney, formatMoney } from '../../../page/formatFact.ts';
import { OpenedFacts } from '../../../page/OpenedFacts.tsx';
import { RepayButton } from '../../../page/RepayButton.tsx';
import { NothingYet } from '../../../statements/NothingYet.tsx';
import { RelTransactionsView } from '../../../transactions/RelTransactionsView.tsx';
import { useHistory } from '../../../transactions/useHistory.ts';
import type { EmiAuthorizationItem, EmiHistoryItem } from '../EmiAccount.ts';
import { emiRepository } from '../emiRepository.ts';
import { pellorBlue } from '../pellorBlue.ts';
import { usePellorActions } from '../usePellorActions.ts';
import { PellorTransactionRow } from './PellorTransactionRow.tsx';

/**
 * Shared by both lists, so whatever `RelTransactionsView` does with the name, it can't tell the
 * tabs apart by it.
 */
const screenName = 'pellor_transaction_history';

/** What was booked on a Pellor card, and apart from that what shops have asked for and not collected yet. */
export function PellorHistoryScreen({ accountNumber }: ContractsRouteArgs) {
  const l10n = useL10n(L10nTiroSelfService);
  const { onRepay } = usePellorActions(accountNumber);
  // The text key `approved` titles the transactions and `booked` the authorisations, so go by the
  // content when changing a tab. Without a gateway the bottom bar gets `hasGateway` itself, a
  // falsy value, in place of the button.
  return (
    <SarvoScaffold
      testID="__PellorTransactionHistoryScreen__"
      appBar={<SarvoAppBar title={l10n.transactionHistory} backgroundColor={pellorBlue} />}
      body={
        <TabbedPages
          pages={[
            { title: l10n.approved, content: <Transactions accountNumber={accountNumber} /> },
            {
              title: l10n.booked,
              content: <Authorizations accountNumber={accountNumber} />,
              testID: '__pellorTransactionHistoryBookedButton__',
            },
          ]}
        />
      }
      bottomNavigationBar={
        hasGateway && <RepayButton onPressed={onRepay} testID="__PellorTransactionHistoryScreenPayNow__" />
      }
    />
  );
}

function Transactions({ accountNumber }: ContractsRouteArgs) {
  const repository = useRepository();
  // This hook is called here and in the screen above; both calls build their actions from the same
  // account number.
  const { planOpener, onToggle } = usePellorActions(accountNumber);
  // The fetching function is a new one on each render. The account number beside it is a plain
  // string that compares equal from one render to the next.
  const list = useHistory<EmiHistoryItem>(
    (page) => repository.getTransactions(accountNumber, page),
    accountNumber,
  );
  return (
    <RelTransactionsView
      {...{ list, screenName }}
      renderItem={(transaction) => {
        // Undefined where the plan is off or there never was one. Both kinds of row take that as
        // having no link, so the decision is made in one place.
        const openPlan = planOpener(transaction);
        // A repayment needs a row that expands, and its plan is reached by a link within it. For
        // any other type the whole row is the link.
        return transaction.type === 'repayment' ? (
          <RepaymentRow repayment={transaction} onToggle={onToggle} onPlan={openPlan} />
        ) : (
          <PellorTransactionRow transaction={transaction} onTap={openPlan} hasLink />
        );
      }}
    />
  );
}

// As near to the title as a finger can tell the two apart.
const styles = StyleSheet.create({ link: { alignItems: 'flex-start', marginTop: -spacing.s } });

/**
 * The row keeps no state of its own: it passes on each opening or closing through `onToggle`, and
 * leaves the plan to `onPlan`.
 */
interface RepaymentRowProps {
  readonly repayment: EmiHistoryItem;
  readonly onToggle: (isExpanded: boolean) => void;
  /** Left out where it belongs to none. */
  readonly onPlan: (() => void) | undefined;
}

/** What the customer has paid back. */
function RepaymentRow({ repayment, onToggle, onPlan }: RepaymentRowProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // The default title fills in only for undefined, so an empty title would stay empty.
  const { id, title = l10n.emiYourPurchase, amount, currency, processingTime: time } = repayment;
  // Many rows carry the same words for their link, so its label adds the title to tell them apart.
  // Date and time come from one timestamp and are left out together if it is missing, while the
  // transaction number is shown regardless.
  return (
    <ListItemRowExpandable
      title={title}
      value={formatMoney(amount, currency)}
      onToggle={onToggle}
      link={
        onPlan && (
          <View style={styles.link}>
            <LinkButton
              text={l10n.viewDetails}
              label={`${l10n.viewDetails}: ${title}`}
              onPressed={onPlan}
              testID={`__emiListItem_viewDetails__${id}`}
            />
          </View>
        )
      }
      expandedContent={
        <OpenedFacts
          headline={{ label: l10n.paidAmount, value: formatExactMoney(amount, currency) }}
          facts={[
            ...(time
              ? [
                  { label: l10n.date, value: formatDay(time) },
                  { label: l10n.time, value: shortTime(time) },
                ]
              : []),
            { label: l10n.transactionNumber, value: id },
          ]}
        />
      }
    />
  );
}

function Authorizations({ accountNumber }: ContractsRouteArgs) {
  const l10n = useL10n(L10nTiroSelfService);
  const repository = useRepository();
  // Pages through a list of its own, separate from the transactions, so neither tab's paging moves
  // the other's.
  const list = useHistory<EmiAuthorizationItem>(
    (page) => repository.getAuthorizations(accountNumber, page),
    accountNumber,
  );
  // `direction` doubles as a key of the translations, so a new direction needs a text of the same
  // name. If it is missing, `debit` is used. The amount and its currency are read from the same
  // `holdAmount`, and the row has no arrow because it leads nowhere.
  return (
    <RelTransactionsView
      {...{ list, screenName }}
      empty={<NothingYet title={l10n.noAvailableAuthorizations} />}
      renderItem={({ direction = 'debit', cardAcceptorName = l10n.unknownMerchant, holdAmount }) => (
        <ListItemRow
          title={`${l10n[direction]} ${l10n.requestedBy} ${cardAcceptorName}`}
          value={formatMoney(holdAmount.value, holdAmount.currency)}
          testID={`__bookedListItem_${cardAcceptorName}`}
          showArrow={false}
        />
      )}
    />
  );
}

/**
 * Calls `useSarvoCore`, so it is a hook itself and must be called unconditionally at the top of a
 * component.
 */
function useRepository() {
  const { di } = useSarvoCore();
  return emiRepository(di);
}
