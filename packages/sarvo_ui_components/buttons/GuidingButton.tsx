import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { FooterButton } from 'sarvo_ui';

interface GuidingButtonProps extends ComponentProps<typeof FooterButton> {
  /** The button is off, and the customer taps it: shows them what keeps them. */
  readonly onHeldBack: () => void;
}

/** Stands at the foot of a form, and goes on only when all is filled in. */
export function GuidingButton({ onHeldBack, ...button }: GuidingButtonProps) {
  return (
    <View>
      <FooterButton {...button} />
      {/* Above the button: browsers tell nobody of a tap on one that is disabled. */}
      {!button.onPressed && (
        <Pressable accessible={false} tabIndex={-1} onPress={onHeldBack} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}
