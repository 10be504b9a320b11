/*
 * Draws one day of a month as a rounded button and picks its colours from what holds for it:
 * selected, today, outside the month or not to be chosen. There is no flag for the last of these;
 * a missing `onPress` disables the day and takes it out of the tab order.
 */
import { memo, type Ref } from 'react';
import { Pressable, StyleSheet, type ViewInstance } from 'react-native';
import { formatDate, now } from 'sarvo_shared_core';
import { ownColors, pressedState, SarvoText, useColorTheme } from 'sarvo_ui';
import type { Temporal } from 'temporal-polyfill';

interface CalendarDayProps {
  readonly ref?: Ref<ViewInstance> | undefined;
  /**
   * `memo` compares it by identity, so an equal date in a new object draws the day again.
   */
  readonly date: Temporal.PlainDate;
  readonly height: number;
  readonly isSelected: boolean;
  readonly isInMonth: boolean;
  /** How today is told from the other days. */
  readonly today?: 'coloured' | 'ringed' | 'plain';
  /** The keyboard stops at it. */
  readonly isReachable: boolean;
  /** Left out for days that can't be chosen. */
  readonly onPress: ((date: Temporal.PlainDate) => void) | undefined;
}

/** A day to tap. A calendar has 126 of them: only those that change are drawn again. */
export const CalendarDay = memo(function CalendarDay({
  ref,
  date,
  height,
  isSelected,
  isInMonth,
  today = 'coloured',
  isReachable,
  onPress,
}: CalendarDayProps) {
  const colors = useColorTheme();
  const isToday = now().toPlainDate().equals(date);
  const isDisabled = onPress === undefined;
  const open = isInMonth ? colors.textPrimary : colors.textSecondary;
  const plain = isDisabled ? colors.grey5 : open;
  // Being today outranks being disabled or outside the month, but only for "coloured"; otherwise
  // today's number looks like any other.
  const unselected = isToday && today === 'coloured' ? colors.textBrand : plain;
  const color = isSelected && !isDisabled ? colors.textInverse : unselected;
  // "coloured" has the ring as well as the brand colour, "ringed" the ring alone. Once the day is
  // selected, the filled background replaces it.
  const ring =
    isToday && today !== 'plain' && !isSelected ? { borderWidth: 2, borderColor: colors.grey4 } : undefined;
  return (
    <Pressable
      ref={ref}
      role="button"
      aria-label={formatDate(date, 'd LLLL yyyy')}
      {...pressedState(isSelected)}
      tabIndex={isReachable && !isDisabled ? 0 : -1}
      disabled={isDisabled}
      testID={`__day_${date.day}__`}
      onPress={() => onPress?.(date)}
      style={[
        styles.day,
        { height, borderRadius: height / 2 },
        isSelected && [ownColors, { backgroundColor: colors.primary }],
        ring,
      ]}
    >
      <SarvoText.body2 color={color}>{date.day}</SarvoText.body2>
    </Pressable>
  );
});

const styles = StyleSheet.create({ day: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
