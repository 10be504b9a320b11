/*
 * Shows pages side by side in a paging scroll view that is drawn once its room has been measured.
 * Scrolling drives two things: the animated offset, which scales the pages, and a listener, which
 * works out the current page. The dots merely scroll the list; the page number then changes
 * through the same listener as after a swipe.
 */
import { useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import { nativeDriver } from 'sarvo_ui';
import { CarouselPage, type PageContent } from './CarouselPage.tsx';
import { PageDots } from './PageDots.tsx';

interface CarouselProps {
  readonly pages: readonly PageContent[];
  /**
   * Called when the page changes, not for the first page at the start.
   */
  readonly onPageChanged: (page: number) => void;
}

/** How much smaller a page is when the next one has taken its place. */
const shrinking = 0.3;

/** Pages as wide as the screen, the one in the middle at its full size. */
export function Carousel({ pages, onPageChanged }: CarouselProps) {
  const list = useRef<ScrollViewInstance>(null);
  // The initializer runs once, so one animated value lasts through all renders.
  const [offset] = useState(() => new Animated.Value(0));
  const [room, setRoom] = useState<{ readonly width: number; readonly height: number }>();
  const [page, setPage] = useState(0);
  const width = room?.width ?? 0;

  // The page turns at the halfway point: at a width of 400, an x of 590 is still page 1 and 610 is
  // page 2. A pull past the edge, say x = -250, rounds to -1, finds no page and is ignored.
  const follow = (x: number) => {
    const next = Math.round(x / width);
    if (next === page || pages[next] === undefined) return;
    setPage(next);
    onPageChanged(next);
  };
  // For page 1 at a width of 400, the scale is 0.7 at 0, 1 at 400 and 0.7 at 800, so 0.85 at 200.
  // Clamping keeps pages further away at 0.7.
  const scaleOf = (index: number) =>
    offset.interpolate({
      inputRange: [index - 1, index, index + 1].map((place) => place * width),
      outputRange: [1 - shrinking, 1, 1 - shrinking],
      extrapolate: 'clamp',
    });
  return (
    <>
      <View
        style={styles.room}
        onLayout={({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout)}
      >
        {room && (
          <Animated.ScrollView
            ref={list}
            tabIndex={0}
            horizontal
            pagingEnabled
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
              ...nativeDriver,
              listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
                follow(nativeEvent.contentOffset.x),
            })}
          >
            {pages.map((content, index) => (
              <Animated.View
                key={content.testID}
                aria-hidden={index !== page}
                style={[room, { transform: [{ scale: scaleOf(index) }] }]}
              >
                <CarouselPage {...content} room={room} />
              </Animated.View>
            ))}
          </Animated.ScrollView>
        )}
      </View>
      <PageDots
        count={pages.length}
        page={page}
        onTurn={(next) => list.current?.scrollTo({ x: next * width })}
      />
    </>
  );
}

const styles = StyleSheet.create({ room: { flex: 1 } });
