import { StyleSheet, View } from 'react-native';
import { type Color, SarvoIconButton, spacing, useColorTheme, useControlNames } from 'sarvo_ui';
import { copyText } from './copyText.ts';

interface CopyButtonProps {
  /** What is copied, in words. */
  readonly label: string;
  readonly text: string;
  /** That of links when left out. */
  readonly color?: Color;
  readonly onPressed?: () => void;
}

/** Puts a text on the clipboard, and says so. For the end of a row. */
export function CopyButton({ label, text, color, onPressed }: CopyButtonProps) {
  const names = useControlNames();
  const { primary } = useColorTheme();
  const copy = () => {
    onPressed?.();
    void copyText(text);
  };
  return (
    <View style={styles.copy}>
      <SarvoIconButton
        icon="copy_outline"
        iconSize={24}
        color={color ?? primary}
        label={`${names.copy}: ${label}`}
        onPressed={copy}
      />
    </View>
  );
}

/** The icon's own room would make its row higher than the others. */
const styles = StyleSheet.create({ copy: { margin: -spacing.s } });
