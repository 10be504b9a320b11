import { StyleSheet } from 'react-native';
import { spacing } from '../themes/layout.ts';

/** What the rows of lists have in common. */
export const rowStyles = StyleSheet.create({
  texts: { flex: 1 },
  below: { marginTop: spacing.xs },
  /** As wide as its texts, but never at the cost of the whole row. */
  end: { flexShrink: 0, maxWidth: '55%', alignItems: 'flex-end' },
  picture: {
    width: 32,
    height: 32,
    marginHorizontal: spacing.m,
    alignItems: 'center',
    justifyContent: 'center',
  },
  arrow: { marginHorizontal: spacing.s },
});
