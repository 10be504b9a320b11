/*
 * Draws the weeks of one month for a page of the calendar. The month is worked out from the first
 * date and the page number, then split into weeks, and a day outside the bounds is drawn without
 * `onPress`. It keeps no state: the selected day comes from the parent and a press goes back to it
 * through `onSelect`.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Temporal } from 'temporal-polyfill';
import { CalendarDay } from './CalendarDay.tsx';
import { addMonths, type DateBounds, isFromActiveMonth, isValidDate, weeksOf } from './calendar.ts';

interface MonthViewProps extends DateBounds {
  /** Counted from that of the first date. */
  readonly page: number;
  readonly selectedDate: Temporal.PlainDate | undefined;
  /** The month is the one in view; the keyboard and screen readers pass by the others. */
  readonly isCurrent: boolean;
  readonly dayHeight: number;
  readonly onSelect: (date: Temporal.PlainDate) => void;
  readonly testID: string;
}

/** One month's days, a week a row. */
export function MonthView(props: MonthViewProps) {
  // What is left over in `bounds` is the first and the last date.
  const { page, selectedDate, isCurrent, dayHeight, onSelect, testID, ...bounds } = props;
  const { firstDate } = bounds;
  // Page 0 is the month of `firstDate`: from 15 March 2020, page 11 is February 2021. The memo
  // compares `firstDate` by identity, so an equal but new date object works the weeks out again.
  const month = useMemo(() => addMonths(firstDate, page), [firstDate, page]);
  const weeks = useMemo(() => weeksOf(month), [month]);
  return (
    <View
      testID={testID}
      aria-hidden={!isCurrent}
      importantForAccessibility={isCurrent ? 'auto' : 'no-hide-descendants'}
    >
      {weeks.map((week) => (
        <View key={String(week[0])} style={styles.week}>
          {week.map((date) => (
            <CalendarDay
              key={date.day}
              date={date}
              height={dayHeight}
              isSelected={selectedDate?.equals(date) ?? false}
              isInMonth={isFromActiveMonth(date, month)}
              isReachable={isCurrent}
              onPress={isValidDate(date, bounds) ? onSelect : undefined}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
});
