/*
 * Draws a dark frame over the camera picture, built from flexible panes around a clear square. The
 * panes above and below share the height left over, those beside it the width, which keeps the
 * square in the middle. Touches pass through to what lies beneath.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { argb, SarvoText, spacing, useColorTheme } from 'sarvo_ui';

/** Darkens the picture but for a square in its middle, where the code belongs. */
export function ScanWindow({ hint }: { readonly hint: string }) {
  const { white } = useColorTheme();
  const { width, height } = useWindowDimensions();
  // Leaves at least 30 on either side and takes no more than half the height. A window of 390 by
  // 844 gives min(330, 422) = 330; one of 800 by 600 gives min(740, 300) = 300.
  const side = Math.min(width - 60, height / 2);
  const mark = { borderColor: white };
  return (
    <View style={styles.area}>
      <View style={[styles.dark, styles.above]}>
        <SarvoText.subtitle2 color={white} textAlign="center">
          {hint}
        </SarvoText.subtitle2>
      </View>
      <View style={[styles.row, { height: side }]}>
        <View style={styles.dark} />
        <View style={{ width: side }}>
          <View style={[styles.mark, mark, { top: 0, left: 0, borderTopWidth: 2, borderLeftWidth: 2 }]} />
          <View style={[styles.mark, mark, { top: 0, right: 0, borderTopWidth: 2, borderRightWidth: 2 }]} />
          <View
            style={[styles.mark, mark, { bottom: 0, left: 0, borderBottomWidth: 2, borderLeftWidth: 2 }]}
          />
          <View
            style={[styles.mark, mark, { bottom: 0, right: 0, borderBottomWidth: 2, borderRightWidth: 2 }]}
          />
        </View>
        <View style={styles.dark} />
      </View>
      <View style={styles.dark} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  dark: { flex: 1, backgroundColor: argb(0x80000000) },
  above: { justifyContent: 'flex-end', paddingHorizontal: 36, paddingBottom: spacing.l },
  row: { flexDirection: 'row' },
  mark: { position: 'absolute', width: 50, height: 50 },
});
