/*
 * Shows overlays for QR problems and for giving up an order, each with a primary button and, where
 * wanted, a tertiary one below. The buttons close the overlay or navigate, and the functions'
 * promises stand for the overlay's end. After a problem the caller learns only that it is over;
 * after the question about cancelling it gets a boolean.
 */
import type { SarvoNavigator } from 'sarvo_core';
import type { TextKey } from 'sarvo_l10n';
import { PrimaryButton, SarvoText, showSarvoOverlay, TertiaryButton } from 'sarvo_ui';
import type { QrProblem } from '../../application/QrScanner.ts';
import { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';

type TextName = TextKey<typeof L10nTiroTransactions>;

interface ProblemDialog {
  readonly title: TextName;
  readonly body: TextName;
  readonly dismissible?: boolean;
  /**
   * Adds a tertiary button that goes to the main screen; without it the retry button stands alone.
   */
  readonly leadsHome?: boolean;
}

/**
 * Typed as a full Record, so that looking up a problem can't miss: each QrProblem must have its
 * entry.
 */
const problems: Readonly<Record<QrProblem, ProblemDialog>> = {
  expired: { title: 'qrTransactionExpired', body: 'qrTransactionExpiredContent', dismissible: true },
  invalid: { title: 'qrCodeInvalid', body: 'qrCodeInvalidContent' },
  systemError: { title: 'systemErrorMessageTitle', body: 'systemErrorMessageBody', leadsHome: true },
};

/** Tells why an order can't be paid, and waits until the customer has read it. */
export function showQrProblem(navigator: SarvoNavigator, problem: QrProblem): Promise<unknown> {
  const l10n = L10nTiroTransactions;
  const { title, body, dismissible = false, leadsHome } = problems[problem];
  // Trying again closes without a value, and the result is typed as unknown: callers can wait for
  // it, but can't tell a retry from a dismissal.
  return showSarvoOverlay(
    navigator,
    ({ close }) => (
      <PrimaryButton text={l10n.tryAgain} onPressed={() => close()} testID="__tryAgainButton__" />
    ),
    {
      title: l10n[title],
      body: <SarvoText.body1 textAlign="center">{l10n[body]}</SarvoText.body1>,
      dismissible,
      tertiaryButtonBuilder: leadsHome
        ? () => (
            <TertiaryButton
              text={l10n.backToHomepage}
              onPressed={() => void navigator.toMainScreen()}
              testID="__backToHomePageButton__"
            />
          )
        : undefined,
    },
  );
}

/** Gives whether the customer gives up the order that waits for them. */
export async function askToCancelOrder(navigator: SarvoNavigator): Promise<boolean> {
  const l10n = L10nTiroTransactions;
  const isCancelled = await showSarvoOverlay<boolean>(
    navigator,
    ({ close }) => (
      <PrimaryButton
        text={l10n.qrCancelTransactionNo}
        onPressed={() => close(false)}
        testID="__continueButton__"
      />
    ),
    {
      title: l10n.qrCancelTransaction,
      body: <SarvoText.body1 textAlign="center">{l10n.qrCancelTransactionMessage}</SarvoText.body1>,
      // Here the tertiary button is the one that cancels: it closes with true, while the primary
      // one closes with false and keeps the order.
      tertiaryButtonBuilder: ({ close }) => (
        <TertiaryButton
          text={l10n.qrCancelTransactionYes}
          onPressed={() => close(true)}
          testID="__cancelButton__"
        />
      ),
    },
  );
  // An overlay that ends without a value leaves the order alone, since only true passes.
  return isCancelled === true;
}
