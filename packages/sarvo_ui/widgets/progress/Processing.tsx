/*
 * Puts the loading text beside a row of dots and moves the lit one along with a timer, in the
 * colours of the platform theme.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { spacing } from '../../themes/layout.ts';
import { usePlatformTheme } from '../../themes/PlatformTheme.tsx';
import { SarvoText } from '../text/SarvoText.tsx';

/**
 * Both the keys and the positions that `lit` is compared with; its length sets where the count
 * starts over.
 */
const dots = [0, 1, 2] as const;

/** "Loading" and three dots that light up in turn. */
export function Processing() {
  const [lit, setLit] = useState(0);
  const { primaryColor, dividerColor } = usePlatformTheme();
  const l10n = useL10n(L10nSarvoUi);
  useEffect(() => {
    // Counts from the latest state, because the effect runs once and would otherwise see 0 for
    // ever. After 2 comes 3 % 3 = 0, so a round takes 600 ms.
    const timer = setInterval(() => setLit((dot) => (dot + 1) % dots.length), 200);
    return () => clearInterval(timer);
  }, []);
  return (
    <View style={styles.row}>
      <SarvoText.subtitle2>{l10n.loading}</SarvoText.subtitle2>
      <View style={styles.dots}>
        {dots.map((dot) => (
          <View
            key={dot}
            style={[styles.dot, { backgroundColor: dot === lit ? primaryColor : dividerColor }]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  dots: { flexDirection: 'row', marginLeft: spacing.xs },
  dot: { width: 4, height: 4, borderRadius: 2, marginLeft: 4, marginBottom: 3 },
});
