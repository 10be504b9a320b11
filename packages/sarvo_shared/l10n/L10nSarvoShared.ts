// Written by `npm run l10n` from the catalogues beside it.
import { accessor, type Text } from 'sarvo_l10n';

/**
 * The texts of this package by key, as other code reads them through `L10nSarvoShared`. A plain
 * property is a finished text; a method puts the value it is given into the text. The interface is
 * not exported, so the accessor below is the only way to it. A new text starts in the catalogues,
 * as the script writes this list from them.
 */
interface Messages {
  abbreviationCurrencyPerDay(value1: Text): string;
  abbreviationCurrencyPerWeek(value1: Text): string;
  abbreviationCurrencyPerYear(value1: Text): string;
  readonly abbreviationPercentDiscount: string;
  readonly apply: string;
  readonly clearFilters: string;
  readonly error: string;
  readonly errorInitialization: string;
  readonly filters: string;
  readonly googleServicesNotSupported: string;
  readonly googleServicesNotSupportedDescription: string;
  readonly gps: string;
  readonly loanNumber: string;
  readonly notificationsFromUs: string;
  readonly okGotIt: string;
  readonly onceAgain: string;
  readonly onceCarriedOutTitle: string;
  onceDoneText(value1: Text): string;
  readonly onceDoneTitle: string;
  readonly onceLeave: string;
  oncePendingText(value1: Text): string;
  readonly oncePendingTitle: string;
  onceRefusedText(value1: Text): string;
  readonly onceRefusedTitle: string;
  readonly onceRepeatText: string;
  readonly onceSentTitle: string;
  readonly onceUnknownText: string;
  readonly onceUnknownTitle: string;
  readonly pendingActionTypeAccountVerificationSubtitle: string;
  readonly pendingActionTypeAccountVerificationTitle: string;
  readonly pendingActionTypeChangePasswordSubtitle: string;
  readonly pendingActionTypeChangePasswordTitle: string;
  readonly pendingActionTypeCuidPairingSubtitle: string;
  readonly pendingActionTypeCuidPairingTitle: string;
  readonly pendingActionTypeDiraFinancingNotAvailableSubtitle: string;
  readonly pendingActionTypeDiraFinancingNotAvailableTitle: string;
  readonly pendingActionTypeLimitdOfferSubtitle: string;
  readonly pendingActionTypeLimitdOfferTitle: string;
  readonly pendingActionTypeLoanApplicationSubtitle: string;
  readonly pendingActionTypeLoanApplicationTitle: string;
  readonly pendingActionTypeLoanPendingSubtitle: string;
  readonly pendingActionTypeLoanPendingTitle: string;
  readonly pendingActionTypeManualDeduplicationSubtitle: string;
  readonly pendingActionTypeManualDeduplicationTitle: string;
  readonly pendingActionTypeOfferScoringSubtitle: string;
  readonly pendingActionTypeOfferScoringTitle: string;
  readonly pendingActionTypePriceChangeRequiredSubtitle: string;
  readonly pendingActionTypePriceChangeRequiredTitle: string;
  readonly pendingActionTypeSetupDirectDebitSubtitle: string;
  readonly pendingActionTypeSetupDirectDebitTitle: string;
  pendingActionTypeSignContractInfo(value1: Text): string;
  readonly pendingActionTypeSignContractSubtitle: string;
  readonly pendingActionTypeSignContractTitle: string;
  readonly pendingActionTypeSignTransactionSubtitle: string;
  readonly pendingActionTypeSignTransactionTitle: string;
  readonly pendingActionTypeTakeSelfieSubtitle: string;
  readonly pendingActionTypeTakeSelfieTitle: string;
  readonly pendingActionTypeUploadDocumentsSubtitle: string;
  readonly pendingActionTypeUploadDocumentsTitle: string;
  readonly useRealGps: string;
}

/**
 * Ties the keys to their catalogues. The accessor is typed by `Messages`, so callers such as
 * `askToLeaveIt` get a compile error for a key that is not there.
 */
export const L10nSarvoShared = accessor<Messages>({
  package: 'sarvo_shared',
  operations: [
    'abbreviationCurrencyPerDay',
    'abbreviationCurrencyPerWeek',
    'abbreviationCurrencyPerYear',
    'onceDoneText',
    'oncePendingText',
    'onceRefusedText',
    'pendingActionTypeSignContractInfo',
  ],
  catalogues: {
    // Each catalogue is a function around a dynamic import, so its JSON is asked for when that
    // function is called, not when this module loads. The key joins language and country: Vietnam,
    // Indonesia and India each have a local language and English, while the Philippines have
    // English alone. That is why there are three English texts beside `en_VN`, and why a text
    // changed in one of them stays as it was in the others.
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
