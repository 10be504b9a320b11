import { StyleSheet, View } from 'react-native';
import { SarvoShimmer, useColorTheme } from 'sarvo_ui';

/** Stands for a round picture until it is loaded, and is as wide as its place. */
export function ShimmerContainer() {
  const { white } = useColorTheme();
  return (
    <SarvoShimmer isLoading>
      <View style={[styles.circle, { backgroundColor: white }]} />
    </SarvoShimmer>
  );
}

const styles = StyleSheet.create({ circle: { width: '100%', aspectRatio: 1, borderRadius: 9999 } });
