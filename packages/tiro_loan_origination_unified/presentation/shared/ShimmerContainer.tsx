import { StyleSheet, View } from 'react-native';
import { SarvoShimmer, useColorTheme } from 'sarvo_ui';

/** Stands for a round picture until it is loaded, and is as large as its place. */
export function ShimmerContainer() {
  const { white } = useColorTheme();
  return (
    <SarvoShimmer isLoading style={styles.place}>
      <View style={[styles.circle, { backgroundColor: white }]} />
    </SarvoShimmer>
  );
}

const styles = StyleSheet.create({
  place: { width: '100%', height: '100%' },
  circle: { width: '100%', height: '100%', borderRadius: 9999 },
});
