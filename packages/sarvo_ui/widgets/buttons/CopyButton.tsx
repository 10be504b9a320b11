import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import type { Color } from '../../themes/colors.ts';
import { spacing } from '../../themes/layout.ts';
import { useControlNames } from '../../utils/useControlNames.ts';
import { SarvoIconButton } from './SarvoIconButton.tsx';

interface CopyButtonProps {
  /** What is copied, in words. */
  readonly label: string;
  readonly text: string;
  /** That of links when left out. */
  readonly color?: Color;
  readonly onPressed?: () => void;
  /** Says so. A browser may refuse. */
  readonly onCopied: () => void;
}

/** Puts a text on the clipboard. For the end of a row. */
export function CopyButton({ label, text, color, onPressed, onCopied }: CopyButtonProps) {
  const names = useControlNames();
  const { primary } = useColorTheme();
  const copy = async () => {
    onPressed?.();
    const { setStringAsync } = await import('expo-clipboard');
    if (await setStringAsync(text)) onCopied();
  };
  return (
    <View style={styles.copy}>
      <SarvoIconButton
        icon="copy_outline"
        iconSize={24}
        color={color ?? primary}
        label={`${names.copy}: ${label}`}
        onPressed={() => void copy()}
      />
    </View>
  );
}

/** The icon's own room would make its row higher than the others. */
const styles = StyleSheet.create({ copy: { margin: -spacing.s } });
