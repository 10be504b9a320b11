// Written by `npm run l10n` from the catalogues beside it.
import { accessor, type Text } from 'sarvo_l10n';

/**
 * The texts of this package by key. Plain ones are properties; the four that take values are
 * methods, and the same four are named under operations below. To change a text or add one, edit
 * the catalogues and run the script, since the next run writes this file again.
 */
interface Messages {
  readonly appForceUpdateDescription: string;
  readonly appForceUpdateTitle: string;
  readonly appUpdateNow: string;
  readonly cancel: string;
  readonly confirm: string;
  readonly copiedToClipboard: string;
  /**
   * The values go in by position, so their order has to agree with the catalogues.
   */
  countSelected(value1: Text): string;
  readonly date: string;
  readonly deleteDigit: string;
  readonly error: string;
  readonly errorNotSupportedOnDevice: string;
  readonly errorCheckInternetConnection: string;
  filterShowCountMore(value1: Text, value2: Text): string;
  readonly fridayShort: string;
  readonly goToHome: string;
  readonly helpUsImprove: string;
  invalidDateText(value1: Text, value2: Text): string;
  readonly itsUsTryAgain: string;
  readonly learnMore: string;
  readonly loading: string;
  readonly mondayShort: string;
  readonly noData: string;
  readonly noInternetConnection: string;
  readonly openCalendar: string;
  readonly pageNotOpened: string;
  readonly pendingAction: string;
  readonly pendingActionTitle: string;
  readonly pendingActions: string;
  readonly privacyPolicy: string;
  readonly reload: string;
  readonly reportProblem: string;
  readonly reportProblemAgreement: string;
  readonly reportProblemText: string;
  readonly reportProblemTextLearn: string;
  readonly reportSubmitted: string;
  readonly saturdayShort: string;
  readonly search: string;
  readonly searchFailedText: string;
  readonly selectMonth: string;
  readonly selectYear: string;
  readonly somethingWentWrong: string;
  readonly submitReport: string;
  readonly sundayShort: string;
  readonly thursdayShort: string;
  readonly tryAgain: string;
  readonly tuesdayShort: string;
  /**
   * A message with one value like the others, not a React hook, whatever its prefix suggests.
   */
  useDateFormat(value1: Text): string;
  readonly webViewMenuCopyLink: string;
  readonly webViewMenuOpenInBrowser: string;
  readonly webViewMenuShare: string;
  readonly webViewTitle: string;
  readonly wednesdayShort: string;
}

/**
 * The interface is gone at run time, so the list of operations is what still tells there which
 * keys take values. A method of Messages that is missing from it would pass the type checker here
 * only as long as accessor doesn't compare the two.
 */
export const L10nSarvoUiComponents = accessor<Messages>({
  package: 'sarvo_ui_components',
  operations: [
    'countSelected',
    'filterShowCountMore',
    'invalidDateText',
    'useDateFormat',
  ],
  catalogues: {
    // Keys are language and region, so English has a catalogue for each of four countries. The
    // imports are dynamic and sit in functions: a catalogue is fetched when its function is
    // called, not when this module loads.
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
