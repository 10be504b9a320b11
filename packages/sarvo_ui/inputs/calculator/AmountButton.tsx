/*
 * Draws a round icon button whose press state and colours depend on whether a handler was given.
 * The caller owns the amount and the handler; nothing is stored here. The Pressable spans
 * touchSize each way and takes the taps, while the visible circle is drawn 40 wide inside it.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { touchSize } from '../../themes/layout.ts';
import { SarvoIcon } from '../../widgets/icons/SarvoIcon.tsx';
import type { SarvoIconName } from '../../widgets/icons/SarvoIcons.ts';

interface AmountButtonProps {
  readonly icon: SarvoIconName;
  /** What it does, for a screen reader. */
  readonly label: string;
  /**
   * Undefined turns the button off: Pressable is disabled and the icon goes from primary to grey5.
   * An explicit undefined is allowed so that AmountStepper can hand its own callback straight on.
   */
  readonly onTap?: (() => void) | undefined;
  readonly testID?: string;
}

/** The round minus and plus beside an amount. */
export function AmountButton({ icon, label, onTap, testID }: AmountButtonProps) {
  const colors = useColorTheme();
  return (
    <Pressable
      role="button"
      aria-label={label}
      testID={testID}
      disabled={onTap === undefined}
      onPress={onTap}
      style={styles.area}
    >
      {({ pressed }) => (
        <View
          style={[
            styles.circle,
            { borderColor: colors.grey7, backgroundColor: pressed ? colors.highlight : colors.white },
          ]}
        >
          <SarvoIcon name={icon} size={16} color={onTap ? colors.primary : colors.grey5} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
