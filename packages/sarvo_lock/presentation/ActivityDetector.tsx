/*
 * Passes touches on its children and events from the typing stream to one callback.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { typing } from 'sarvo_ui';

interface ActivityDetectorProps {
  readonly onActivity: () => void;
  readonly children: ReactNode;
}

/** Notes every touch, whatever it is for, and all that is typed. */
export function ActivityDetector({ onActivity, children }: ActivityDetectorProps) {
  // The effect subscribes once per mount, yet this calls the latest onActivity.
  const note = useEffectEvent(onActivity);
  useEffect(() => {
    const typed = typing.subscribe(() => note());
    return () => typed.unsubscribe();
  }, []);
  const onTouch = () => {
    onActivity();
    // Claiming the touch here, in the capture phase, would keep it from the children.
    return false;
  };
  return (
    <View style={styles.app} onStartShouldSetResponderCapture={onTouch}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
