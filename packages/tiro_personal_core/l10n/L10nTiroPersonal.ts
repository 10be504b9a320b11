// Written by `npm run l10n` from the catalogues beside it.
import { accessor } from 'sarvo_l10n';

/**
 * Each key is a required plain string, so reading one that is not listed fails type checking, and
 * no text can take arguments such as a name or a count. The interface is gone at run time and
 * cannot by itself notice a key that a JSON catalogue lacks.
 */
interface Messages {
  readonly back: string;
  readonly callsignupSignup: string;
  readonly clothes: string;
  readonly commonEdit: string;
  readonly confirm: string;
  readonly continueWord: string;
  readonly dateBirth: string;
  readonly deals: string;
  readonly edit: string;
  readonly education: string;
  readonly enterPassword: string;
  readonly exceptionErrorOccurred: string;
  readonly face: string;
  readonly fullName: string;
  readonly gender: string;
  readonly inOrder: string;
  readonly inbox: string;
  readonly income: string;
  readonly job: string;
  /**
   * No catalogue below is for cs. The other suffixes in this run, En, Hi, Id and Vi, each match
   * the language of at least one locale there.
   */
  readonly languageCs: string;
  readonly languageEn: string;
  readonly languageHi: string;
  readonly languageId: string;
  readonly languageVi: string;
  readonly languageDialogConfirm: string;
  readonly languageDialogMessage: string;
  readonly languageSelectMessage: string;
  /**
   * A key of its own beside languageSelectMessage, not a replacement: both are required, as are
   * the two screen titles that follow.
   */
  readonly languageSelectMessageNew: string;
  readonly languageSelectScreenTitle: string;
  readonly languageSelectScreenTitleNew: string;
  /**
   * Separate from languageEn and its neighbours, so changing a text in one set leaves the other as
   * it is. This set has no Cs.
   */
  readonly languageSelectionEn: string;
  readonly languageSelectionHi: string;
  readonly languageSelectionId: string;
  readonly languageSelectionVi: string;
  readonly likes: string;
  readonly logoutMessage: string;
  readonly maritalStatus: string;
  readonly no: string;
  readonly noneYet: string;
  readonly success: string;
  readonly tiroPersonalDisableUserContentSubtitle: string;
  readonly tiroPersonalDisableUserContentTitle: string;
  readonly tiroPersonalDisableUserPrimaryButton: string;
  readonly tiroPersonalDisableUserScreenTitle: string;
  readonly tiroPersonalDisableUserSecondaryButton: string;
  readonly tiroPersonalDisableUserSuccessContentSubtitle: string;
  readonly tiroPersonalDisableUserSuccessContentTitle: string;
  readonly tiroPersonalDisableUserSuccessScreenTitle: string;
  readonly tiroPersonalErrorUnexpected: string;
  readonly tiroPersonalProfileMenuCompleteChanges: string;
  readonly tiroPersonalProfileMenuDateofbirth: string;
  readonly tiroPersonalProfileMenuEmailAddress: string;
  /**
   * Keys are matched letter by letter, so the ending Token has to be the same here, in the
   * catalogues and wherever the text is read.
   */
  readonly tiroPersonalProfileMenuEmailAlreadyToken: string;
  readonly tiroPersonalProfileMenuEmailIncorrectFormat: string;
  readonly tiroPersonalProfileMenuEmailSectionTitle: string;
  readonly tiroPersonalProfileMenuEmailTryAnother: string;
  readonly tiroPersonalProfileMenuFemaleName: string;
  readonly tiroPersonalProfileMenuFirstName: string;
  readonly tiroPersonalProfileMenuFullNameSectionTitle: string;
  readonly tiroPersonalProfileMenuFullname: string;
  readonly tiroPersonalProfileMenuGender: string;
  readonly tiroPersonalProfileMenuGenderSectionTitle: string;
  readonly tiroPersonalProfileMenuInformationGathered: string;
  readonly tiroPersonalProfileMenuLastName: string;
  readonly tiroPersonalProfileMenuMaleName: string;
  readonly tiroPersonalProfileMenuMiddleName: string;
  readonly tiroPersonalProfileMenuPersonalDetails: string;
  readonly tiroPersonalProfileMenuPhonenumber: string;
  /**
   * The endings Call, Email and Sms correspond to the three entries of communicationTypes; a
   * fourth channel would have no label among these keys.
   */
  readonly tiroPersonalProfileMenuPreferredCommunicationCall: string;
  /**
   * Customer service has a subtitle beside its title, while the promotions section has a title
   * only.
   */
  readonly tiroPersonalProfileMenuPreferredCommunicationCustomerServiceSectionSubtitle: string;
  readonly tiroPersonalProfileMenuPreferredCommunicationCustomerServiceSectionTitle: string;
  readonly tiroPersonalProfileMenuPreferredCommunicationEmail: string;
  readonly tiroPersonalProfileMenuPreferredCommunicationHeader: string;
  readonly tiroPersonalProfileMenuPreferredCommunicationPromotionsSectionTitle: string;
  readonly tiroPersonalProfileMenuPreferredCommunicationSms: string;
  readonly tiroPersonalProfileMenuPreferredCommunicationTitle: string;
  readonly tiroPersonalProfileMenuPrimaryPhonenumber: string;
  readonly tiroPersonalProfileMenuRegisteredEmail: string;
  readonly tiroPersonalProfileMenuTechnicalErrorBody: string;
  readonly tiroPersonalProfileMenuTechnicalErrorHeader: string;
  readonly tiroPersonalProfileMenuTechnicalErrorTitle: string;
  readonly tiroPersonalProfileMenuTechnicalErrorTryAgain: string;
  readonly tiroPersonalProfileMenuUnexpectedError: string;
  readonly tiroPersonalProfileMenuUsername: string;
  readonly tiroPersonalProfileMenuViewChallenges: string;
  readonly tiroPersonalSendLogs: string;
  readonly tiroPersonalSignInHelpDeskButton: string;
  readonly tiroPersonalSignInV2GoToHomepage: string;
  readonly tiroPersonalSuccess: string;
  readonly tiroPersonalViewLogs: string;
  readonly unknownError: string;
  readonly wishes: string;
  readonly yes: string;
}

/**
 * Ties the message type to the catalogues, so that callers get the keys above with their types
 * checked.
 */
export const L10nTiroPersonal = accessor<Messages>({
  package: 'tiro_personal',
  operations: [],
  catalogues: {
    // Each entry is a function around a dynamic import, so a locale's JSON is not loaded until its
    // function is called. The keys join a language and a region, and each has a JSON file of the
    // same name.
    vi_VN: () => import('./vi_VN.json'),
    // English comes once per region, as en_VN, en_ID, en_IN and en_PH, so its wording may differ
    // between them. A change to an English text may therefore be needed in four catalogues.
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    // The one locale for PH, where the other three regions each have a second language beside
    // English.
    en_PH: () => import('./en_PH.json'),
  },
});
