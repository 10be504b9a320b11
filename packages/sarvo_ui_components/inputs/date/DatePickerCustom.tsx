import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { radius, useColorTheme } from 'sarvo_ui';
import type { Temporal } from 'temporal-polyfill';
import { Calendar, type CalendarOptions } from './Calendar.tsx';
import { isValidDate, isValidMonth } from './calendar.ts';
import { PickMonth } from './PickMonth.tsx';
import { PickYear } from './PickYear.tsx';

interface DatePickerCustomProps extends CalendarOptions {
  readonly initialDate: Temporal.PlainDate;
}

/** A calendar in a dialog, which closes with the chosen day or with nothing. */
export function DatePickerCustom(props: DatePickerCustomProps) {
  const { initialDate, firstDate, lastDate } = props;
  const bounds = { firstDate, lastDate };
  const { white } = useColorTheme();
  const window = useWindowDimensions();
  const [selectedDate, setSelectedDate] = useState(
    isValidDate(initialDate, bounds) ? initialDate : undefined,
  );
  const [month, setMonth] = useState(initialDate);
  const [view, setView] = useState<'calendar' | 'months' | 'years'>('calendar');
  const [hasRangeError, setRangeError] = useState(false);

  const showMonth = (wanted: Temporal.PlainDate) => {
    const isValid = isValidMonth(wanted, bounds);
    if (isValid) setMonth(wanted);
    setRangeError(!isValid);
    setView('calendar');
  };
  const select = (date: Temporal.PlainDate) => {
    setRangeError(false);
    setSelectedDate(date);
  };

  const list = { currentDate: month, onSelect: showMonth, onBack: () => setView('calendar') };
  const size = {
    width: Math.min(window.width - 16, 320),
    height: Math.min(window.height - 20, 446) + (hasRangeError ? 28 : 0),
  };
  return (
    <View testID="__DatePickerCustom__" style={[styles.box, size, { backgroundColor: white }]}>
      {view === 'months' && <PickMonth {...list} />}
      {view === 'years' && <PickYear {...list} {...bounds} />}
      {view === 'calendar' && (
        <Calendar
          {...props}
          month={month}
          selectedDate={selectedDate}
          hasRangeError={hasRangeError}
          onSelect={select}
          onMonthChanged={showMonth}
          onOpen={setView}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ box: { borderRadius: radius.m, overflow: 'hidden' } });
