/*
 * Draws two radios of equal width side by side as one radio group, yes before no. It holds no
 * state: `value` says which one is chosen, and `onChanged` reports the new answer to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { SarvoRadio, spacing } from 'sarvo_ui';

interface RadioRowProps {
  /** Of the test keys: "Statement". */
  readonly name: string;
  readonly label: string;
  readonly yes: string;
  readonly no: string;
  /**
   * While this is `undefined` it equals neither `true` nor `false`, the values of the two radios.
   */
  readonly value: boolean | undefined;
  readonly onChanged: (value: boolean) => void;
}

/** A question that is answered by yes or no. */
export function RadioRow({ name, label, yes, no, value, onChanged }: RadioRowProps) {
  const radio = { groupValue: value, onChanged };
  return (
    <View role="radiogroup" aria-label={label} style={styles.row}>
      <View style={styles.choice}>
        <SarvoRadio {...radio} value label={yes} testID={`__RadioRow${name}FirstChoice__`} />
      </View>
      <View style={styles.choice}>
        <SarvoRadio {...radio} value={false} label={no} testID={`__RadioRow${name}SecondChoice__`} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: spacing.m },
  choice: { flex: 1 },
});
