/*
 * Draws one month as a grid and lets a first and last day be chosen by press or by arrow keys. The
 * range belongs to the parent: a press hands the result of `choose` to `onChanged`, and the marks
 * move once the parent passes the new range back in. The one piece of state kept here is the day
 * the keyboard is at, which also decides the month in view, so the header buttons, the arrow keys
 * and a press all turn the calendar by setting it.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance, type ViewProps } from 'react-native';
import { monthOfYear, now } from 'sarvo_shared_core';
import { argb, LiveRegion, SarvoText, spacing, TappableIcon, useControlNames } from 'sarvo_ui';
import { Temporal } from 'temporal-polyfill';
import { CalendarDay } from './CalendarDay.tsx';
import { addMonths, isFromActiveMonth, weeksOf } from './calendar.ts';
import { choose, type DateRange } from './dateRange.ts';
import { Weekdays } from './Weekdays.tsx';

/**
 * A day after `lastDate` gets no `onPress`, and the arrow keys stop at it. There is no first date,
 * so nothing limits how far back the calendar goes.
 */
interface DateRangePickerProps {
  readonly range: DateRange;
  /** The last day that can be chosen. */
  readonly lastDate: Temporal.PlainDate;
  /**
   * The grid is six of these high whatever the month, so what lies below does not move when a
   * month with fewer weeks comes into view.
   */
  readonly dayHeight: number;
  readonly onChanged: (range: DateRange) => void;
}

/**
 * `compare` is static and needs no `this`, so it can be taken off the class. It gives -1, 0 or 1.
 */
const { compare } = Temporal.PlainDate;
/** How many days each key goes. */
const steps: Readonly<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 };

/** A calendar for the first and the last day of a range, month by month. */
export function DateRangePicker({ range, lastDate, dayHeight, onChanged }: DateRangePickerProps) {
  const names = useControlNames();
  /** The day that the keyboard is at. Its month is the one in view. */
  const [current, setCurrent] = useState(() => now().toPlainDate());
  // A ref and not state, since setting it must not draw anything by itself. It carries the news
  // from the key press to the render that follows.
  const isByKeys = useRef(false);
  // Passed as the ref of the current day. It is a new function on each render, so React calls it
  // again even when that day was already mounted, first with null for the old one. Without the
  // flag, a press on a header button would pull the focus away from that button into the grid.
  const takeFocus = (day: ViewInstance | null) => {
    if (!day || !isByKeys.current) return;
    isByKeys.current = false;
    day.focus();
  };
  // A key that is not in `steps`, such as Tab, is left to the platform. For an arrow,
  // `preventDefault` keeps the page from scrolling while the day moves.
  const onKeyDown: ViewProps['onKeyDown'] = (event) => {
    const days = steps[event.nativeEvent.key];
    if (days === undefined) return;
    event.preventDefault();
    const next = current.add({ days });
    isByKeys.current = true;
    // A step past the end lands on the last day instead of being dropped: with `lastDate` on the
    // 15th, ArrowDown on the 12th gives the 19th and so goes to the 15th. A step over the end of a
    // month, from 31 January to 1 February, turns the calendar too.
    setCurrent(compare(next, lastDate) > 0 ? lastDate : next);
  };
  const onPress = (date: Temporal.PlainDate) => {
    setCurrent(date);
    onChanged(choose(range, date));
  };
  const { start, end } = range;
  // Called just for days of the month in view, which is why `isInMonth` is fixed. The other days
  // become empty cells.
  const drawDay = (date: Temporal.PlainDate) => {
    const isStart = start?.equals(date) ?? false;
    const isEnd = end?.equals(date) ?? false;
    // Both ends count as inside. From the 3rd to the 6th, four days get the band, the 3rd with
    // round corners on its left and the 6th on its right; a range of a single day is round on both
    // sides. While one end is missing, there is no band.
    const isInside = start && end && compare(start, date) <= 0 && compare(date, end) <= 0;
    return (
      <View
        key={date.day}
        style={[styles.day, isInside && styles.band, isStart && styles.start, isEnd && styles.end]}
      >
        <CalendarDay
          ref={date.equals(current) ? takeFocus : undefined}
          date={date}
          height={dayHeight}
          isSelected={isStart || isEnd}
          isInMonth
          today={isInside ? 'plain' : 'ringed'}
          isReachable={date.equals(current)}
          onPress={compare(date, lastDate) > 0 ? undefined : () => onPress(date)}
        />
      </View>
    );
  };
  return (
    <View>
      <View style={styles.header}>
        <TappableIcon
          name="chevron_back_outline"
          label={names.previous}
          onPress={() => setCurrent(addMonths(current, -1))}
        />
        <LiveRegion text={monthOfYear(current)}>
          <SarvoText.header5>{monthOfYear(current)}</SarvoText.header5>
        </LiveRegion>
        <TappableIcon
          name="chevron_forward_outline"
          label={names.next}
          onPress={() => setCurrent(addMonths(current, 1))}
        />
      </View>
      <Weekdays lead={1} />
      <View style={{ height: 6 * dayHeight }} onKeyDown={onKeyDown}>
        {weeksOf(current, 1).map((week) => (
          <View key={String(week[0])} style={styles.week}>
            {week.map((date) =>
              isFromActiveMonth(date, current) ? drawDay(date) : <View key={date.day} style={styles.day} />,
            )}
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * `day` has `flex: 1` for the empty cells as well, so the first day of a month stays under its
 * weekday.
 */
const styles = StyleSheet.create({
  header: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.m,
  },
  week: { flexDirection: 'row' },
  day: { flex: 1, flexDirection: 'row' },
  band: { backgroundColor: argb(0xfff4cfd5) },
  start: { borderTopLeftRadius: 24, borderBottomLeftRadius: 24 },
  end: { borderTopRightRadius: 24, borderBottomRightRadius: 24 },
});
