import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { PageColumn } from '../../containers/PageColumn.tsx';
import { useInsets } from '../../utils/useInsets.ts';
import { footers } from './footers.ts';

interface BottomBarProps {
  readonly margin: ViewStyle;
  readonly children: ReactNode;
}

/** Holds its child at the bottom of the page, above its footer and what the phone itself shows there. */
export function BottomBar({ margin, children }: BottomBarProps) {
  const paddingBottom = useInsets().bottom + Math.max(0, ...useBloc(footers));
  return (
    <PageColumn style={[styles.area, { paddingBottom }]}>
      <View style={margin}>{children}</View>
    </PageColumn>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
});
