// Written by `npm run l10n` from the catalogues beside it.
import { accessor } from 'sarvo_l10n';

/**
 * These names are the keys that journeyEnds.ts and StepFormView.tsx use, so a renamed message has
 * to be renamed there too.
 */
interface Messages {
  readonly applicationFaied: string;
  readonly applicationCancellation: string;
  readonly applicationRejection: string;
  readonly backToHomepage: string;
  readonly cancellationSubtitle: string;
  readonly cancellationSubtitleManualDeduplication: string;
  readonly cancellationTitle: string;
  readonly cir17RejectionSubtitle: string;
  readonly cir17RejectionTitle: string;
  readonly continueWord: string;
  readonly contractCannotBeSigned: string;
  readonly contractCannotBeSignedDescription: string;
  /**
   * Shown for a form error of a type other than 'validation'; errors without a type and 'noOffers'
   * are filtered out before.
   */
  readonly defaultError: string;
  readonly goToHome: string;
  readonly inactivitySubtitle: string;
  readonly inactivityTitle: string;
  readonly noOffersError: string;
  readonly rejectionSubtitle: string;
  readonly rejectionTitle: string;
  readonly validationError: string;
  readonly vastroFailedText: string;
  readonly vastroFailedTitle: string;
  readonly viewOffers: string;
}

/**
 * Each catalogue sits behind a function with a dynamic import, so its JSON is loaded when that
 * function is called and not along with this module.
 */
export const L10nSarvoDynamicForms = accessor<Messages>({
  package: 'sarvo_dynamic_forms',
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
