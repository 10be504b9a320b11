import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { spacing } from '../themes/layout.ts';
import { Figure } from '../widgets/text/Figure.tsx';
import { SarvoText } from '../widgets/text/SarvoText.tsx';

interface OfferTextProps {
  readonly label: string;
  /** Empty when the offer has none. */
  readonly amount: string;
  readonly amountStyle: 'header5' | 'header6';
  readonly description: string;
  readonly button: ReactElement;
}

/** What an offer says, with its button at the bottom. */
export function OfferText(props: OfferTextProps) {
  const { label, amount, amountStyle, description, button } = props;
  const { textSecondary } = useColorTheme();
  return (
    <View style={styles.texts}>
      <SarvoText.subtitle2 overflow="ellipsis">{label}</SarvoText.subtitle2>
      <View style={[styles.next, styles.amount]}>
        <Figure size={amountStyle}>{amount}</Figure>
      </View>
      <SarvoText.body2 color={textSecondary} style={styles.next}>
        {description}
      </SarvoText.body2>
      <View style={styles.button}>{button}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as its content, which phones would forget with `flex: 1`.
  texts: { flexGrow: 1, flexShrink: 1, alignItems: 'flex-start' },
  next: { marginTop: spacing.xs },
  amount: { alignSelf: 'stretch' },
  button: { marginTop: 'auto', maxWidth: '100%' },
});
