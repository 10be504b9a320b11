/*
 * Adds pull to refresh to a scroll view by cloning it with a RefreshControl, so no view is put
 * around it. Scroll positions also go to the scroll report.
 */
import { cloneElement, type ReactElement } from 'react';
import { RefreshControl, type ScrollViewProps } from 'react-native';
import { useColorTheme } from 'sarvo_ui';
import { useScrollReport } from '../scaffold/scrollReport.ts';
import { type RefreshProps, useRefresh } from './useRefresh.ts';

interface PullToRefreshProps extends RefreshProps {
  /** The scroll view or list itself. */
  readonly children: ReactElement<ScrollViewProps>;
}

/** Loads a screen anew when the customer pulls its content down. */
export function PullToRefresh(props: PullToRefreshProps) {
  const { grey2 } = useColorTheme();
  const reportScroll = useScrollReport();
  const { isRefreshing, refresh } = useRefresh(props);
  // Comes after the hooks, which React needs in the same order on each render.
  if (!props.enabled) return props.children;
  const { onScroll } = props.children.props;
  return cloneElement(props.children, {
    scrollEventThrottle: 16,
    // The clone replaces the child's own onScroll, so that one has to be called from here.
    onScroll: (event) => {
      reportScroll(event.nativeEvent.contentOffset.y);
      onScroll?.(event);
    },
    refreshControl: (
      <RefreshControl refreshing={isRefreshing} onRefresh={refresh} colors={[grey2]} tintColor={grey2} />
    ),
  });
}
