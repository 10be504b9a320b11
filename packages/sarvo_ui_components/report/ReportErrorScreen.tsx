/*
 * Draws an explanation that scrolls above a footer with the consent text and the submit button.
 * The button hands its press straight to `onSubmit`, so nothing about sending is kept here. The
 * one thing the screen opens by itself is the privacy notice, whose address comes from `WebPages`:
 * that has to be registered before the screen is drawn. In a low window `StickyFooterShadow` puts
 * the footer at the end of what scrolls.
 */
import '../assets/pictures.ts';
import { KubPlatform } from 'kub_platform';
import { StyleSheet, View } from 'react-native';
import { useDependency } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { WebPages } from 'sarvo_shared_core';
import { AssetSvgImage, FooterButton, SarvoText, SarvoTextSpan, spacing, useColorTheme } from 'sarvo_ui';
import { SarvoAppBar } from '../appbars/SarvoAppBar.tsx';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';
import { SarvoScaffold } from '../scaffold/SarvoScaffold.tsx';
import { StickyFooterShadow } from '../scaffold/StickyFooterShadow.tsx';

/** Asks for leave to send a report of a problem. Whoever shows it sends it. */
export function ReportErrorScreen({ onSubmit }: { readonly onSubmit: () => void }) {
  const { textSecondary } = useColorTheme();
  const l10n = useL10n(L10nSarvoUiComponents);
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.reportProblem} />}
      body={
        <StickyFooterShadow
          content={
            <View style={styles.content}>
              <AssetSvgImage
                package="sarvo_ui_components"
                name="assets/svg/customer_service.svg"
                width={136}
                height={136}
              />
              <SarvoText.header5 role="heading" aria-level={2} textAlign="center" style={styles.heading}>
                {l10n.helpUsImprove}
              </SarvoText.header5>
              <Explanation />
            </View>
          }
          footer={
            <>
              <SarvoText.caption2 color={textSecondary} textAlign="center" style={styles.consent}>
                {l10n.reportProblemAgreement}
              </SarvoText.caption2>
              <FooterButton text={l10n.submitReport} onPressed={onSubmit} />
            </>
          }
        />
      }
    />
  );
}

/** Where a text has it, the link to the privacy notice and the words after it end the paragraph. */
const linkMarker = '/hyperlink';

/**
 * The link is a span nested in the paragraph's own text, so it wraps with the words around it
 * instead of standing in a box of its own.
 */
function Explanation() {
  const { textSecondary } = useColorTheme();
  const l10n = useL10n(L10nSarvoUiComponents);
  // Looked up even if the text turns out to have no marker, since hooks must run on every render.
  const { privacyNotice } = useDependency(WebPages);
  // The marker only switches the link on and doesn't place it: 'Read our /hyperlink' becomes 'Read
  // our ', the underlined link, then `reportProblemTextLearn`. A marker in the middle would still
  // put the link last, and a text without one is drawn alone.
  const text = l10n.reportProblemText;
  return (
    <SarvoText.body2 color={textSecondary} textAlign="center">
      {text.replaceAll(linkMarker, '')}
      {text.includes(linkMarker) && (
        <>
          <SarvoTextSpan.body2
            color={textSecondary}
            decoration="underline"
            onPress={() => void KubPlatform.launchUrl(privacyNotice)}
          >
            {l10n.privacyPolicy}
          </SarvoTextSpan.body2>
          {l10n.reportProblemTextLearn}
        </>
      )}
    </SarvoText.body2>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: spacing.xs, paddingTop: 64, paddingHorizontal: spacing.m },
  heading: { paddingTop: spacing.m },
  consent: { padding: spacing.m },
});
