/*
 * Turns the scroll offset into the look of a header. The offset is clamped to `shrinkOffset`,
 * which sets the header's height, the depth of the coloured band and what `builder` is told. In a
 * tall window the header lies over the scroll view, whose content is padded down by the header's
 * full height. In a low window it is the first thing inside the scroll view and keeps its full
 * size.
 */
import { type ReactElement, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import {
  argb,
  type Color,
  SarvoIconButton,
  SarvoText,
  useColorTheme,
  useControlNames,
  useInsets,
  useIsLowWindow,
} from 'sarvo_ui';
import { RoundAppBarPainter } from './RoundAppBarPainter.tsx';

interface SarvoFlexibleAppBarProps {
  readonly title: string;
  readonly backgroundColor?: Color;
  /**
   * The height at rest, without the top inset. It should be at least `collapsedHeight`: the header
   * never gets lower than that, while the content starts at this height.
   */
  readonly expandedHeight?: number;
  readonly actions?: readonly ReactElement[];
  /** Draws what stands on the band, told how far the header has collapsed and whether content lies under it. */
  readonly builder: (shrinkOffset: number, overlapsContent: boolean) => ReactNode;
  /** The content, which scrolls under the header. */
  readonly children: ReactNode;
  readonly testID?: string;
  readonly scrollableTestID?: string;
}

const toolbarHeight = 56;
/**
 * The least height, again without the top inset. It leaves 164 - 56 = 108 under the toolbar,
 * enough for the band at its deepest, 15 + 85 = 100.
 */
const collapsedHeight = 164;
/** The band deepens only so far. */
const deepest = 85;
const blue = argb(0xff0077c8);

/**
 * A coloured header that collapses while the content below it scrolls up. In a low window, which it would cover, it
 * leaves with the content.
 */
export function SarvoFlexibleAppBar({
  title,
  backgroundColor = blue,
  expandedHeight = 340,
  actions,
  builder,
  children,
  testID,
  scrollableTestID,
}: SarvoFlexibleAppBarProps) {
  const { white, textInverse } = useColorTheme();
  // The raw scroll position, which can be negative while iOS bounces at the top and can run far
  // past `expandedHeight`.
  const [offset, setOffset] = useState(0);
  const insets = useInsets();
  const names = useControlNames();
  const navigator = useNavigator();
  const isLow = useIsLowWindow();
  // With an `expandedHeight` of 340, an offset of -20 gives 0, 100 gives 100 and 900 gives 340.
  const shrinkOffset = isLow ? 0 : Math.max(0, Math.min(offset, expandedHeight));
  // Going by the defaults, 100 scrolled leaves 240 plus the inset, and from 176 on the height
  // stays at 164 plus the inset. `shrinkOffset` still grows to 340 after that, so `builder` must
  // cope with values past the point where the header stops shrinking.
  const height = insets.top + Math.max(collapsedHeight, expandedHeight - shrinkOffset);
  const header = (
    <View style={[styles.header, !isLow && styles.over, { height, backgroundColor: white }]} testID={testID}>
      <View style={{ paddingTop: insets.top, backgroundColor }}>
        <View style={styles.toolbar}>
          <View style={styles.side}>
            <SarvoIconButton
              icon="arrow_back_outline"
              color={white}
              label={names.back}
              onPressed={() => navigator.maybePop()}
            />
          </View>
          <SarvoText.header6
            role="heading"
            aria-level={1}
            color={textInverse}
            textAlign="center"
            overflow="ellipsis"
            style={styles.title}
          >
            {title}
          </SarvoText.header6>
          <View style={[styles.side, styles.actions]}>{actions}</View>
        </View>
      </View>
      <View style={styles.area}>
        <View style={StyleSheet.absoluteFill}>
          <RoundAppBarPainter
            height={15 + Math.min(shrinkOffset, deepest)}
            curveDepth={40}
            color={backgroundColor}
          />
        </View>
        {builder(shrinkOffset, !isLow && offset > expandedHeight - collapsedHeight)}
      </View>
    </View>
  );
  // The padding is the full height at rest, not the current one, or the content would move twice
  // for each scroll step. Until the header is at its lowest it shrinks as fast as the content
  // rises, so the two edges stay together; past that, content slides under it and
  // `overlapsContent` turns true. The header comes after the scroll view so that it is drawn on
  // top.
  return (
    <View style={styles.page}>
      <ScrollView
        tabIndex={0}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.y)}
        contentContainerStyle={!isLow && { paddingTop: insets.top + expandedHeight }}
        testID={scrollableTestID}
      >
        {isLow && header}
        {children}
      </ScrollView>
      {!isLow && header}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { overflow: 'hidden' },
  over: { position: 'absolute', top: 0, left: 0, right: 0 },
  toolbar: { flexDirection: 'row', alignItems: 'center', height: toolbarHeight },
  side: { minWidth: toolbarHeight, alignItems: 'center' },
  actions: { flexDirection: 'row', justifyContent: 'flex-end' },
  title: { flex: 1 },
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
