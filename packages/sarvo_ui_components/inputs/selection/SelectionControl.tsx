import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { SarvoText, spacing } from 'sarvo_ui';

interface SelectionControlProps {
  /** A `SarvoRadio`, or else a `SarvoCheckbox`. */
  readonly radio?: ReactElement | undefined;
  readonly checkbox?: ReactElement | undefined;
  readonly text?: string;
  /** Shown in place of the text. */
  readonly richText?: ReactElement | undefined;
}

/** A radio or a check box with the text that it stands for. */
export function SelectionControl({ radio, checkbox, text = '', richText }: SelectionControlProps) {
  return (
    <View style={styles.row}>
      {radio ?? checkbox}
      <View style={styles.caption}>{richText ?? <SarvoText.caption2>{text}</SarvoText.caption2>}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: spacing.s },
  caption: { flexShrink: 1, padding: spacing.s },
});
