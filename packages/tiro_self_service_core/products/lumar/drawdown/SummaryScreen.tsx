/*
 * Tells the customer that the transaction is being processed and repeats the facts of the drawdown
 * it was given. It loads and sends nothing itself. Both the button and the back guard lead to the
 * main screen, and the app bar is given no leading element, so the screens used to choose and
 * confirm the amount aren't offered again.
 */
import { useBackGuard, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, MainHeading } from 'sarvo_ui';
import { Mascot, SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { LumarWithdrawalSummaryScreenArguments } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { DrawdownFacts } from './DrawdownFacts.tsx';
import { useDrawdownTracking } from './useDrawdownTracking.ts';

/** The money is on its way. Back leads home, past the amount that was chosen for it. */
export function SummaryScreen({ data }: LumarWithdrawalSummaryScreenArguments) {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroSelfService);
  const { click } = useDrawdownTracking();
  // Starts the way home itself and then returns false. Unlike the button, it reports no click
  // here.
  useBackGuard(() => {
    void navigator.toMainScreen();
    return false;
  });
  // The click is reported first, and the navigation isn't awaited.
  const goHome = () => {
    click('go_to_homepage');
    void navigator.toMainScreen();
  };
  return (
    <SarvoScaffold
      testID="__lumarWithdrawalSummaryScreen__"
      appBar={
        <SarvoAppBar
          title={l10n.withdrawlSummary}
          leading="none"
          testID="__lumarWithdrawalConfirmationScreenAppBar__"
        />
      }
      body={
        <StickyFooterShadow
          content={
            <>
              <MainHeading
                title={l10n.yourTransactionIsBeingProcessed}
                subtitle={l10n.yourMoneyWillBeCredited}
                image={<Mascot pose="cheer" size={131} />}
              />
              <DrawdownFacts data={data} />
            </>
          }
          footer={
            <FooterButton
              text={l10n.goToHomepage}
              onPressed={goHome}
              testID="__lumarWithdrawalSummaryContinue__"
            />
          }
        />
      }
    />
  );
}
