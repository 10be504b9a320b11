/*
 * Draws one amount as a radio option with a title, a description and a circle. It keeps no state:
 * isSelected sets the border, the circle and the checked state of the ToggleArea, and a tap goes
 * to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { RadioCircle, radius, SarvoText, spacing, ToggleArea, useColorTheme } from 'sarvo_ui';

interface AmountOptionProps {
  readonly title: string;
  readonly description: string;
  readonly isSelected: boolean;
  readonly onTap: () => void;
  readonly testID: string;
}

/** One amount among those that the customer can pay. */
export function AmountOption({ title, description, isSelected, onTap, testID }: AmountOptionProps) {
  const { white, info, grey6, textSecondary } = useColorTheme();
  // Just the colour of the border changes, not its width, so nothing shifts when the selection
  // moves.
  const look = { backgroundColor: white, borderColor: isSelected ? info : grey6 };
  return (
    <ToggleArea
      role="radio"
      isChecked={isSelected}
      onPress={onTap}
      testID={testID}
      style={[styles.option, look]}
    >
      <View style={styles.texts}>
        <SarvoText.subtitle2>{title}</SarvoText.subtitle2>
        <SarvoText.body2 color={textSecondary}>{description}</SarvoText.body2>
      </View>
      <RadioCircle isSelected={isSelected} isDisabled={false} />
    </ToggleArea>
  );
}

/**
 * The texts take the width that is left, which keeps the circle at the end of the row.
 */
const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    padding: spacing.m,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  texts: { flex: 1 },
});
