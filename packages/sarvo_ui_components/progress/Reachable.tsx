import { StyleSheet, View } from 'react-native';
import { IsOutOfReach } from 'sarvo_ui';
import type { ReachableProps } from './ReachableProps.ts';

/**
 * Content that fingers, keys and screen readers can be kept out of. The phone has a view of it also while it is in reach:
 * one that came and went would take a field out with it, and so its focus and the keyboard.
 */
export function Reachable({ isReachable, children }: ReachableProps) {
  return (
    <View
      aria-hidden={!isReachable}
      collapsable={false}
      style={[styles.area, !isReachable && styles.untouchable]}
    >
      <IsOutOfReach value={!isReachable}>{children}</IsOutOfReach>
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 }, untouchable: { pointerEvents: 'none' } });
