import { StyleSheet, View } from 'react-native';
import { SarvoIconButton, showToast, spacing, useColorTheme, useControlNames } from 'sarvo_ui';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

interface CopyButtonProps {
  /** What is copied, in words. */
  readonly label: string;
  readonly text: string;
  readonly onCopied: () => void;
}

/** Puts a text on the clipboard, and says so. */
export function CopyButton({ label, text, onCopied }: CopyButtonProps) {
  const names = useControlNames();
  const { primary } = useColorTheme();
  const copy = async () => {
    onCopied();
    const { setStringAsync } = await import('expo-clipboard');
    // A browser may refuse.
    if (await setStringAsync(text)) showToast(L10nTiroRepayment.transactionDetailsCopySuccess);
  };
  return (
    <View style={styles.copy}>
      <SarvoIconButton
        icon="copy_outline"
        iconSize={24}
        color={primary}
        label={`${names.copy}: ${label}`}
        onPressed={() => void copy()}
      />
    </View>
  );
}

/** The icon's own room would make its row higher than the others. */
const styles = StyleSheet.create({ copy: { margin: -spacing.s } });
