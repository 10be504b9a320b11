import { StyleSheet, View } from 'react-native';
import { radius, SarvoShimmer, spacing, useColorTheme } from 'sarvo_ui';

/** The shape of a banner that is on its way. */
export function BannerLoading({ height }: { readonly height: number }) {
  const { white } = useColorTheme();
  return (
    <SarvoShimmer isLoading style={styles.block}>
      <View style={{ height, borderRadius: radius.l, backgroundColor: white }} />
    </SarvoShimmer>
  );
}

const styles = StyleSheet.create({ block: { paddingHorizontal: spacing.m } });
