import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  View,
} from 'react-native';
import { useIsOnTop } from 'sarvo_core';
import { motion } from '../utils/motion.ts';
import { nativeDriver } from '../utils/nativeDriver.ts';
import { snapping } from '../utils/snapping.ts';
import { MouseArrows } from './MouseArrows.tsx';
import { PageDots, pageDotsHeight } from './PageDots.tsx';

interface PagedCarouselProps<T> {
  readonly pages: readonly T[];
  readonly keyOf: (page: T) => string;
  readonly drawPage: (page: T, index: number) => ReactNode;
  /** Of each page. */
  readonly width: number;
  /** How much of its neighbours can be seen at either side of a page. */
  readonly peek?: number;
  /** The one in front. It turns to another as this changes. */
  readonly page?: number;
  /**
   * Milliseconds until the next page comes by itself; it waits for the customer when left out, and once they have
   * touched, pointed at or focused any of the pages.
   */
  readonly interval?: number;
  /** Pages grow as they come and shrink as they go. */
  readonly hasDepth?: boolean;
  readonly onPageChanged?: ((index: number) => void) | undefined;
}

/** How much smaller a page is when the next one has taken its place. */
const shrinking = 0.3;

/** Pages side by side, one at a time, with dots under them. */
export function PagedCarousel<T>(props: PagedCarouselProps<T>) {
  const { pages, keyOf, drawPage, width, peek = 0, page = 0, interval, hasDepth, onPageChanged } = props;
  const list = useRef<ScrollViewInstance>(null);
  const [offset] = useState(() => new Animated.Value(0));
  const [current, setCurrent] = useState(page);
  const [isHeld, setHeld] = useState(false);
  // Under another page, nobody sees what comes.
  const isOnTop = useIsOnTop();
  const count = pages.length;

  useEffect(() => {
    if (count < 2 || interval === undefined || isHeld || !isOnTop) return;
    const turn = () => {
      if (motion.isReduced || motion.isReadOut) return;
      const next = (current + 1) % count;
      // The first follows the last at once, without passing those between.
      list.current?.scrollTo({ x: next * width, animated: next > 0 });
    };
    const timer = setInterval(turn, interval);
    return () => clearInterval(timer);
  }, [current, count, width, interval, isHeld, isOnTop]);

  const show = useEffectEvent((next: number) => {
    setCurrent(next);
    list.current?.scrollTo({ x: next * width, animated: false });
  });
  useLayoutEffect(() => {
    if (isOnTop) show(current);
  }, [width, isOnTop]);
  // The customer has turned to it by themselves otherwise, and may still be at it.
  useLayoutEffect(() => {
    if (page !== current) show(page);
  }, [page]);

  // Browsers don't scroll what another screen hides.
  const isHidden = useRef(false);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const wasHidden = isHidden.current;
    isHidden.current = nativeEvent.layout.width === 0;
    if (wasHidden && !isHidden.current) list.current?.scrollTo({ x: current * width, animated: false });
  };

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Browsers may stop short of a page that has only come while another screen hides them all.
    if (!isOnTop) return;
    const next = Math.round(nativeEvent.contentOffset.x / width);
    if (next === current || pages[next] === undefined) return;
    setCurrent(next);
    onPageChanged?.(next);
  };
  const scaleOf = (index: number) =>
    offset.interpolate({
      inputRange: [index - 1, index, index + 1].map((place) => place * width),
      outputRange: [1 - shrinking, 1, 1 - shrinking],
      extrapolate: 'clamp',
    });
  const turnTo = (next: number) => list.current?.scrollTo({ x: next * width });
  const hold = () => setHeld(true);
  return (
    <View onTouchStart={hold} onPointerEnter={hold} onFocus={hold}>
      <Animated.ScrollView
        ref={list}
        onLayout={onLayout}
        tabIndex={0}
        {...(peek ? snapping(width, peek) : { horizontal: true, pagingEnabled: true })}
        contentContainerStyle={{ paddingHorizontal: peek }}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          ...nativeDriver,
          listener: follow,
        })}
      >
        {pages.map((page, index) => (
          <Animated.View
            key={keyOf(page)}
            // What stands below belongs to the one in front. Pages that come by themselves are links, all of them at hand.
            aria-hidden={interval === undefined && index !== current}
            style={[{ width }, hasDepth && { transform: [{ scale: scaleOf(index) }] }]}
          >
            {drawPage(page, index)}
          </Animated.View>
        ))}
      </Animated.ScrollView>
      {count > 1 && (
        <>
          <PageDots count={count} current={current} onTurn={turnTo} />
          <MouseArrows
            hasPrevious={current > 0}
            hasNext={current < count - 1}
            onTurn={(direction) => turnTo(current + direction)}
            footHeight={pageDotsHeight}
          />
        </>
      )}
    </View>
  );
}
