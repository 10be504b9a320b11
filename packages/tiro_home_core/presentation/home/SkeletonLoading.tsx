/*
 * Stands in for the home blocks with shimmering white boxes and a loading action belt. The heights
 * are fixed, so nothing here depends on data.
 */
import { StyleSheet, View } from 'react-native';
import { ActionBelt, actionBeltLoadingItems, radius, SarvoShimmer, spacing, useColorTheme } from 'sarvo_ui';

/** The shapes of home while its content is on the way. */
export function SkeletonLoading() {
  return (
    <View style={styles.page} testID="__homeSkeleton__">
      <Shape height={180} />
      <ActionBelt items={actionBeltLoadingItems} minItemWidth={80} />
      <Shape height={165} hasTitle />
      <Shape height={165} hasTitle />
    </View>
  );
}

/**
 * With `hasTitle`, a bar of 100 by 25 sits above the box, as a heading would.
 */
function Shape({ height, hasTitle = false }: { readonly height: number; readonly hasTitle?: boolean }) {
  const { white } = useColorTheme();
  const shape = { backgroundColor: white, borderRadius: radius.l };
  return (
    <SarvoShimmer isLoading>
      <View style={styles.shape}>
        {hasTitle && <View style={[shape, { width: 100, height: 25 }]} />}
        <View style={[shape, { height }]} />
      </View>
    </SarvoShimmer>
  );
}

/**
 * The page fills the room it is given and cuts off what does not fit, so the shapes never spill
 * over on a short screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', gap: spacing.l, paddingTop: spacing.m },
  shape: { gap: spacing.s, paddingHorizontal: spacing.m },
});
