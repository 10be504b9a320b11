/*
 * Shows the languages as tiles and holds the tapped one until the customer confirms. A tap is
 * tracked and moves the highlight but leaves the app's language alone; the footer button applies
 * the choice and closes the screen. Leaving without confirming drops the choice, as it lives in
 * this screen's state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEntry } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import type { LocaleInfo } from 'sarvo_localizations';
import { FooterButton, SarvoText, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { LanguageTiles } from 'tiro_onboarding_core/parts';
import { L10nTiroPersonal } from '../../l10n/L10nTiroPersonal.ts';
import { useLanguages } from './useLanguages.ts';

/** Lets the customer choose a language, and applies it when they confirm. */
export function LangaugeSelectionScreen() {
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroPersonal);
  const { locales, selectedLocale, current, choose, track } = useLanguages();
  // Undefined until the first tap; until then the tiles highlight the current language.
  const [tapped, setTapped] = useState<LocaleInfo>();

  const confirm = () => {
    // Compares with the selected locale, not with current, which may be just the default. If
    // nothing has been selected and the default is en, tapping en differs from undefined and is
    // set as an explicit choice. Tapping the language already selected sets nothing.
    if (tapped && tapped.toLanguageTag() !== selectedLocale?.toLanguageTag()) {
      track('language_confirmation');
      choose(tapped);
    }
    // Runs in each case, so confirming without a tap simply closes the screen.
    close();
  };
  return (
    <SarvoScaffold
      testID="__languageSelectionScreen__"
      appBar={<SarvoAppBar title={l10n.languageSelectScreenTitleNew} />}
      body={
        <StickyFooterShadow
          content={
            <View style={styles.content}>
              <SarvoText.body2 textAlign="center">{l10n.languageSelectMessageNew}</SarvoText.body2>
              <LanguageTiles
                heading={l10n.languageSelectMessageNew}
                locales={locales}
                selectedLocale={tapped ?? current}
                names={{
                  en: l10n.languageSelectionEn,
                  vi: l10n.languageSelectionVi,
                  id: l10n.languageSelectionId,
                  hi: l10n.languageSelectionHi,
                }}
                onSelected={(locale, name) => {
                  track(name);
                  setTapped(locale);
                }}
              />
            </View>
          }
          footer={<FooterButton text={l10n.confirm} onPressed={confirm} testID="__confirmButton__" />}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ content: { padding: spacing.m, gap: spacing.l } });
