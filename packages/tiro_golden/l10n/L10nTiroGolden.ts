// Written by `npm run l10n` from the catalogues beside it.
import { accessor } from 'sarvo_l10n';

/**
 * The keys that the screens read their texts by. A key missing here is a type error where it is
 * used, so a new text has to be in the catalogues before a screen can name it.
 */
interface Messages {
  readonly amount: string;
  readonly confirm: string;
  readonly goldenAmount: string;
  readonly goldenDateTime: string;
  readonly goldenDateTimeErrorText: string;
  readonly goldenFooEditScreenTitle: string;
  readonly goldenFooListScreenTitle: string;
  readonly goldenFooViewScreenTitle: string;
  readonly goldenLoadingErrorMessageText: string;
  readonly goldenOrder: string;
  readonly goldenOrderRefused: string;
  readonly goldenOrderSent: string;
  readonly goldenPhoneNumber: string;
  readonly goldenSavingErrorText: string;
  readonly goldenSubmitErrorMessageText: string;
  readonly notSupported: string;
  readonly okGotIt: string;
  readonly profilePhoneNumberAddDescription: string;
  readonly profilePhoneNumberHint: string;
  readonly value: string;
}

export const L10nTiroGolden = accessor<Messages>({
  package: 'tiro_golden',
  operations: [],
  catalogues: {
    // Each catalogue sits behind a function, so its JSON is imported when that function is called.
    // Keys are language and country; the Philippines have English alone, the other countries two
    // languages each.
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
