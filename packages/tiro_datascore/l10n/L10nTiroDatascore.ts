// Written by `npm run l10n` from the catalogues beside it.
import { accessor } from 'sarvo_l10n';

/**
 * New texts belong in the catalogues, as the next run of the script writes this list anew.
 */
interface Messages {
  readonly agree: string;
  readonly agreeAndContinue: string;
  readonly backToLogin: string;
  readonly checkBoxDescription: string;
  readonly consentTitle: string;
  readonly datascoreDemo: string;
  readonly datascoreFetchData: string;
  readonly getDatasets: string;
  readonly getPermissions: string;
  readonly lastTriggerDate: string;
  readonly requestPermissions: string;
  readonly showConsent: string;
  /**
   * Labels the demo step that uploads straight to the older path; the next key is for the one that
   * goes through scoring.send.
   */
  readonly uploadDataUploadImprove: string;
  readonly uploadDataWorkmanagerImprove: string;
}

export const L10nTiroDatascore = accessor<Messages>({
  package: 'tiro_datascore',
  operations: [],
  catalogues: {
    // Behind a function, so no catalogue is loaded before it is called for.
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
