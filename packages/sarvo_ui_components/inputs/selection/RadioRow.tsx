import { StyleSheet, View } from 'react-native';
import { SarvoRadio, spacing } from 'sarvo_ui';

interface RadioRowProps<T> {
  /** What the customer chooses, for who can't see the heading above. */
  readonly label: string;
  /** Two values with their labels. */
  readonly choices: readonly [readonly [T, string], readonly [T, string]];
  readonly value: T | undefined;
  readonly onChanged: (value: T) => void;
  /** Of the test keys: "Gender". */
  readonly name: string;
  readonly testID?: string;
}

/** A question with two answers, side by side. */
export function RadioRow<T>({
  label,
  choices,
  value: groupValue,
  onChanged,
  name,
  testID,
}: RadioRowProps<T>) {
  return (
    <View role="radiogroup" aria-label={label} style={styles.row} testID={testID}>
      {choices.map(([value, text], index) => (
        <View key={text} style={styles.choice}>
          <SarvoRadio
            value={value}
            groupValue={groupValue}
            onChanged={onChanged}
            label={text}
            testID={`__RadioRow${name}${index === 0 ? 'First' : 'Second'}Choice__`}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: spacing.m, paddingTop: spacing.xs },
  choice: { flex: 1 },
});
