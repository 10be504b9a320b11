/*
 * Tells the customer what to mind before signing, as notes made of a picture and a text.
 * ImportantSection chooses the notes and fills in the days, while Note gives them a common layout.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  type Motif,
  picture,
  SarvoText,
  SarvoTextSpan,
  Section,
  SectionHeading,
  SvgPicture,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';

interface ImportantSectionProps {
  /** In which the customer has to sign. */
  readonly days: number;
  /** Whether to say that an earlier loan may set the due date. */
  readonly hasContractNote: boolean;
}

export function ImportantSection({ days, hasContractNote }: ImportantSectionProps) {
  const l10n = useL10n(L10nTiroLoanSignature);
  // The note on the contract is optional; the one on signing is there in any case. Its sentence is
  // put together from three texts, and the {' '} keeps a space that JSX would drop at the end of
  // the line.
  return (
    <Section heading={<SectionHeading title={l10n.important} />}>
      {hasContractNote && <Note motif="calendar">{l10n.importantContractText}</Note>}
      <Note motif="pen">
        {l10n.importantText1} <SarvoTextSpan.body2>{l10n.importantText2(days)}</SarvoTextSpan.body2>{' '}
        {l10n.importantText3}
      </Note>
    </Section>
  );
}

interface NoteProps {
  readonly motif: Motif;
  readonly children: ReactNode;
}

function Note({ motif, children }: NoteProps) {
  const { textSecondary } = useColorTheme();
  return (
    <View style={styles.note}>
      <SvgPicture markup={picture(motif)} width={32} height={32} fit="contain" />
      <SarvoText.body2 color={textSecondary} style={styles.text}>
        {children}
      </SarvoText.body2>
    </View>
  );
}

/**
 * The flex lets the text take the width the picture leaves, so a long note wraps beside it.
 */
const styles = StyleSheet.create({
  note: { flexDirection: 'row', gap: spacing.m, padding: spacing.m },
  text: { flex: 1 },
});
