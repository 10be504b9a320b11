/*
 * Draws a fixed toolbar above a scrolling body and changes the toolbar as the body moves. Each
 * scroll event becomes one of three depths held in state, and the depth decides the colours, the
 * title and the shadow. With a header the toolbar starts red and untitled, takes the title, then
 * turns white once the header is nearly gone. Without a header it is white and titled from the
 * start, and only the shadow comes with scrolling.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useEntry } from 'sarvo_core';
import {
  radius,
  SarvoIconButton,
  SarvoText,
  spacing,
  useColorTheme,
  useControlNames,
  useInsets,
} from 'sarvo_ui';
import { StickyFooterShadow } from 'sarvo_ui_components';

interface OverviewFrameProps {
  readonly title: string;
  /** What the screen is about, white on red. It scrolls away, and the title takes its place. */
  readonly header?: ReactNode;
  readonly children: ReactNode;
}

/**
 * The title appears only beyond this offset: at 40 it is still hidden, at 41 it shows.
 */
const titleOffset = 40;
/**
 * Serves both as the header's least height and as the base of the scroll threshold, so a change
 * here moves both together.
 */
const headerHeight = 176;

/** The frame of a product's overview. */
export function OverviewFrame({ title, header, children }: OverviewFrameProps) {
  const { primary, white } = useColorTheme();
  const insets = useInsets();
  const names = useControlNames();
  const { close } = useEntry();
  // Keeps the step and not the offset, so scrolling within one step sets the same value and React
  // need not render again.
  const [depth, setDepth] = useState<'top' | 'title' | 'content'>('top');
  const isRed = header !== undefined && depth !== 'content';
  const color = isRed ? white : primary;
  const onScroll = (offset: number) => {
    // Without a header the limit is 0, so the first bit of scrolling leads straight to `content`
    // and `title` is never used.
    const isPastHeader = offset > (header === undefined ? 0 : headerHeight - spacing.m);
    // The deepest step has to be tested first, because an offset past the header is past
    // `titleOffset` too. With a header, 30 gives `top` and 176 gives `content`.
    setDepth(isPastHeader ? 'content' : offset > titleOffset ? 'title' : 'top');
  };
  return (
    <View style={styles.page}>
      <View
        style={[
          { paddingTop: insets.top, backgroundColor: isRed ? primary : white },
          depth === 'content' && styles.raised,
        ]}
      >
        <View style={styles.toolbar}>
          <View style={styles.leading}>
            <SarvoIconButton
              icon="arrow_back_outline"
              color={color}
              label={names.back}
              onPressed={() => close()}
              testID="__BaseAppBarBackButton__"
            />
          </View>
          {(header === undefined || depth !== 'top') && (
            <SarvoText.subtitle1
              role="heading"
              aria-level={1}
              color={color}
              overflow="ellipsis"
              style={styles.title}
            >
              {title}
            </SarvoText.subtitle1>
          )}
        </View>
      </View>
      <StickyFooterShadow
        list={
          <ScrollView
            tabIndex={0}
            contentContainerStyle={styles.content}
            onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
          >
            {header !== undefined && (
              <View style={{ backgroundColor: primary }}>
                <View style={styles.header}>{header}</View>
                <View style={[styles.edge, { backgroundColor: white }]} />
              </View>
            )}
            {children}
          </ScrollView>
        }
      />
    </View>
  );
}

/**
 * `raised` needs its `zIndex` for the shadow to fall over the body, which comes later in the tree.
 * `edge` is the white strip whose round top corners let the red behind it show.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  toolbar: { flexDirection: 'row', alignItems: 'center', height: 56 },
  raised: { zIndex: 1, boxShadow: '0 1px 4px rgba(125, 125, 125, 0.25)' },
  leading: { width: 56, alignItems: 'center' },
  title: { flex: 1, paddingRight: spacing.m },
  // Room for what went wrong, where there is nothing else to show.
  content: { flexGrow: 1 },
  header: { minHeight: headerHeight, paddingHorizontal: spacing.m, paddingBottom: spacing.s },
  edge: { height: spacing.m, borderTopLeftRadius: radius.l, borderTopRightRadius: radius.l },
});
