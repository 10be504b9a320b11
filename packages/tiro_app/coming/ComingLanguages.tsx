/*
 * Offers a button for each supported locale; a press asks for that locale and replaces this page
 * with the onboarding carousel, so that going back doesn't lead here.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useDependency, useEntry, useNavigator } from 'sarvo_core';
import { type LocaleInfo, LocalizationBlocToken, LocalizationEvent } from 'sarvo_localizations';
import { PrimaryButton } from 'sarvo_ui';

const names: Partial<Record<string, string>> = { vi: 'Tiếng Việt', en: 'English' };

function ComingLanguages() {
  const localization = useDependency(LocalizationBlocToken);
  const { supportedLocales } = useBloc(localization);
  const navigator = useNavigator();
  const { entry } = useEntry();
  const choose = (locale: LocaleInfo) => {
    localization.add(LocalizationEvent.setLocale(locale, true));
    void navigator.pushReplacement('tiro_onboarding/onboarding_carousel', { entry });
  };
  return (
    <View style={styles.page}>
      {supportedLocales.map((locale) => {
        // Serves as the key because locales may share a language: en-US and en-GB would both be
        // named "English".
        const tag = locale.toLanguageTag();
        // A language without a name above shows its tag, and so does a locale without a language
        // code, which looks up ''.
        const name = names[locale.languageCode ?? ''] ?? tag;
        return <PrimaryButton key={tag} text={name} onPressed={() => choose(locale)} />;
      })}
    </View>
  );
}

export const comingLanguages = () => <ComingLanguages />;

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 24, gap: 12, backgroundColor: '#fff' },
});
