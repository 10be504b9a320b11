// Written by `npm run l10n` from the catalogues beside it.
import { accessor } from 'sarvo_l10n';

/**
 * Each message is a plain string without parameters. A key that a view reads must stand here, or
 * the view doesn't compile.
 */
interface Messages {
  readonly cancel: string;
  readonly capture: string;
  readonly confirm: string;
  readonly docConfirmationMsg: string;
  readonly docPicDisclaimer: string;
  readonly goToSettings: string;
  readonly noCameraDialogMessage: string;
  readonly ok: string;
  readonly openInOtherBrowser: string;
  readonly permissionDeniedDoc: string;
  readonly retake: string;
  readonly selfieCameraPermissionDenyDialogMessage: string;
  readonly takeSelfieDesc: string;
  readonly takeSelfieTitle: string;
  readonly unexpectedErrorDialogMessage: string;
}

export const L10nSarvoCamera = accessor<Messages>({
  package: 'sarvo_camera',
  operations: [],
  catalogues: {
    // Each catalogue sits behind a function with its own import, so naming a language here loads
    // nothing yet: its texts are fetched when the function is called.
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
