import type { ComponentProps, ReactElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type SarvoCheckbox, type SarvoRadio, SarvoText, spacing } from 'sarvo_ui';

interface SelectionControlProps {
  /** A `SarvoRadio`, or else a `SarvoCheckbox`. Screen readers call it by the whole text. */
  readonly radio?: ReactElement<ComponentProps<typeof SarvoRadio>> | undefined;
  readonly checkbox?: ReactElement<ComponentProps<typeof SarvoCheckbox>> | undefined;
  readonly text?: string;
  /** Shown in place of the text. Its links keep their own tap; the rest of it is `aria-hidden`. */
  readonly richText?: ReactElement | undefined;
}

/** A radio or a check box with the text that it stands for. A tap on either chooses. */
export function SelectionControl({ radio, checkbox, text = '', richText }: SelectionControlProps) {
  return (
    <View style={styles.row}>
      {radio ?? checkbox}
      <Pressable accessible={false} tabIndex={-1} onPress={tapOf(radio, checkbox)} style={styles.caption}>
        {richText ?? <SarvoText.caption2 aria-hidden>{text}</SarvoText.caption2>}
      </Pressable>
    </View>
  );
}

function tapOf(radio: SelectionControlProps['radio'], checkbox: SelectionControlProps['checkbox']) {
  if (radio) return () => radio.props.onChanged?.(radio.props.value);
  return () => checkbox?.props.onChanged?.(!checkbox.props.value);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: spacing.s },
  caption: { flexShrink: 1, padding: spacing.s },
});
