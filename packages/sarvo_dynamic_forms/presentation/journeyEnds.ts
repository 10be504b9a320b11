/*
 * Holds, for each way a journey can end, the message keys, the image and the optional tab to open.
 * JourneyEndScreen reads the texts and image, JourneyErrorView the tab.
 */
import type { TextKey } from 'sarvo_l10n';
import type { InfoImage } from 'sarvo_ui_components';
import type { TabItem } from 'tiro_domain';
import type { ErrorType } from '../domain/elements/JourneyError.ts';
import type { L10nSarvoDynamicForms } from '../l10n/L10nSarvoDynamicForms.ts';

/**
 * Ties the table to the catalogue's keys, so a key that does not exist there fails the type check.
 */
type Text = TextKey<typeof L10nSarvoDynamicForms>;

interface JourneyEnd {
  readonly appBarTitle?: Text;
  readonly title: Text;
  readonly subtitle: Text;
  readonly button: Text;
  readonly image: InfoImage;
  /** Where the customer goes at once, while the back-end closes the journey. Others wait for what it says. */
  readonly tab?: TabItem;
}

/**
 * The base that other ends spread and then override in part. Without "as const" its values would
 * widen to string and no longer fit Text and InfoImage.
 */
const cancellation = {
  appBarTitle: 'applicationCancellation',
  title: 'cancellationTitle',
  subtitle: 'cancellationSubtitle',
  button: 'goToHome',
  image: 'star1',
} as const;

/**
 * The Record type demands an entry for each ErrorType, so a new type does not compile until its
 * end is described. Keys written after a spread win: 'signingDisabled' has its own title, subtitle
 * and tab, but keeps the button 'goToHome'.
 */
export const journeyEnds: Readonly<Record<ErrorType, JourneyEnd>> = {
  cancellation,
  manualDeduplication: { ...cancellation, title: 'cancellationSubtitleManualDeduplication' },
  inactivity: {
    ...cancellation,
    title: 'inactivityTitle',
    subtitle: 'inactivitySubtitle',
    button: 'viewOffers',
    tab: 'loans',
  },
  signingDisabled: {
    ...cancellation,
    title: 'contractCannotBeSigned',
    subtitle: 'contractCannotBeSignedDescription',
    tab: 'home',
  },
  rejection: {
    appBarTitle: 'applicationRejection',
    title: 'rejectionTitle',
    subtitle: 'rejectionSubtitle',
    button: 'goToHome',
    image: 'star1',
  },
  cir17Rejection: {
    title: 'cir17RejectionTitle',
    subtitle: 'cir17RejectionSubtitle',
    button: 'backToHomepage',
    image: 'star3',
  },
  vastroBundle: {
    appBarTitle: 'applicationFaied',
    title: 'vastroFailedTitle',
    subtitle: 'vastroFailedText',
    button: 'continueWord',
    image: 'star1',
  },
};
