import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useIsNew } from 'sarvo_core';
import { radius, useColorTheme } from 'sarvo_ui';
import type { Temporal } from 'temporal-polyfill';
import { Calendar, type CalendarOptions } from './Calendar.tsx';
import { isValidMonth, nearestDate } from './calendar.ts';
import { PickMonth } from './PickMonth.tsx';
import { PickYear } from './PickYear.tsx';

interface DatePickerCustomProps extends CalendarOptions {
  /** Within the bounds. */
  readonly initialDate: Temporal.PlainDate;
  /** Nothing is chosen as it opens, so that nobody confirms a day that is not their own; the years come first. */
  readonly isUnknown?: boolean;
}

/** On a phone held sideways, the days leave room for what stands above and below them. */
const aroundDays = 200;
/** With less room than this for a day, as in a page that is zoomed, the calendar scrolls. */
const leastDayHeight = 28;

/** A calendar in a dialog, which closes with the chosen day or with nothing. */
export function DatePickerCustom(props: DatePickerCustomProps) {
  const { initialDate, isUnknown = false, firstDate, lastDate } = props;
  const bounds = { firstDate, lastDate };
  const { white } = useColorTheme();
  const window = useWindowDimensions();
  const [selectedDate, setSelectedDate] = useState(isUnknown ? undefined : initialDate);
  /** Kept for months that have it, on the way through shorter ones. */
  const [day, setDay] = useState(initialDate.day);
  const [month, setMonth] = useState(initialDate);
  const [view, setView] = useState<'calendar' | 'months' | 'years'>(isUnknown ? 'years' : 'calendar');
  const isNew = useIsNew(view);
  const [hasRangeError, setRangeError] = useState(false);

  const showMonth = (wanted: Temporal.PlainDate) => {
    const isValid = isValidMonth(wanted, bounds);
    if (isValid) {
      setMonth(wanted);
      // Or a day that is out of sight would be the one that is confirmed.
      setSelectedDate((chosen) => chosen && nearestDate(wanted.with({ day }), bounds));
    }
    setRangeError(!isValid);
    setView('calendar');
  };
  const select = useCallback((date: Temporal.PlainDate) => {
    setRangeError(false);
    setSelectedDate(date);
    setDay(date.day);
  }, []);

  const list = { currentDate: month, onSelect: showMonth, onBack: () => setView('calendar') };
  const height = Math.min(window.height - 20, 446);
  const dayHeight = Math.max(leastDayHeight, Math.min(40, (height - aroundDays) / 6));
  const calendarHeight = aroundDays + 6 * dayHeight;
  const size = { width: Math.min(window.width - 16, 320), height: height + (hasRangeError ? 28 : 0) };
  return (
    <View
      testID="__DatePickerCustom__"
      style={[styles.box, isNew && styles.untouchable, size, { backgroundColor: white }]}
    >
      {view === 'months' && <PickMonth {...list} />}
      {view === 'years' && <PickYear {...list} {...bounds} />}
      {view === 'calendar' && (
        <ScrollView
          // Or iPhones would take the finger that turns the months for their own scrolling.
          scrollEnabled={calendarHeight > size.height + 1}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ height: Math.max(size.height, calendarHeight) }}
        >
          <Calendar
            {...props}
            month={month}
            selectedDate={selectedDate}
            dayHeight={dayHeight}
            hasRangeError={hasRangeError}
            onSelect={select}
            onMonthChanged={showMonth}
            onOpen={setView}
          />
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: radius.m, overflow: 'hidden' },
  untouchable: { pointerEvents: 'box-only' },
});
