// Written by `npm run l10n` from the catalogues beside it.
import { accessor } from 'sarvo_l10n';

/**
 * The names callers may read, checked by TypeScript. Each is a plain string and not a function, so
 * no text takes a value to fill in.
 */
interface Messages {
  readonly close: string;
  readonly forbiddenDomain: string;
  readonly goBack: string;
  readonly goOn: string;
  readonly goToHome: string;
  readonly languageChangeFailed: string;
  readonly leaveJourneyText: string;
  readonly leaveJourneyTitle: string;
  readonly startFailedFull: string;
  readonly startFailedOffline: string;
  readonly startFailedRetry: string;
  readonly startFailedText: string;
  readonly startFailedTitle: string;
  readonly unknownPageText: string;
  readonly unknownPageTextBrowser: string;
  readonly unknownPageTextPhones: string;
  readonly unknownPageTitle: string;
}

/**
 * Each catalogue has its own dynamic import, so importing this object loads none of them. Keys
 * join language and country, which is why English appears four times.
 */
export const L10nTiroApp = accessor<Messages>({
  package: 'tiro_app',
  operations: [],
  catalogues: {
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
