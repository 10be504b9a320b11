/*
 * Asks the customer what to do about a QR problem or about an order they are leaving. A table
 * gives each problem its texts and options, and both functions turn the answer into a plain
 * boolean. An answer can be true, false or missing, and each function settles for itself what a
 * missing one means.
 */
import type { SarvoNavigator } from 'sarvo_core';
import type { TextKey } from 'sarvo_l10n';
import { showQuestion } from 'sarvo_ui';
import type { QrProblem } from '../../application/QrScanner.ts';
import { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';

type TextName = TextKey<typeof L10nTiroTransactions>;

interface ProblemDialog {
  readonly title: TextName;
  readonly body: TextName;
  readonly dismissible?: boolean;
  readonly leadsHome?: boolean;
}

/**
 * The Record type demands an entry for each QrProblem, so a new problem doesn't compile until its
 * texts are named here.
 */
const problems: Readonly<Record<QrProblem, ProblemDialog>> = {
  expired: { title: 'qrTransactionExpired', body: 'qrTransactionExpiredContent', dismissible: true },
  invalid: { title: 'qrCodeInvalid', body: 'qrCodeInvalidContent' },
  systemError: { title: 'systemErrorMessageTitle', body: 'systemErrorMessageBody', leadsHome: true },
};

/** Tells why an order can't be paid. Gives whether the customer tries again. */
export async function showQrProblem(navigator: SarvoNavigator, problem: QrProblem): Promise<boolean> {
  const l10n = L10nTiroTransactions;
  const { title, body, dismissible = false, leadsHome } = problems[problem];
  const triesAgain = await showQuestion(navigator, {
    title: l10n[title],
    text: l10n[body],
    button: l10n.tryAgain,
    buttonTestID: '__tryAgainButton__',
    otherButton: leadsHome ? l10n.backToHomepage : undefined,
    otherButtonTestID: '__backToHomePageButton__',
    dismissible,
  });
  // False comes from the other button, which is given a text only where leadsHome is set.
  if (triesAgain === false) void navigator.toMainScreen();
  // Without an answer, a dismissible problem counts as trying again: for 'expired' undefined
  // becomes true, for the other two false.
  return triesAgain ?? dismissible;
}

/** Gives whether the customer gives up the order that waits for them. */
export async function askToCancelOrder(navigator: SarvoNavigator): Promise<boolean> {
  const l10n = L10nTiroTransactions;
  const goesOn = await showQuestion(navigator, {
    title: l10n.qrCancelTransaction,
    text: l10n.qrCancelTransactionMessage,
    button: l10n.qrCancelTransactionNo,
    buttonTestID: '__continueButton__',
    otherButton: l10n.qrCancelTransactionYes,
    otherButtonTestID: '__cancelButton__',
  });
  // The main button keeps the order, so only an explicit false gives it up; a missing answer keeps
  // it too.
  return goesOn === false;
}
