/*
 * Holds the dialogs of the single repayment screen as a table, and shows one of them by name. Each
 * entry pairs its texts with the events to track, so that showing a dialog and recording the
 * answer happen in one place. The answer goes back to the caller, which decides what follows. A
 * separate function picks the entry for an amount below what is due.
 */
import type { SarvoNavigator } from 'sarvo_core';
import type { TextKey } from 'sarvo_l10n';
import { showQuestion } from 'sarvo_ui';
import type { RepaymentContract } from 'tiro_domain';
import { accountProduct } from '../../domain/contracts/accountProduct.ts';
import type { RepaymentEvent } from '../../infrastructure/repaymentEvents.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';

type TextName = TextKey<typeof L10nTiroRepayment>;

interface MainDialog {
  /** The caller's own when left out. */
  readonly title?: TextName;
  /**
   * A name in the text table, not the text itself; left out where the title says it all.
   */
  readonly body?: TextName;
  readonly button: TextName;
  /**
   * Tracked before the dialog opens, so it counts even if the customer never answers.
   */
  readonly viewed: RepaymentEvent;
  readonly confirmed: RepaymentEvent;
  /** The customer can go back to the amount instead. */
  readonly edited?: RepaymentEvent;
  readonly testID?: string;
  readonly buttonTestID?: string;
}

/**
 * Shared by both loan warnings, which are therefore tracked under the same two events. The const
 * assertion keeps the names literal, as the check against MainDialog needs.
 */
const loanWarning = {
  viewed: 'repaymentOwnMainViewCelPopupWarning',
  confirmed: 'repaymentOwnMainClickCelPopupWarningContinue',
} as const;
const accountWarning = {
  viewed: 'repaymentOwnMainViewRelPopupWarning',
  confirmed: 'repaymentOwnMainClickRelPopupWarningContinue',
} as const;
/**
 * What the two account products have in common when the amount is below the due one; the entries
 * below add only their title and body.
 */
const lessThanMinimum = {
  ...accountWarning,
  edited: 'repaymentOwnMainClickRelPopupWarningEdit',
  button: 'continuePayment',
  testID: '__selectAmountRelPopupLessThanMinAmount__',
  buttonTestID: '__selectAmountRelPopupLessThanMinAmountContinueButton__',
} as const;

/**
 * The satisfies clause checks each entry yet keeps the exact keys, from which the type of the
 * names is derived. The two entries for amounts that are too small have no title, so their caller
 * has to pass one.
 */
const dialogs = {
  lessThanDueLoan: {
    ...loanWarning,
    edited: 'repaymentOwnMainClickCelPopupWarningEdit',
    title: 'repaymentSelectAmountDueAmountValidationTitle',
    body: 'repaymentSelectAmountDueAmountValidationMes',
    button: 'continuePayment',
    testID: '__dueAmountWarningPopup__',
    buttonTestID: '__dueAmountWarningContinueButton__',
  },
  lessThanDueBnpl: {
    ...lessThanMinimum,
    title: 'repaymentSelectAmountRelBnplMinimumAmountValidationTitle',
    body: 'repaymentSelectAmountRelBnplMinimumAmountValidationMes',
  },
  lessThanDueCard: {
    ...lessThanMinimum,
    title: 'repaymentSelectAmountRelMinimumAmountValidationTitle',
    body: 'repaymentSelectAmountRelMinimumAmountValidationMes',
  },
  tooSmallForLoan: {
    ...loanWarning,
    button: 'gotIt',
    testID: '__selectAmountCelPopupLessThanMinThresholdAmount__',
    buttonTestID: '__selectAmountCelPopupLessThanMinThresholdAmountContinueButton__',
  },
  tooSmallForAccount: {
    ...accountWarning,
    button: 'gotIt',
    testID: '__selectAmountRelPopupLessThanMinThresholdAmount__',
    buttonTestID: '__selectAmountRelPopupLessThanMinThresholdAmountContinueButton__',
  },
  noTransfer: {
    title: 'repaymentPayViaBankTransferIsNotAvailableTitle',
    body: 'repaymentPayViaBankTransferIsNotAvailableMes',
    button: 'gotIt',
    viewed: 'repaymentOwnMainViewUnavailablePaymentMethodPopup',
    confirmed: 'repaymentOwnMainClickUnavailablePaymentMethodPopupOk',
  },
  nextContract: {
    title: 'repaymentContractHasBeenUpdatedSelectNextContractMessage',
    button: 'repaymentOk',
    viewed: 'repaymentOwnMainViewContractUpdatedPopup',
    confirmed: 'repaymentOwnMainClickContractUpdatedPopupOk',
  },
  noContractLeft: {
    title: 'repaymentContractHasBeenUpdatedBackToHomeMessage',
    button: 'repaymentBackToHomepage',
    viewed: 'repaymentOwnMainViewContractUpdatedPopup',
    confirmed: 'repaymentOwnMainClickContractUpdatedPopupBack',
  },
} as const satisfies Record<string, MainDialog>;

type MainDialogName = keyof typeof dialogs;

/**
 * Gives whether the customer goes on, rather than back to the amount, and nothing where a link or the end of the
 * session took it away.
 */
export async function showMainDialog(
  navigator: SarvoNavigator,
  track: (event: RepaymentEvent) => void,
  name: MainDialogName,
  ownTitle?: string,
): Promise<boolean | undefined> {
  // The annotation widens the entry to MainDialog; without it, fields that some entries lack could
  // not be taken out of the union.
  const { title, body, button, viewed, confirmed, edited, testID, buttonTestID }: MainDialog = dialogs[name];
  track(viewed);
  // The texts go in as table entries, except for the caller's own title, which is a finished
  // string. A dialog without an edit event gets no text for a second button.
  const isConfirmed = await showQuestion(navigator, {
    title: title ? L10nTiroRepayment[title] : ownTitle,
    text: body && L10nTiroRepayment[body],
    button: L10nTiroRepayment[button],
    otherButton: edited && L10nTiroRepayment.repaymentSelectAmountEdit,
    dismissible: false,
    testID,
    buttonTestID,
    otherButtonTestID: '__dueAmountWarningEditButton__',
  });
  // Three outcomes: true tracks the confirmation, false tracks the edit where the dialog has one,
  // and undefined tracks nothing because nobody answered.
  if (isConfirmed) track(confirmed);
  else if (isConfirmed === false && edited) track(edited);
  // Callers must tell false from undefined: only false means that the customer wants to go back to
  // the amount.
  return isConfirmed;
}

/** For whoever pays less than is due. */
export function lessThanDueDialog(contract: RepaymentContract): MainDialogName {
  // This test comes first because only the other kind of contract has a relContract to look up the
  // product of. Whatever is not bnpl gets the card's wording.
  if (contract.contractType === 'cel') return 'lessThanDueLoan';
  return accountProduct(contract.relContract) === 'bnpl' ? 'lessThanDueBnpl' : 'lessThanDueCard';
}
