/*
 * Draws a placeholder card: a round picture beside four short lines, and below them two rows with
 * a bar at either end. It takes no data and holds no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { radius, SarvoShimmer, ShimmerTypography, spacing, useColorTheme } from 'sarvo_ui';

/** The shape of a card while the first ones are on the way. */
export function FinancialCardShimmer() {
  const { white } = useColorTheme();
  // The words in the arrays below serve as keys and are not shown.
  return (
    <View style={[styles.card, { backgroundColor: white }]}>
      <SarvoShimmer isLoading>
        <View style={styles.header}>
          <View style={[styles.picture, { backgroundColor: white }]} />
          <View>
            {['title', 'number', 'label', 'amount'].map((line) => (
              <ShimmerTypography key={line} size="thin" width={140} />
            ))}
          </View>
        </View>
        <View style={styles.footer}>
          {['amount', 'date'].map((line) => (
            <View key={line} style={styles.row}>
              <ShimmerTypography size="thin" width={67} />
              <ShimmerTypography size="thin" width={67} />
            </View>
          ))}
        </View>
      </SarvoShimmer>
    </View>
  );
}

/**
 * The radius of 28 is half of 56, which makes the picture a circle. Margin, padding and corners
 * equal those of ErrorCard; keep them alike, so that the frame stays put when loading fails.
 */
const styles = StyleSheet.create({
  card: { marginVertical: 6, padding: spacing.m, borderRadius: radius.m },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, minHeight: 96 },
  picture: { width: 56, height: 56, borderRadius: 28 },
  footer: { gap: spacing.m, paddingTop: spacing.m },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
