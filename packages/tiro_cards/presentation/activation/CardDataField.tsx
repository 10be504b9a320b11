/*
 * Draws a white box of 68 by 32 with a centred number input in it. The text belongs to the caller
 * through the controller. Label, hint, length limit and change callback go to EditableText as they
 * are, while the one formatter is wrapped in a list and testID becomes the inputKey.
 */
import { StyleSheet, View } from 'react-native';
import {
  EditableText,
  type FocusNode,
  radius,
  spacing,
  type TextEditingController,
  type TextInputFormatter,
  useColorTheme,
  useFocusNode,
} from 'sarvo_ui';

interface CardDataFieldProps {
  readonly controller: TextEditingController;
  /**
   * May be left out: the value goes through useFocusNode either way, so the hook runs on each
   * render.
   */
  readonly focusNode?: FocusNode;
  readonly label: string;
  readonly hintText?: string;
  readonly maxLength: number;
  readonly formatter: TextInputFormatter;
  readonly autoFocus?: boolean;
  /**
   * Left out by a screen that reads the controller only when a button is pressed.
   */
  readonly onChanged?: (text: string) => void;
  readonly testID: string;
}

/** Stands on the picture of a card, where the card has what is to be typed. */
export function CardDataField({ focusNode, formatter, testID, ...field }: CardDataFieldProps) {
  const { white } = useColorTheme();
  return (
    <View style={[styles.box, { backgroundColor: white }]}>
      <EditableText
        {...field}
        focusNode={useFocusNode(focusNode)}
        inputFormatters={[formatter]}
        keyboardType="number-pad"
        inputKey={testID}
        style={styles.text}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 68, height: 32, borderRadius: radius.s, paddingHorizontal: spacing.s, flexDirection: 'row' },
  text: { textAlign: 'center' },
});
