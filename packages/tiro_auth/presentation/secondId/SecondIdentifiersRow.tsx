/*
 * Draws the kinds of second id as a wrapping group of radio buttons. It keeps no state: the parent
 * passes the selected kind in and learns of a tap through onSelected.
 */
import { StyleSheet, View } from 'react-native';
import { SarvoRadio, spacing } from 'sarvo_ui';
import type { SecondIdOptionsProps } from './SecondIdOptions.tsx';

/** The same choice as radio buttons, two in a row. */
export function SecondIdentifiersRow<K extends string>(props: SecondIdOptionsProps<K>) {
  const { heading, kinds, labels, selected, onSelected } = props;
  // A single kind is no choice, so nothing is drawn for none or one.
  if (kinds.length < 2) return null;
  return (
    <View role="radiogroup" aria-label={heading} style={styles.rows}>
      {kinds.map((kind, index) => (
        <View key={kind} style={styles.half}>
          <SarvoRadio<string>
            value={kind}
            groupValue={selected}
            label={labels[kind]}
            onChanged={() => onSelected(kind)}
            testID={`__RadioRownull${index % 2 === 0 ? 'Left' : 'Right'}Choice__`}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * Half the width each makes two fit in a row; the third, at index 2, wraps and is a left one
 * again.
 */
const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', padding: spacing.m, rowGap: spacing.m },
  half: { width: '50%' },
});
