import { Pressable, StyleSheet } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { SarvoText } from '../text/SarvoText.tsx';

interface SmallButtonProps {
  readonly text: string;
  readonly onPressed?: (() => void) | undefined;
  readonly testID?: string;
}

/** A filled button as wide as its label. */
export function SmallButton({ text, onPressed, testID }: SmallButtonProps) {
  const { primary, primaryDark, grey6, textInverse } = useColorTheme();
  const fill = onPressed === undefined ? grey6 : primary;
  return (
    <Pressable
      role="button"
      disabled={onPressed === undefined}
      onPress={onPressed}
      testID={testID}
      style={({ pressed }) => [styles.pill, { backgroundColor: pressed ? primaryDark : fill }]}
    >
      <SarvoText.button2 color={textInverse} textAlign="center">
        {text}
      </SarvoText.button2>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    maxWidth: '100%',
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    borderRadius: 100,
  },
});
