// Written by `npm run l10n` from the catalogues beside it.
import { accessor } from 'sarvo_l10n';

/**
 * The messages of this package by key. All are plain strings without placeholders, so a screen
 * that shows a value beside one puts the two together itself. A key that is renamed or removed
 * must change in the catalogues and in the code that reads it, or the next run brings the old
 * state back.
 */
interface Messages {
  readonly bankVerificationConsent: string;
  readonly blogDetailHeader: string;
  readonly blogsFavouriteFilter: string;
  readonly blogsSearchHint: string;
  readonly close: string;
  readonly consent: string;
  readonly contactGrievanceOfficer: string;
  readonly contactGrievanceOfficerSubtitle: string;
  readonly contactGrievanceOfficerTitle: string;
  readonly contactUsChatbotTitle: string;
  readonly contactUsEmailDescription: string;
  readonly contactUsPhone2Description: string;
  readonly contactUsPhone2Note: string;
  readonly contactUsPhoneDescription: string;
  readonly contactUsPhoneDialUp: string;
  readonly contactUsPhoneNote: string;
  readonly contactUsWebDescription: string;
  readonly copiedToClipboard: string;
  readonly declaration: string;
  readonly defaultContactUsItemTitle: string;
  readonly directDebitDisclaimer: string;
  readonly directDebitTNC: string;
  readonly documentsEmpty: string;
  readonly errorNotSupportedOnDevice: string;
  readonly faqSearchEmpty: string;
  readonly faqSearchHint: string;
  readonly faqSerachProposal: string;
  readonly giftCardTNC: string;
  readonly grievanceAddress: string;
  readonly grievanceEmail: string;
  readonly grievanceLandline: string;
  readonly grievanceOfficer: string;
  readonly helpCenter: string;
  readonly helpCenterAnswerNo: string;
  readonly helpCenterAnswerYes: string;
  readonly helpCenterContactSubtitle: string;
  readonly helpCenterContactTitle: string;
  readonly helpCenterDetail: string;
  readonly helpCenterFaqs: string;
  readonly helpCenterProposal: string;
  readonly helpCenterQuestion: string;
  readonly helpCenterSubtitle: string;
  readonly helpCenterTitle: string;
  readonly helpCenterTopics: string;
  readonly hereToHelp: string;
  readonly hereToHelpContent: string;
  /**
   * Read straight from the accessor by the about screen, because it is shown from a callback after
   * the portal was opened, not while rendering.
   */
  readonly insiderSuccessMessage: string;
  /**
   * Title of the web view that opens the staff portal.
   */
  readonly insiderWebviewTitle: string;
  /**
   * Title in the app bar of the about screen.
   */
  readonly menuAboutus: string;
  readonly menuContactUs: string;
  readonly menuDocuments: string;
  readonly menuFaq: string;
  readonly onboardingPackagePrivacyPolicy: string;
  readonly onboardingPackageTermsOfUse: string;
  readonly pricingDisclaimer: string;
  readonly promotionsAllCategory: string;
  readonly promotionsEmptyDescription: string;
  readonly promotionsEmptyTitle: string;
  readonly promotionsGetStarted: string;
  readonly promotionsRelatedPromos: string;
  readonly promotionsTitle: string;
  readonly rbiDesclaimer: string;
  readonly relatedPosts: string;
  readonly returnRefundPolicy: string;
  readonly termsAndConditions: string;
  readonly tiroContentErrorDocumentLoad: string;
  readonly velmoraChatProposal: string;
  /**
   * Serves twice on the about screen: as heading of the row and as label of its copy button.
   */
  readonly version: string;
  readonly viewAll: string;
  readonly waitWhileBlogsAreLoaded: string;
  readonly whatIsDalvor: string;
}

/**
 * Components read messages through useL10n with this accessor; other code may take a message from
 * it directly, as the snack bar of the about screen does.
 */
export const L10nTiroContent = accessor<Messages>({
  package: 'tiro_content',
  operations: [],
  catalogues: {
    // Each entry is a function around a dynamic import, so a catalogue is loaded when its function
    // is called and not together with this module. Keys join language and country with an
    // underscore, unlike the hyphenated tags sent to the content API.
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
