import { StyleSheet, View } from 'react-native';
import type { ReachableProps } from './ReachableProps.ts';

/** Content that fingers and screen readers can be kept out of. */
export function Reachable({ isReachable, children }: ReachableProps) {
  return (
    <View aria-hidden={!isReachable} style={[styles.area, !isReachable && styles.untouchable]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 }, untouchable: { pointerEvents: 'none' } });
