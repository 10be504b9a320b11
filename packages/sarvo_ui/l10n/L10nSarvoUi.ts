// Written by `npm run l10n` from the catalogues beside it.
import { accessor, type Text } from 'sarvo_l10n';

/**
 * A plain text is a property; a text with a value to fill in is a method that takes it.
 */
interface Messages {
  readonly amount: string;
  readonly checkYourInternet: string;
  readonly hidePassword: string;
  inputIsInvalid(value1: Text): string;
  readonly inputIsLost: string;
  readonly leave: string;
  readonly leavePage: string;
  readonly loading: string;
  maxAmount(value1: Text): string;
  minAmount(value1: Text): string;
  readonly ofWord: string;
  readonly pastedNotTaken: string;
  pleaseEnter(value1: Text): string;
  readonly seemsOffline: string;
  readonly showLess: string;
  readonly showMore: string;
  readonly showPassword: string;
  readonly stay: string;
  readonly step: string;
  tooManyDigits(value1: Text): string;
  readonly tryAgain: string;
  readonly updated: string;
  readonly updatedFailed: string;
  readonly wholeNumbersOnly: string;
}

/**
 * `operations` names exactly the methods of `Messages`. The type and this list have to change
 * together, or a text that takes a value is declared one way and listed another.
 */
export const L10nSarvoUi = accessor<Messages>({
  package: 'sarvo_ui',
  operations: [
    'inputIsInvalid',
    'maxAmount',
    'minAmount',
    'pleaseEnter',
    'tooManyDigits',
  ],
  catalogues: {
    // Each catalogue sits behind a function with its own `import()`, so its JSON is loaded when
    // that function is called and not along with this module.
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
