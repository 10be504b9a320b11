import { Pressable, StyleSheet, View } from 'react-native';
import { FooterButton } from 'sarvo_ui';

interface ContinueButtonProps {
  readonly text: string;
  /** Only when the customer can go on. */
  readonly onPressed: (() => void) | undefined;
  /** Shows the customer what keeps them. */
  readonly onHeldBack: () => void;
}

/** Stands at the foot of a step. */
export function ContinueButton({ text, onPressed, onHeldBack }: ContinueButtonProps) {
  return (
    <View>
      <FooterButton text={text} onPressed={onPressed} testID="__continueButton__" />
      {/* Above the button: browsers tell nobody of a tap on one that is disabled. */}
      {!onPressed && (
        <Pressable accessible={false} tabIndex={-1} onPress={onHeldBack} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}
