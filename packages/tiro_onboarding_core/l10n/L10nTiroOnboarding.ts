// Written by `npm run l10n` from the catalogues beside it.
import { accessor } from 'sarvo_l10n';

/**
 * None of these messages takes a value, which is why operations below is empty. languageButtons.ts
 * draws its permitted names from the keys that begin with language, so dropping or renaming one it
 * uses fails the type check there.
 */
interface Messages {
  readonly and: string;
  readonly byContinuingYouAgree: string;
  readonly chooseYourPreferences: string;
  readonly continueAsGuestButton: string;
  readonly continueWord: string;
  readonly createAccountButton: string;
  readonly error: string;
  readonly errorNoincomeOccupationWithIncomeSelected: string;
  readonly gotItButton: string;
  /**
   * Names the English button, and also that of a language with no look of its own in
   * languageButtons.ts.
   */
  readonly languageEnLong: string;
  readonly languageEnShort: string;
  readonly languageHiLong: string;
  readonly languageHiShort: string;
  readonly languageIdLong: string;
  /**
   * Stands on the round button itself, as the short names for tl and vi do, where English and
   * Hindi show an icon.
   */
  readonly languageIdShort: string;
  readonly languageTlLong: string;
  readonly languageTlShort: string;
  readonly languageViLong: string;
  readonly languageViShort: string;
  /**
   * The four languageSelection texts name the cards of the tile view. The name of the pressed card
   * is also sent to analytics as its label, so a new wording changes the label too.
   */
  readonly languageSelectionEn: string;
  readonly languageSelectionHi: string;
  readonly languageSelectionId: string;
  readonly languageSelectionVi: string;
  readonly letUsKnow: string;
  readonly loginButton: string;
  readonly onboardingPackageAvatar: string;
  readonly onboardingPackageBack: string;
  readonly onboardingPackageBestDeals: string;
  readonly onboardingPackageChooseChallenge: string;
  readonly onboardingPackageChooseYourFirstChallenge: string;
  readonly onboardingPackageCreate: string;
  readonly onboardingPackageGetALoan: string;
  readonly onboardingPackageIntroduceApp: string;
  readonly onboardingPackageIntroduceVelmora: string;
  readonly onboardingPackageLetsBeginFirstQuest: string;
  readonly onboardingPackageLetsGo: string;
  readonly onboardingPackageNext: string;
  readonly onboardingPackageNoThanks: string;
  readonly onboardingPackagePlayGame: string;
  readonly onboardingPackagePleasChooseOnePriority: string;
  readonly onboardingPackageAboutTarvel: string;
  readonly onboardingPackageAnd: string;
  /**
   * Opens the sentence that PolicyPrivacyAndTermText puts together from this, the two document
   * names and onboardingPackageAnd. A translation has to read well in that fixed order.
   */
  readonly onboardingPackageByTappingOnButton: string;
  readonly onboardingPackageCarouselStepFour: string;
  readonly onboardingPackageCarouselStepFourDesc: string;
  readonly onboardingPackageCarouselStepOne: string;
  readonly onboardingPackageCarouselStepOneDesc: string;
  readonly onboardingPackageCarouselStepThree: string;
  readonly onboardingPackageCarouselStepThreeDesc: string;
  readonly onboardingPackageCarouselStepTwo: string;
  readonly onboardingPackageCarouselStepTwoDesc: string;
  readonly onboardingPackageChooseALanguage: string;
  readonly onboardingPackageDisclamer0: string;
  readonly onboardingPackageDisclamer1: string;
  readonly onboardingPackageDisclamerUrl: string;
  readonly onboardingPackageDisclamerUrlName: string;
  readonly onboardingPackageEnglish: string;
  readonly onboardingPackageHindi: string;
  readonly onboardingPackageLogIn: string;
  readonly onboardingPackageNotOkay: string;
  readonly onboardingPackageNotOkayPopup: string;
  readonly onboardingPackageOkay: string;
  readonly onboardingPackagePleaseChooseALanguage: string;
  /**
   * Used twice on the tile view: as the line under the welcome, and as the name of the radio group
   * for screen readers.
   */
  readonly onboardingPackagePleaseChooseALanguageNew: string;
  readonly onboardingPackagePrivacyPolicy: string;
  readonly onboardingPackageSkip: string;
  readonly onboardingPackageStart: string;
  readonly onboardingPackageTermsOfUse: string;
  readonly onboardingPackageWelcome: string;
  readonly onboardingPackageWhichOfThe3Options: string;
  readonly selectMultiple: string;
  readonly selectOccupation: string;
  readonly shareIncomeDescription: string;
  readonly shareIncomeTitle: string;
  readonly termOfUse: string;
  readonly titleError: string;
}

export const L10nTiroOnboarding = accessor<Messages>({
  package: 'tiro_onboarding',
  operations: [],
  catalogues: {
    // Each catalogue sits behind its own dynamic import, so it is loaded when its function is
    // called and not along with this module. English has one file per country, so its wording can
    // differ between them.
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
