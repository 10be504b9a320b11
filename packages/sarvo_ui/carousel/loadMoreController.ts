import type { ScrollViewProps } from 'react-native';

const defaultThreshold = 0.7;

/**
 * For a list that grows: `<FlatList {...loadMoreController(loadNextPage)} />`.
 * Called on every move beyond the threshold; the screen ignores it while a page loads or none is left.
 */
export function loadMoreController(
  onLoadMore: () => void,
  threshold = defaultThreshold,
): Pick<ScrollViewProps, 'onScroll' | 'scrollEventThrottle'> {
  return {
    scrollEventThrottle: 16,
    onScroll({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) {
      const end = contentSize.height - layoutMeasurement.height;
      if (contentOffset.y > threshold * end) onLoadMore();
    },
  };
}
