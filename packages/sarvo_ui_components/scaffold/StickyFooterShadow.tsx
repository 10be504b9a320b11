import { cloneElement, Fragment, type ReactElement, type ReactNode, useState } from 'react';
import {
  Animated,
  Easing,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
} from 'react-native';
import { argb, useFollowing, useIsLowWindow, usePlatformTheme } from 'sarvo_ui';
import { PullToRefresh } from '../refresh/PullToRefresh';
import type { RefreshProps } from '../refresh/useRefresh.ts';
import { BottomSpace } from './BottomSpace.tsx';
import { DismissKeyboardOnScroll } from './DismissKeyboardOnScroll.tsx';
import { dismissKeyboard } from './dismissKeyboard';
import { Footer } from './Footer.tsx';
import { useScrollReport } from './scrollReport.ts';

interface Footed {
  readonly footer?: ReactNode;
  /** Pulling the content down loads it anew. */
  readonly refresh?: Omit<RefreshProps, 'enabled'>;
  /** Finds what scrolls. */
  readonly testID?: string | undefined;
}

type StickyFooterShadowProps = Footed &
  (
    | { readonly content: ReactNode; readonly list?: undefined }
    /** For content that scrolls by itself, such as a `FlatList`, or a `ScrollView` that does more than that. */
    | { readonly content?: undefined; readonly list: ReactElement<ScrollViewProps> }
  );

/**
 * Content that scrolls, and mostly a footer that stays and casts a shadow on what lies under it. In a low window the
 * footer is the end of what scrolls.
 */
export function StickyFooterShadow({ footer, content, list, refresh, testID }: StickyFooterShadowProps) {
  const [showShadow, setShowShadow] = useState(false);
  const isLow = useIsLowWindow();
  const reportScroll = useScrollReport();
  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    list?.props.onScroll?.(event);
    const { nativeEvent } = event;
    reportScroll(nativeEvent.contentOffset.y);
    const isBetween = isBetweenEnds(nativeEvent);
    if (isBetween !== undefined) setShowShadow(isBetween);
  };
  const scroll = { onScroll, scrollEventThrottle: 16, style: styles.scroll, ...(testID && { testID }) };
  const end = isLow && footer;
  const scrolling = list ? (
    cloneElement(list, { ...scroll, ...(end && endingIn(end, list)) })
  ) : (
    <ScrollView
      {...scroll}
      tabIndex={0}
      bounces={refresh !== undefined}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    >
      {content}
      {end}
    </ScrollView>
  );
  return (
    <DismissKeyboardOnScroll style={styles.column}>
      {refresh ? (
        <PullToRefresh {...refresh} enabled>
          {scrolling}
        </PullToRefresh>
      ) : (
        scrolling
      )}
      <Footer onStartShouldSetResponder={leaveField}>
        {!isLow && (
          <>
            <Shadow isShown={showShadow} />
            {footer}
          </>
        )}
      </Footer>
      <BottomSpace />
    </DismissKeyboardOnScroll>
  );
}

/** Without headers that stick: they would take as much room. */
const endingIn = (end: ReactNode, { props: { children } }: ReactElement<ScrollViewProps>): object =>
  children
    ? {
        stickyHeaderIndices: [],
        children: [<Fragment key="content">{children}</Fragment>, <Fragment key="end">{end}</Fragment>],
      }
    : { stickySectionHeadersEnabled: false, ListFooterComponent: <>{end}</> };

/**
 * A tap on a grey button leaves the field, which then says what is wrong with it. Browsers do that by themselves, and
 * would press a button that is no longer grey when the finger leaves it.
 */
function leaveField(): boolean {
  if (Platform.OS !== 'web') dismissKeyboard();
  return false;
}

/** Nothing is told while the content is pulled past one of its ends. */
function isBetweenEnds({
  contentOffset,
  contentSize,
  layoutMeasurement,
}: NativeScrollEvent): boolean | undefined {
  const end = contentSize.height - layoutMeasurement.height;
  const { y } = contentOffset;
  if (y < 0 || y > Math.ceil(end)) return undefined;
  // Browsers scroll by fractions and may stop just short of the end.
  return y > 0 && y < end - 1;
}

function Shadow({ isShown }: { readonly isShown: boolean }) {
  const { canvasColor } = usePlatformTheme();
  const opacity = useFollowing(isShown ? 1 : 0, { duration: 500, easing: Easing.linear });
  const look = {
    opacity,
    backgroundColor: canvasColor,
    boxShadow: `0 -2px 4px ${argb(0x26000000)}, 0 4px 0 ${canvasColor}`,
  };
  return <Animated.View testID="__stickyFooterShadow__" style={[styles.shadow, look]} />;
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  scroll: { flex: 1 },
  // Room for a page that has nothing to show yet.
  content: { flexGrow: 1 },
  shadow: { position: 'absolute', top: 0, left: 0, right: 0, height: 4, pointerEvents: 'none' },
});
