/*
 * Lays out one month for choosing a date, with a field for typing or a header with the month and
 * the year on top, and the buttons at the bottom. The month and the chosen date belong to the
 * parent: taps, typing and page turns go up through the callbacks and come back as props. Only
 * whether the typing is unfinished is kept here. Confirming closes the entry with the chosen date,
 * cancelling with nothing.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEntry } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { formatDate } from 'sarvo_shared_core';
import {
  HorizontalButtonsLayout,
  LiveRegion,
  PrimaryButton,
  SarvoText,
  SecondaryButton,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import type { Temporal } from 'temporal-polyfill';
import { L10nSarvoUiComponents } from '../../l10n/L10nSarvoUiComponents.ts';
import { CalendarHeader } from './CalendarHeader.tsx';
import type { DateBounds } from './calendar.ts';
import { MonthPages } from './MonthPages.tsx';
import { TypedDate } from './TypedDate.tsx';
import { Weekdays } from './Weekdays.tsx';

export interface CalendarOptions extends DateBounds {
  /** "calendar" offers a field for typing the date in place of the month and the year. */
  readonly entryMode: 'calendar' | 'calendarOnly';
  /** A pattern like "dd/MM/yyyy". */
  readonly dateFormat: string;
}

interface CalendarProps extends CalendarOptions {
  /**
   * Its day need not be the first: the picker passes the initial date itself, or a date that was
   * typed.
   */
  readonly month: Temporal.PlainDate;
  /**
   * Undefined as long as nothing is chosen, which also keeps the confirm button off.
   */
  readonly selectedDate: Temporal.PlainDate | undefined;
  readonly dayHeight: number;
  /** A month was asked for that has no day to choose. */
  readonly hasRangeError: boolean;
  readonly onSelect: (date: Temporal.PlainDate) => void;
  /**
   * The parent may refuse: it then leaves `month` as it was and sets `hasRangeError`.
   */
  readonly onMonthChanged: (month: Temporal.PlainDate) => void;
  readonly onOpen: (list: 'months' | 'years') => void;
}

/** The date picker's main view: the days of a month, over the buttons that end it. */
export function Calendar(props: CalendarProps) {
  const { entryMode, dateFormat, firstDate, lastDate, month, selectedDate } = props;
  const { onSelect, onMonthChanged, onOpen } = props;
  const bounds = { firstDate, lastDate };
  const { close } = useEntry();
  const colors = useColorTheme();
  const l10n = useL10n(L10nSarvoUiComponents);
  // Holds the confirm button back, or a date typed in part would close the dialog with the one
  // chosen before.
  const [isUnfinished, setUnfinished] = useState(false);
  const onTyped = (date: Temporal.PlainDate) => {
    // The month has to go first, as its handler also moves the chosen day into that month. With
    // the 31st kept and 5 March typed, it chooses 31 March, and `onSelect` then puts the 5th in
    // its place; the other way round, the 31st would stay.
    onMonthChanged(date);
    onSelect(date);
  };
  // Stays the same function while `onSelect` does: the days are memoized, and a new handler passed
  // down to them would draw them all again.
  const selectDay = useCallback(
    (date: Temporal.PlainDate) => {
      // A tapped day takes the place of whatever was being typed, so confirming is possible again.
      setUnfinished(false);
      onSelect(date);
    },
    [onSelect],
  );
  const rangeError = props.hasRangeError
    ? l10n.invalidDateText(formatDate(firstDate, dateFormat), formatDate(lastDate, dateFormat))
    : undefined;
  return (
    <View style={styles.column}>
      {entryMode === 'calendar' ? (
        <TypedDate {...bounds} dateFormat={dateFormat} onTyped={onTyped} onUnfinished={setUnfinished} />
      ) : (
        <CalendarHeader month={month} onMonth={() => onOpen('months')} onYear={() => onOpen('years')} />
      )}
      <View style={[styles.line, { backgroundColor: colors.grey7 }]} />
      <Weekdays />
      <MonthPages
        {...bounds}
        month={month}
        selectedDate={selectedDate}
        dayHeight={props.dayHeight}
        onSelect={selectDay}
        onMonthChanged={onMonthChanged}
      />
      <LiveRegion text={rangeError}>
        {rangeError && (
          <SarvoText.caption2 color={colors.textError} textAlign="center" style={styles.error}>
            {rangeError}
          </SarvoText.caption2>
        )}
      </LiveRegion>
      <View style={styles.buttons}>
        <HorizontalButtonsLayout
          widePadding
          secondaryButton={
            <SecondaryButton text={l10n.cancel} testID="__cancelButton__" onPressed={() => close()} />
          }
          primaryButton={
            <PrimaryButton
              text={l10n.confirm}
              testID="__confirmDateButton__"
              onPressed={isUnfinished || selectedDate === undefined ? undefined : () => close(selectedDate)}
            />
          }
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  line: { height: 1 },
  error: { paddingVertical: spacing.xs, paddingHorizontal: spacing.s },
  buttons: { marginTop: 'auto' },
});
