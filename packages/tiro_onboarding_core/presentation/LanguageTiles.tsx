/*
 * Renders locales as a radio group of cards, sorted by language code. It holds no selection: the
 * card whose language tag equals that of selectedLocale is checked, and a press hands the locale
 * and the shown name to the caller.
 */
import { StyleSheet, View } from 'react-native';
import type { LocaleInfo } from 'sarvo_localizations';
import { AssetSvgImage, SingleSelectableContainer } from 'sarvo_ui';

interface LanguageTilesProps {
  /** Stands above, and names the choice for screen readers. */
  readonly heading: string;
  readonly locales: readonly LocaleInfo[];
  readonly selectedLocale: LocaleInfo;
  /** A language's own name, by code. */
  readonly names: Readonly<Record<string, string>>;
  readonly onSelected: (locale: LocaleInfo, name: string) => void;
}

/** One card for each language. */
export function LanguageTiles({ heading, locales, selectedLocale, names, onSelected }: LanguageTilesProps) {
  // Sorting works in place, so it is done on a copy and the caller's array keeps its order.
  return (
    <View role="radiogroup" aria-label={heading} style={styles.tiles}>
      {[...locales].sort(byLanguageDescending).map((locale) => {
        const { languageCode, countryCode } = locale;
        const code = languageCode ?? '';
        // A code without a name shows a made-up key instead: tl with no entry gives
        // language_selection__tl.
        const name = names[code] ?? `language_selection__${code}`;
        // The country decides, not the language: en with ID takes languages/flags/en_icon.svg, en
        // with IN takes languages/en_icon.svg.
        const folder = countryCode === 'ID' ? 'languages/flags' : 'languages';
        return (
          <SingleSelectableContainer
            key={locale.toLanguageTag()}
            title={name}
            leading={
              <AssetSvgImage
                package="sarvo_ui"
                name={`assets/svg/${folder}/${code}_icon.svg`}
                width={32}
                height={32}
              />
            }
            value={locale.toLanguageTag()}
            groupValue={selectedLocale.toLanguageTag()}
            showRadio
            onChanged={() => onSelected(locale, name)}
            testID={`__choose${code.toUpperCase()}__`}
          />
        );
      })}
    </View>
  );
}

/** By code unit, so that the order is the same on every device. */
function byLanguageDescending({ languageCode: a }: LocaleInfo, { languageCode: b }: LocaleInfo): number {
  // The codes en, vi, id and hi come out as vi, id, hi, en. Equal codes give 0 and keep the order
  // they came in.
  const [first, second] = [a ?? '', b ?? ''];
  if (first === second) return 0;
  return first < second ? 1 : -1;
}

const styles = StyleSheet.create({ tiles: { gap: 16 } });
