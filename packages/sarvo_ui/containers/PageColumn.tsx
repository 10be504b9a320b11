import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pageWidth } from '../themes/layout.ts';

interface PageColumnProps {
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** Holds its children as wide as a page is: of what reaches from edge to edge, the part that is read. */
export function PageColumn({ style, children }: PageColumnProps) {
  return <View style={[styles.column, style]}>{children}</View>;
}

const styles = StyleSheet.create({ column: { width: '100%', maxWidth: pageWidth, alignSelf: 'center' } });
