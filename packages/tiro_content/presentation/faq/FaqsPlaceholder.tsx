import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SarvoProgressIndicator, spacing } from 'sarvo_ui';

/** As high as the window: what stands below comes into sight with the questions, and never moves under a finger. */
export function FaqsPlaceholder() {
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.all, { height }]}>
      <SarvoProgressIndicator />
    </View>
  );
}

const styles = StyleSheet.create({ all: { alignItems: 'center', padding: spacing.l } });
