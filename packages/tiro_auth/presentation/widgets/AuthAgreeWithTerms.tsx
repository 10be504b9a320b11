/*
 * Puts together one sentence from separately translated pieces, two of which open a legal document
 * when pressed.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoText, SarvoTextSpan, useColorTheme } from 'sarvo_ui';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { openDocument } from '../../navigation/journeyEnds.ts';

/** What whoever goes on agrees to, with links to both documents. */
export function AuthAgreeWithTerms() {
  const l10n = useL10n(L10nTiroAuth);
  const core = useSarvoCore();
  const { textInfo, textSecondary } = useColorTheme();
  // The type picks the document to open, while the text is only its translated name. The spaces
  // between the pieces are set in the markup below, which is why the opening piece is trimmed at
  // its end.
  const link = (text: string, type: 'privacyPolicy' | 'termsOfUse') => (
    <SarvoTextSpan.caption2 color={textInfo} onPress={() => openDocument(core, type)}>
      {text}
    </SarvoTextSpan.caption2>
  );
  return (
    <SarvoText.caption2 color={textSecondary} textAlign="center">
      {l10n.userVerificationAgreeContinuing.trimEnd()} {link(l10n.privacyPolicy, 'privacyPolicy')} {l10n.and}{' '}
      {link(l10n.termsOfUse, 'termsOfUse')} {l10n.ofTarvel}
    </SarvoText.caption2>
  );
}
