/*
 * Decides how the button of a language looks and what analytics calls it, with lookOf as the way
 * in. Texts are held as message keys, so that the button can read them in the current language.
 */
import type { TextKey } from 'sarvo_l10n';
import type { SarvoIconName } from 'sarvo_ui';
import type { L10nTiroOnboarding } from '../l10n/L10nTiroOnboarding.ts';

/**
 * Narrows the message keys to those beginning with language, so a mistyped name fails the type
 * check.
 */
type TextName = TextKey<typeof L10nTiroOnboarding> & `language${string}`;

interface LanguageLook {
  /** Stands above the button. */
  readonly name: TextName;
  /** Stands on the button: a short name or an icon. */
  readonly sign: { readonly text: TextName } | { readonly icon: SarvoIconName; readonly size: number };
  /** In analytics. */
  readonly label: string;
  readonly testID: string;
}

const english: LanguageLook = {
  name: 'languageEnLong',
  sign: { icon: 'en_outline', size: 28 },
  label: 'english',
  testID: '__chooseEnglishButton__',
};

const others: Partial<Record<string, LanguageLook>> = {
  hi: {
    name: 'languageHiLong',
    sign: { icon: 'hindi_outline', size: 32 },
    label: 'hindi',
    testID: '__chooseHindiButton__',
  },
  vi: {
    name: 'languageViLong',
    sign: { text: 'languageViShort' },
    label: 'vietnam',
    testID: '__chooseVnButton__',
  },
  id: {
    name: 'languageIdLong',
    sign: { text: 'languageIdShort' },
    label: 'indonesian',
    testID: '__chooseIdButton__',
  },
  tl: {
    name: 'languageTlLong',
    sign: { text: 'languageTlShort' },
    label: 'tagalog',
    testID: '__chooseTlButton__',
  },
};

/**
 * en has no entry in others and gets its look through this fallback, as do null and unknown codes.
 */
export const lookOf = (languageCode: string | null) => others[languageCode ?? ''] ?? english;
