import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface ActivityDetectorProps {
  readonly onActivity: () => void;
  readonly children: ReactNode;
}

/** Notes every touch, whatever it is for. */
export function ActivityDetector({ onActivity, children }: ActivityDetectorProps) {
  const note = () => {
    onActivity();
    return false;
  };
  return (
    <View style={styles.app} onStartShouldSetResponderCapture={note}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
