/*
 * Tells the customer in an overlay that their income doesn't reach the minimum, and tracks the
 * view before it opens and the click after it has closed.
 */
import type { SarvoNavigator, ServiceLocator } from 'sarvo_core';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { PrimaryButton, SarvoText, showSarvoOverlay } from 'sarvo_ui';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

interface Core {
  readonly di: ServiceLocator;
  readonly navigator: SarvoNavigator;
}

/** The offer is for those who earn more. */
export async function tellLowIncome({ di, navigator }: Core, minimum: number): Promise<void> {
  const tracking = loanTracking(di);
  tracking.track('loanOriginationIncomeInformationOverlayView');
  // The message comes in three parts so that the formatted minimum in the middle can have a text
  // style of its own.
  const amount = l10n.lowIncomeAlertPart2('', CurrencyFormatter.formatCurrency(minimum));
  await showSarvoOverlay(
    navigator,
    ({ close }) => <PrimaryButton text={l10n.okGotIt} onPressed={() => close()} />,
    {
      title: l10n.incomeCriteriaDoesNotMatch,
      body: (
        <SarvoText.body2 textAlign="center">
          {l10n.lowIncomeAlertPart1}
          <SarvoText.subtitle2>{amount}</SarvoText.subtitle2>
          {l10n.lowIncomeAlertPart3}
        </SarvoText.body2>
      ),
      dismissible: false,
      testID: '__lowIncomeDialog__',
    },
  );
  // Runs once the overlay's promise resolves. If showing the overlay fails, the await throws and
  // no click is recorded.
  tracking.track('loanOriginationIncomeInformationOverlayClick');
}
