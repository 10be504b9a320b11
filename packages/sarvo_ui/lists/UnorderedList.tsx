/*
 * Draws texts as a bulleted list, with list roles that tell screen readers what the plain views
 * are.
 */
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { SarvoText } from '../widgets/text/SarvoText.tsx';

/**
 * The bullet is a text of its own, hidden from screen readers, so that they read only the item.
 */
export function UnorderedList({ items }: { readonly items: readonly string[] }) {
  const { textSecondary } = useColorTheme();
  return (
    <View role="list">
      {items.map((item, index) => (
        <View key={String(index)} role="listitem" style={styles.item}>
          <View aria-hidden>
            <SarvoText.body2 color={textSecondary}>{'•  '}</SarvoText.body2>
          </View>
          <SarvoText.body2 color={textSecondary} style={styles.text}>
            {item}
          </SarvoText.body2>
        </View>
      ))}
    </View>
  );
}

/**
 * Shrinking makes a long item wrap beside its bullet, which stays at the first line.
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'flex-start' },
  text: { flexShrink: 1 },
});
