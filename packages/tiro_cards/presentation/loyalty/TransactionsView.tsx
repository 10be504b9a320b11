/*
 * Draws the transactions of one kind below three chips that narrow them to ten days, thirty days
 * or a range of dates. It keeps no state: taps go out through `onPeriod` and `onChooseRange`, and
 * the chips are drawn from the `period` that comes back. A period that is an object is a range,
 * and only then does a read-only field with its dates appear above the list.
 */
import { StyleSheet, View } from 'react-native';
import type { PagedList } from 'sarvo_bloc';
import { useL10n } from 'sarvo_l10n';
import { intervalTo } from 'sarvo_shared_core';
import { DayDivider, InputText, SelectableChip, spacing, TappableIcon } from 'sarvo_ui';
import { InfoBody, Mascot, PagedView, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import type { CardTransaction, PointsKind } from '../../domain/CardTransaction.ts';
import type { TransactionsPeriod } from '../../domain/TransactionsPeriod.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { TransactionTile } from './TransactionTile.tsx';

interface TransactionsViewProps {
  readonly kind: PointsKind;
  /**
   * Undefined when no chip is selected, and so no period is chosen.
   */
  readonly period: TransactionsPeriod | undefined;
  readonly list: PagedList<CardTransaction>;
  readonly onPeriod: (period: TransactionsPeriod | undefined) => void;
  /**
   * Carries no value, unlike `onPeriod`: the range is known only once the customer has applied one
   * in the dialog.
   */
  readonly onChooseRange: () => void;
}

/**
 * Depends on the order of the list, as the divider gets this row's moment together with that of
 * the row before it. The first row has no predecessor, hence the optional access.
 */
const drawRow = (transaction: CardTransaction, _: number, previous: CardTransaction | undefined) => (
  <>
    <DayDivider date={transaction.at} previous={previous?.at} />
    <TransactionTile transaction={transaction} />
  </>
);

export function TransactionsView(props: TransactionsViewProps) {
  const { kind, period, list, onPeriod, onChooseRange } = props;
  const l10n = useL10n(L10nTiroCards);
  // Undefined for the fixed periods as well as for none. Its text is the key of the field below,
  // so another range makes a new field that takes its `initValue` afresh; a field that reads this
  // only when it is mounted would otherwise go on showing the old dates.
  const range = typeof period === 'object' ? period : undefined;
  /** A chip that is tapped again leaves all periods. */
  const chip = (label: string, isSelected: boolean, choose: () => void) => (
    <SelectableChip
      label={label}
      isSelected={isSelected}
      onTap={isSelected ? () => onPeriod(undefined) : choose}
    />
  );
  // Once a range is chosen, its chip clears it instead of opening the dialog. The field and its
  // calendar icon are then the way to change the dates.
  return (
    <SarvoScaffold
      appBar={
        <SarvoAppBar
          title={kind === 'earning' ? l10n.tiroCardsLoyaltyEarnedPoints : l10n.tiroCardsLoyaltyRedeemedPoints}
        />
      }
      body={
        <>
          <View style={styles.chips}>
            {chip(l10n.tiroCardsTransactionTenDaysFilter, period === 'tenDays', () => onPeriod('tenDays'))}
            {chip(l10n.tiroCardsTransactionThirtyDaysFilter, period === 'thirtyDays', () =>
              onPeriod('thirtyDays'),
            )}
            {chip(l10n.tiroCardsTransactionRangeFilter, range !== undefined, onChooseRange)}
          </View>
          {range && (
            <InputText
              key={JSON.stringify(range)}
              label={l10n.tiroCardsTransactionRangeFilter}
              initValue={intervalTo(range.start, range.end)}
              isReadOnly
              showCounter={false}
              onTap={onChooseRange}
              suffix={
                <TappableIcon
                  name="calendar_outline"
                  label={l10n.tiroCardsTransactionRangeFilter}
                  onPress={onChooseRange}
                />
              }
              testID="__dateRangeField__"
            />
          )}
          <PagedView
            list={list}
            screenName="credit_card_loyalty_transactions"
            empty={
              <InfoBody
                customImage={<Mascot pose="search_fail" size={136} />}
                title={l10n.tiroCardsNoResultsFound}
                subtitle={l10n.tiroCardsTransactionNoResultsFound}
              />
            }
            renderItem={drawRow}
          />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: spacing.s,
    // Little at the sides, so that most phones show all three in a row.
    paddingVertical: spacing.m,
    paddingHorizontal: spacing.s,
  },
});
