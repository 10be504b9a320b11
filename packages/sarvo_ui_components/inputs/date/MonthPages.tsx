import { startTransition, useCallback, useDeferredValue, useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Temporal } from 'temporal-polyfill';
import { addMonths, type DateBounds, monthsBetween } from './calendar.ts';
import { MonthView } from './MonthView.tsx';
import { useMonthSwipe } from './useMonthSwipe.ts';

interface MonthPagesProps extends DateBounds {
  readonly month: Temporal.PlainDate;
  readonly selectedDate: Temporal.PlainDate | undefined;
  readonly dayHeight: number;
  readonly onSelect: (date: Temporal.PlainDate) => void;
  /** The customer turned to another month. */
  readonly onMonthChanged: (month: Temporal.PlainDate) => void;
}

/** The months that have a day to choose, one below the other, with one in view. */
export function MonthPages({ month, onSelect, onMonthChanged, ...days }: MonthPagesProps) {
  const { firstDate, lastDate, dayHeight } = days;
  const monthHeight = 6 * dayHeight;
  const page = monthsBetween(firstDate, month);
  const lastPage = monthsBetween(firstDate, lastDate);
  const { place, isPulled, handlers } = useMonthSwipe({
    page,
    lastPage,
    pageHeight: monthHeight,
    onPageChanged: (next) => onMonthChanged(addMonths(firstDate, next)),
  });
  const select = useCallback(
    (date: Temporal.PlainDate) => {
      if (!isPulled.current) onSelect(date);
    },
    [isPulled, onSelect],
  );
  // Slow phones take long to draw a month: the calendar opens without one, then comes that in view, then its
  // neighbours, which are there before a swipe brings them in.
  const [reach, setReach] = useState(-1);
  useEffect(() => {
    if (reach < 1) startTransition(() => setReach(reach + 1));
  }, [reach]);
  const middle = useDeferredValue(page);
  const drawn = [middle - 1, middle, middle + 1].filter(
    (other) => Math.abs(other - middle) <= reach && other >= 0 && other <= lastPage,
  );
  return (
    <View style={[styles.window, untouched, { height: monthHeight }]} {...handlers}>
      <Animated.View style={{ transform: [{ translateY: Animated.multiply(place, -1) }] }}>
        {drawn.map((other) => (
          <View key={other} style={[styles.page, { top: other * monthHeight }]}>
            <MonthView
              {...days}
              testID={`Month_${other}`}
              page={other}
              isCurrent={other === page}
              onSelect={select}
            />
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

// Or the browser scrolls its page instead.
const untouched = { touchAction: 'none', overscrollBehavior: 'contain' } as ViewStyle;
const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  page: { position: 'absolute', width: '100%' },
});
