/*
 * Draws a small imitation of the mandate form, with a marked box where the signature belongs. It
 * takes no props and reads nothing of the customer's: the labels are localized, and the values
 * beside them are fixed.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { LabelValue, MainHeading, radius, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';

/** Where to sign a mandate. */
export function SampleForm() {
  const l10n = useL10n(L10nTiroDirectDebit);
  const { grey5, error, textSecondary } = useColorTheme();
  // Each label is also the key of its row, so no two of them may be the same in a language. As
  // const keeps the rows as pairs, which the map below takes apart.
  const lines = [
    [l10n.bankName, 'Tarang Bank'],
    [l10n.accountHolderName, 'Asha Rao'],
    [l10n.accountNumber, '•••• •••• 4321'],
    [l10n.ifscCode, 'TARB0000001'],
  ] as const;
  return (
    <>
      <MainHeading title={l10n.sampleForm} />
      <View style={styles.page}>
        <View style={[styles.form, { borderColor: grey5 }]}>
          <SarvoText.subtitle2 textAlign="center">{l10n.directDebitMandateForm}</SarvoText.subtitle2>
          {lines.map(([label, value]) => (
            <LabelValue key={label} label={label} value={value} />
          ))}
          <View style={[styles.signature, { borderColor: error }]}>
            <SarvoText.body2 color={error}>{l10n.signHere}</SarvoText.body2>
          </View>
        </View>
        <SarvoText.body2 color={textSecondary}>{l10n.signOnMarkedAreaNote}</SarvoText.body2>
      </View>
    </>
  );
}

/**
 * Only sizes and positions are here; the colours of the borders depend on the theme and are added
 * while rendering.
 */
const styles = StyleSheet.create({
  page: { gap: spacing.m, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
  form: { gap: spacing.s, padding: spacing.m, borderWidth: 1, borderRadius: radius.s },
  signature: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    width: 160,
    height: 64,
    borderWidth: 2,
    borderStyle: 'dashed',
  },
});
