/*
 * Draws a back button, a title and a thin line below them, and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { SarvoText, spacing, TappableIcon, useColorTheme, useControlNames } from 'sarvo_ui';

interface PickHeaderProps {
  /**
   * Cut off with an ellipsis when it is too long for the bar.
   */
  readonly title: string;
  readonly onBack: () => void;
}

/** The bar over the list of months or years. */
export function PickHeader({ title, onBack }: PickHeaderProps) {
  const { primary, textBrand, grey7 } = useColorTheme();
  // The arrow has no text of its own, so its name for screen readers comes from here.
  const names = useControlNames();
  return (
    <>
      <View style={styles.bar}>
        <TappableIcon name="arrow_back_outline" color={primary} label={names.back} onPress={onBack} />
        <SarvoText.subtitle1 role="heading" aria-level={2} color={textBrand} overflow="ellipsis">
          {title}
        </SarvoText.subtitle1>
      </View>
      <View style={[styles.line, { backgroundColor: grey7 }]} />
    </>
  );
}

/**
 * The line's margin equals the bar's padding, so both begin and end at the same place.
 */
const styles = StyleSheet.create({
  bar: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    paddingHorizontal: spacing.m,
  },
  line: { height: 1, marginHorizontal: spacing.m },
});
