/*
 * Shows a row of full-width pages in a paging scroll view and moves on to the next after each
 * interval. The page number comes from the scroll offset, whether a finger or the timer moved it.
 * The timer therefore only scrolls: the scroll events that follow update the page, which redraws
 * the dots and starts a fresh interval.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Pressable,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { motion, spacing, useColorTheme } from 'sarvo_ui';

interface AutoCarouselProps<T> {
  readonly items: readonly T[];
  /**
   * Has to be unique among the items, as it becomes the React key of the page.
   */
  readonly keyOf: (item: T) => string;
  /** What a page shows, for screen readers. */
  readonly labelOf: (item: T) => string;
  readonly draw: (item: T) => ReactNode;
  /** Milliseconds until the next page comes by itself. */
  readonly interval: number;
  readonly onPageChanged?: ((page: number) => void) | undefined;
  readonly onTap?: ((item: T, page: number) => void) | undefined;
  readonly testID: string;
}

/** Pages as wide as the screen that turn by themselves, unless the customer wants things to keep still. */
export function AutoCarousel<T>(props: AutoCarouselProps<T>) {
  const { items, keyOf, labelOf, draw, interval, onPageChanged, onTap, testID } = props;
  const { width } = useWindowDimensions();
  const pages = useRef<ScrollViewInstance>(null);
  const [page, setPage] = useState(0);
  const count = items.length;

  // Depends on the page, so a swipe by hand also restarts the wait and the new page gets its full
  // interval. With fewer than two pages there is nothing to turn to and no timer starts.
  useEffect(() => {
    if (count < 2) return;
    // The remainder leads from the last page back to the first: with 3 pages, page 2 gives (2 + 1)
    // % 3 = 0 and so offset 0. Reduced motion is read at each tick, so a change of that setting
    // takes effect without a new render.
    const turn = () => {
      if (!motion.isReduced) pages.current?.scrollTo({ x: ((page + 1) % count) * width });
    };
    const timer = setInterval(turn, interval);
    return () => clearInterval(timer);
  }, [page, count, width, interval]);

  const follow = (x: number) => {
    // Rounding switches pages halfway: at a width of 400, offset 190 is still page 0 and offset
    // 210 is page 1.
    const next = Math.round(x / width);
    // Scroll events keep coming during a swipe, so a page that is already current is not reported
    // again. The bounds drop offsets from pulling past either end.
    if (next === page || next < 0 || next >= count) return;
    setPage(next);
    onPageChanged?.(next);
  };
  return (
    <View>
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      >
        {items.map((item, index) => (
          <Pressable
            key={keyOf(item)}
            role={onTap && 'button'}
            aria-label={labelOf(item)}
            onPress={onTap && (() => onTap(item, index))}
            testID={testID}
            style={[styles.page, { width }]}
          >
            {draw(item)}
          </Pressable>
        ))}
      </ScrollView>
      {count > 1 && <Dots count={count} page={page} />}
    </View>
  );
}

function Dots({ count, page }: { readonly count: number; readonly page: number }) {
  const { primary, grey6 } = useColorTheme();
  return (
    <View style={styles.dots} aria-hidden>
      {Array.from({ length: count }, (_, index) => (
        <View
          key={String(index)}
          style={[styles.dot, { backgroundColor: index === page ? primary : grey6 }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: spacing.m },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6, marginTop: spacing.s },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
