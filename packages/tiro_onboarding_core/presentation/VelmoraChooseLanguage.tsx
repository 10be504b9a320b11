/*
 * Lays a row of language buttons over the top of the mascot picture and makes them one radio
 * group. The bare import of pictures.ts registers that picture and has to stay.
 */
import './pictures.ts';
import { StyleSheet, View } from 'react-native';
import type { LocaleInfo } from 'sarvo_localizations';
import { AssetSvgImage } from 'sarvo_ui';
import { LanguageButton, languageGap } from './LanguageButton.tsx';

interface VelmoraChooseLanguageProps {
  /** Stands above, and names the choice for screen readers. */
  readonly heading: string;
  readonly locales: readonly LocaleInfo[];
  readonly selectedLocale: LocaleInfo | undefined;
  readonly onSelected: (locale: LocaleInfo) => void;
}

/** The mascot with a round button for each language. */
export function VelmoraChooseLanguage({
  heading,
  locales,
  selectedLocale,
  onSelected,
}: VelmoraChooseLanguageProps) {
  // Only language codes are compared, so a selected en checks the en button whatever its country.
  return (
    <View style={styles.block}>
      <View style={styles.picture}>
        <AssetSvgImage
          package="tiro_onboarding_core"
          name="assets/images/velmora_choose_language.svg"
          width={320}
        />
      </View>
      <View role="radiogroup" aria-label={heading} style={styles.buttons}>
        {locales.map((locale) => (
          <LanguageButton
            key={locale.toLanguageTag()}
            languageCode={locale.languageCode ?? ''}
            isSelected={selectedLocale?.languageCode === locale.languageCode}
            onPressed={() => onSelected(locale)}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The row is out of the flow and starts at the top of the block, the picture 40 below. A column is
 * a name, a gap of 10 and a button of 56, so it reaches past 66 and its buttons overlap the
 * picture.
 */
const styles = StyleSheet.create({
  block: { marginTop: 46, alignItems: 'center' },
  picture: { paddingTop: 40 },
  buttons: { position: 'absolute', top: 0, flexDirection: 'row', gap: languageGap },
});
