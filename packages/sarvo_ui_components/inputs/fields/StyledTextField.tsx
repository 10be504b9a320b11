/*
 * Shows a captioned field whose text follows the owner's value. A typed text goes from the
 * controller to onChanged, and an update by the owner writes value back into the controller. An
 * owner who doesn't take over a typed text therefore puts the old one back when it updates.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  EditableText,
  InputDecorator,
  inputColors,
  SarvoText,
  spacing,
  useColorTheme,
  useController,
  useFocusNode,
  useHasFocus,
  useOwnerUpdate,
  useStart,
  useSubscription,
} from 'sarvo_ui';

interface StyledTextFieldProps {
  readonly label: string;
  /** What the field shows, also when the customer typed something else. */
  readonly value: string;
  /** Called for every new text, also for one that the owner set. */
  readonly onChanged: (text: string) => void;
}

/** A plain field below its caption. */
export function StyledTextField(props: StyledTextFieldProps) {
  const { label, value, onChanged } = props;
  const colors = useColorTheme();
  const controller = useController(undefined);
  const focusNode = useFocusNode();
  const hasFocus = useHasFocus(focusNode);
  // The text last told to the owner. It starts empty, so an empty value at the start isn't told.
  const lastText = useRef('');

  useSubscription(controller.changes, () => {
    if (controller.text === lastText.current) return;
    // Remembered before the call, so that a change set off by onChanged itself is compared with
    // the newest text.
    lastText.current = controller.text;
    onChanged(controller.text);
  });
  const showValue = () => {
    controller.text = value;
  };
  // The same write serves the start and later updates. If "ab" was typed and the owner still gives
  // "a", the field returns to "a", and onChanged hears "a" after "ab".
  useStart(showValue);
  useOwnerUpdate(props, showValue);

  return (
    <View style={styles.column}>
      <View style={styles.caption}>
        <SarvoText.body2>{label}</SarvoText.body2>
      </View>
      <View style={{ backgroundColor: colors.white }}>
        <InputDecorator isFilled decoration={inputColors(colors, { hasFocus })}>
          <EditableText controller={controller} focusNode={focusNode} label={label} />
        </InputDecorator>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: spacing.xs },
  caption: { paddingVertical: spacing.xs },
});
