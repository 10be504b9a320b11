/*
 * Draws four shimmering tiles in place of content, with every tile measured from the width of the
 * page. `LoadingView` works out the size, and `LoadingViewItem` divides it into grey bars.
 */
import { StyleSheet, View } from 'react-native';
import { SarvoShimmer, spacing, useColorTheme, usePageWidth } from 'sarvo_ui';

/** Stands for what is still to come. */
export function LoadingView() {
  const { grey7 } = useColorTheme();
  // At a width of 360, a tile is given a height of 360 / 2.4 = 150.
  const width = usePageWidth() - 2 * spacing.xs;
  return (
    <View style={[styles.tiles, { backgroundColor: grey7 }]}>
      {['1', '2', '3', '4'].map((tile) => (
        <LoadingViewItem key={tile} width={width} height={width / 2.4} />
      ))}
    </View>
  );
}

function LoadingViewItem({ width, height }: { readonly width: number; readonly height: number }) {
  const { white, grey5 } = useColorTheme();
  // A plain function that returns an element, not a component. Corners are square unless a radius
  // is given.
  const bar = (barWidth: number, barHeight: number, borderRadius = 0) => (
    <View style={{ width: barWidth, height: barHeight, borderRadius, backgroundColor: grey5 }} />
  );
  // The 8 taken off make room for the margin of 4 on each side: 360 by 150 gives a box of 352 by
  // 142. The first bar is 150 high, and the tile's hidden overflow cuts it.
  return (
    <View style={[styles.tile, { width: width - 8, height: height - 8, backgroundColor: white }]}>
      <SarvoShimmer isLoading>
        <View style={styles.row}>
          {bar(width / 4, height)}
          <View style={{ gap: height / 20, paddingTop: height / 12 }}>
            {bar(width / 4, 8)}
            {bar(width / 2, 8)}
            <View style={styles.row}>
              {bar(width / 4, height / 5, 16)}
              {bar(width / 4, height / 5, 16)}
            </View>
            <View style={styles.row}>
              {bar(width / 8, height / 5, 16)}
              {bar(width / 6, height / 5, 16)}
            </View>
          </View>
        </View>
      </SarvoShimmer>
    </View>
  );
}

/**
 * Tiles that don't fit the screen are cut off, as nothing here scrolls.
 */
const styles = StyleSheet.create({
  tiles: { flex: 1, overflow: 'hidden', paddingHorizontal: 4, paddingTop: 12 },
  tile: { margin: 4, borderRadius: 16, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: 8 },
});
