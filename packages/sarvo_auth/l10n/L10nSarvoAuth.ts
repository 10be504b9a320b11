// Written by `npm run l10n` from the catalogues beside it.
import { accessor } from 'sarvo_l10n';

/**
 * Exists for the type checker alone: it fixes which names callers can use, while the texts come
 * from the JSON files. To add or rename a message, change the catalogues and run the script again,
 * as an edit here would be overwritten.
 */
interface Messages {
  readonly sarvoAuthErrorEmailAlreadyRegistered: string;
  readonly sarvoAuthErrorExistingAccount: string;
  readonly sarvoAuthErrorExistingAccountNotFound: string;
  readonly sarvoAuthErrorIncompleteUserPersonalData: string;
  readonly sarvoAuthErrorInvalidRequest: string;
  readonly sarvoAuthErrorNumberNotMatch: string;
  readonly sarvoAuthErrorOtpInvalid: string;
  readonly sarvoAuthErrorPasswordTooSimple: string;
  readonly sarvoAuthErrorPhoneAlreadyRegistered: string;
  readonly sarvoAuthErrorPhoneNumberExists: string;
  readonly sarvoAuthErrorRequestRateTooLarge: string;
  readonly sarvoAuthErrorSessionIncomplete: string;
  readonly sarvoAuthErrorUnknown: string;
  readonly sarvoAuthErrorWrongEmailFormat: string;
  readonly sarvoAuthErrorWrongPassword: string;
  readonly sarvoAuthErrorWrongPhoneNumberFormat: string;
}

export const L10nSarvoAuth = accessor<Messages>({
  package: 'sarvo_auth',
  operations: [],
  catalogues: {
    // The functions put off the `import()` until they are called, so a catalogue such as vi_VN is
    // not loaded along with this module. English has a catalogue per country.
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
