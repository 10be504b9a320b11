/*
 * Shows a calendar in a dialog and gives the caller the chosen range, or nothing if the customer
 * cancels. The choice lives in the dialog's own state, which starts from the caller's range and
 * may lack either end. Apply is the step from such a draft to a `FullRange`, which the caller can
 * use as a period.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { type SarvoNavigator, useEntry } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { mediumDate, now } from 'sarvo_shared_core';
import {
  LiveRegion,
  ModalPage,
  PrimaryButton,
  radius,
  SarvoText,
  spacing,
  TertiaryButton,
  useColorTheme,
  usePageWidth,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { type DateRange, DateRangePicker } from 'sarvo_ui_components';
import { type FullRange, latestEnd } from '../../domain/TransactionsPeriod.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';

/** Has the customer choose the first and the last day of a period. */
export const chooseDateRange = (navigator: SarvoNavigator, range: DateRange) =>
  navigator.showDialog<FullRange>(() => <DateRangePickerDialog initialRange={range} />, {
    name: 'date-range-picker',
  });

function DateRangePickerDialog({ initialRange }: { readonly initialRange: DateRange }) {
  // What `close` is given becomes the result of `showDialog`. Cancel gives nothing, which
  // `TransactionsScreen` takes as no change.
  const { close } = useEntry();
  const { white, textPrimary, textSecondary } = useColorTheme();
  const l10n = useL10n(L10nTiroCards);
  // The caller's range is only the starting value; each change in the calendar replaces the draft,
  // and nothing reaches the caller before Apply.
  const [{ start, end }, setRange] = useState(initialRange);
  // The last day on offer. While a start still lacks its end, `latestEnd` sets the limit instead;
  // with both chosen it is today again, so that a new start can be picked on any day up to now.
  const today = now().toPlainDate();
  // Leaves a small margin on both sides and stops at 328. The height of a day follows from it: 328
  // gives 41, and 300 gives 37, rounded down.
  const width = Math.min(usePageWidth() - 2 * spacing.s, 328);
  // A missing day is stood in for by its label, both in the visible line and in the text of the
  // live region.
  const first = start ? mediumDate(start) : l10n.tiroCardsTransactionStartDate;
  const last = end ? mediumDate(end) : l10n.tiroCardsTransactionEndDate;
  // Apply has no handler until both days are there, so it cannot close the dialog with half a
  // range.
  return (
    <ModalPage isDismissible label={l10n.tiroCardsTransactionRangeFilter}>
      <ScrollView style={[styles.card, { width, backgroundColor: white }]} testID="__dateRangePicker__">
        <DateRangePicker
          range={{ start, end }}
          lastDate={start && !end ? latestEnd(start, today) : today}
          dayHeight={Math.floor(width / 8)}
          onChanged={setRange}
        />
        <LiveRegion text={`${first} - ${last}`} style={styles.range}>
          <SarvoText.body2 color={start ? textPrimary : textSecondary}>{first}</SarvoText.body2>
          <SarvoText.body2> - </SarvoText.body2>
          <SarvoText.body2 color={end ? textPrimary : textSecondary}>{last}</SarvoText.body2>
        </LiveRegion>
        <SarvoText.caption2 color={textSecondary} textAlign="center" style={styles.hint}>
          {l10n.tiroCardsTransactionRangeFilterWarning}
        </SarvoText.caption2>
        <VerticalButtonsLayout
          primaryButton={
            <PrimaryButton
              text={l10n.tiroCardsApply}
              onPressed={start && end && (() => close({ start, end }))}
              testID="__applyRangeButton__"
            />
          }
          tertiaryButton={<TertiaryButton text={l10n.tiroCardsCancel} onPressed={() => close()} />}
        />
      </ScrollView>
    </ModalPage>
  );
}

const styles = StyleSheet.create({
  // The calendar needs more of a narrow screen than other dialogs.
  card: { flexGrow: 0, marginHorizontal: -spacing.m, borderRadius: radius.m, paddingHorizontal: spacing.s },
  range: { flexDirection: 'row', justifyContent: 'center', paddingTop: spacing.m },
  hint: { paddingTop: spacing.s, paddingHorizontal: spacing.m },
});
