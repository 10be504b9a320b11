import type { UserSecondIdType } from 'identityapi/common';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { SarvoRadio, spacing } from 'sarvo_ui';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import type { SecondIdOptionsProps } from './SecondIdOptions.tsx';
import { secondIdLabels } from './secondIdLabels.ts';

/** The same choice as radio buttons, two in a row. */
export function SecondIdentifiersRow({ kinds, selected, onSelected }: SecondIdOptionsProps) {
  const l10n = useL10n(L10nTiroAuth);
  if (kinds.length < 2) return null;
  const labels = secondIdLabels(l10n);
  return (
    <View role="radiogroup" style={styles.rows}>
      {kinds.map((kind, index) => (
        <View key={kind} style={styles.half}>
          <SarvoRadio<UserSecondIdType>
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

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', padding: spacing.m, rowGap: spacing.m },
  half: { width: '50%' },
});
