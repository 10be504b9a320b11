import { Pressable, StyleSheet, View } from 'react-native';
import { formatDate, now } from 'sarvo_shared_core';
import { SarvoText, useColorTheme } from 'sarvo_ui';
import type { Temporal } from 'temporal-polyfill';
import { type DateBounds, isFromActiveMonth, isValidDate, weeksOf } from './calendar.ts';

interface MonthViewProps extends DateBounds {
  readonly month: Temporal.PlainDate;
  readonly selectedDate: Temporal.PlainDate;
  /** The month is the one in view; the keyboard and screen readers pass by the others. */
  readonly isCurrent: boolean;
  readonly dayHeight: number;
  readonly onSelect: (date: Temporal.PlainDate) => void;
  readonly testID: string;
}

/** One month's days, a week a row. */
export function MonthView(props: MonthViewProps) {
  const { month, selectedDate, isCurrent, dayHeight, onSelect, testID, ...bounds } = props;
  return (
    <View
      testID={testID}
      aria-hidden={!isCurrent}
      importantForAccessibility={isCurrent ? 'auto' : 'no-hide-descendants'}
    >
      {weeksOf(month).map((week) => (
        <View key={String(week[0])} style={styles.week}>
          {week.map((date) => (
            <Day
              key={date.day}
              date={date}
              height={dayHeight}
              isSelected={selectedDate.equals(date)}
              isInMonth={isFromActiveMonth(date, month)}
              isReachable={isCurrent}
              onPress={isValidDate(date, bounds) ? () => onSelect(date) : undefined}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

interface DayProps {
  readonly date: Temporal.PlainDate;
  readonly height: number;
  readonly isSelected: boolean;
  readonly isInMonth: boolean;
  readonly isReachable: boolean;
  /** Left out for days that can't be chosen. */
  readonly onPress: (() => void) | undefined;
}

function Day({ date, height, isSelected, isInMonth, isReachable, onPress }: DayProps) {
  const colors = useColorTheme();
  const isToday = now().toPlainDate().equals(date);
  const isDisabled = onPress === undefined;
  const plain = isInMonth && !isDisabled ? colors.textPrimary : colors.grey5;
  const color = isSelected && !isDisabled ? colors.textInverse : isToday ? colors.textBrand : plain;
  const ring = isToday && !isSelected ? { borderWidth: 2, borderColor: colors.grey6 } : undefined;
  return (
    <Pressable
      role="button"
      aria-label={formatDate(date, 'd LLLL yyyy')}
      aria-pressed={isSelected}
      tabIndex={isReachable && !isDisabled ? 0 : -1}
      disabled={isDisabled}
      testID={`__day_${date.day}__`}
      onPress={onPress}
      style={[
        styles.day,
        { height, borderRadius: height / 2 },
        isSelected && { backgroundColor: colors.primary },
        ring,
      ]}
    >
      <SarvoText.body2 color={color}>{date.day}</SarvoText.body2>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  day: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
