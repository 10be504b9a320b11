/*
 * Lists the available languages as buttons, with the current one drawn as the primary button.
 * Tapping another language is tracked first, then a notice asks for agreement, and after that the
 * new locale is handed to the localization bloc through useLanguages. The screen keeps no choice
 * of its own, so which button is primary follows from that bloc's state.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import type { LocaleInfo } from 'sarvo_localizations';
import { PrimaryButton, SarvoText, SecondaryButton, showNotice, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { L10nTiroPersonal } from '../../l10n/L10nTiroPersonal.ts';
import { useLanguages } from './useLanguages.ts';

/** A button for each language. Another one applies as soon as the customer agrees. */
export function ChangeLanguageScreen() {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroPersonal);
  const { locales, current, choose, track } = useLanguages();
  // Looked up by language code alone, so two locales that differ in region share a name here. They
  // still count as different languages below, where whole tags are compared.
  const names: Partial<Record<string, string>> = {
    en: l10n.languageEn,
    vi: l10n.languageVi,
    id: l10n.languageId,
    hi: l10n.languageHi,
    cs: l10n.languageCs,
  };

  // Runs from the tap to the applied language. Nothing is chosen before the notice has been
  // answered.
  const ask = async (locale: LocaleInfo) => {
    const isSure = await showNotice(navigator, {
      title: l10n.languageDialogMessage,
      button: l10n.languageDialogConfirm,
      dismissible: false,
      buttonTestID: '__confirmButton__',
    });
    // Leaving here keeps the current language, and the agreement isn't tracked.
    if (!isSure) return;
    // The second argument replaces the default category that track uses for the taps on the
    // buttons.
    track('language_surity_imsure', 'overlay_impression');
    choose(locale);
  };

  return (
    <SarvoScaffold
      testID="__changeLanguageScreen__"
      appBar={<SarvoAppBar title={l10n.languageSelectScreenTitle} />}
      body={
        <StickyFooterShadow
          content={
            <View style={styles.content}>
              <SarvoText.body2 textAlign="center">{l10n.languageSelectMessage}</SarvoText.body2>
              <View style={styles.buttons}>
                {locales.map((locale) => {
                  const tag = locale.toLanguageTag();
                  // A language without a translated name falls back to its code: fr would show as
                  // language__fr. The same text serves as the tracking label.
                  const name = names[locale.languageCode ?? ''] ?? `language__${locale.languageCode}`;
                  // The current language has a button too, but tapping it is just tracked; it
                  // neither asks nor sets anything.
                  return tag === current.toLanguageTag() ? (
                    <PrimaryButton
                      key={tag}
                      testID="__primarylanguageButton__"
                      text={name}
                      onPressed={() => track(name)}
                    />
                  ) : (
                    <SecondaryButton
                      key={tag}
                      testID="__secondarylanguageButton__"
                      text={name}
                      onPressed={() => {
                        track(name);
                        void ask(locale);
                      }}
                    />
                  );
                })}
              </View>
            </View>
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { padding: spacing.m, gap: spacing.l },
  buttons: { gap: spacing.m },
});
