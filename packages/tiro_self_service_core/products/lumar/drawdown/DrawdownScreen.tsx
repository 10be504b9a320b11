/*
 * Loads the terms of one contract, makes a first offer from them and hands the amount that the
 * customer settles on to the confirmation screen. The loaded offer itself stays as it was: the
 * customer's choice is kept beside it, and both are joined anew on each render, so the fee shown
 * and the fee handed on belong to the same amount. Where the largest possible drawdown is below
 * the smallest one allowed, title, body and footer all switch to a message that nothing can be
 * drawn. All three ask the same rule, so they can't disagree.
 */
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { now } from 'sarvo_shared_core';
import { PrimaryButton, SecondaryButton, TertiaryButton, VerticalButtonsLayout } from 'sarvo_ui';
import { InfoBody } from 'sarvo_ui_components';
import { LegalLogTrackingBlocToken, LegalLogTrackingEvent } from 'tiro_tracking';
import type { LumarRouteArguments } from '../../../domain/screens.ts';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { hasGateway } from '../../../gateway/hasGateway.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { ProductPage } from '../../../page/ProductPage.tsx';
import { useBackClicks } from '../../../tracking/useBackClicks.ts';
import type { LumarDrawdownData } from '../LumarDrawdown.ts';
import { lumarRepository } from '../lumarRepository.ts';
import { DrawdownView } from './DrawdownView.tsx';
import { feePercentage, firstDrawdown, hasNoLimit, withAmount, yearlyRate } from './drawdownRules.ts';
import { useDrawdownTracking } from './useDrawdownTracking.ts';

/** The customer chooses how much money to draw from the credit line. */
export function DrawdownScreen({ contractInfo }: LumarRouteArguments) {
  const { contractNumber } = contractInfo;
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroSelfService);
  // Undefined until the customer picks an amount. Until then the first offer stands, which is 5000
  // or the available limit if that is less.
  const [chosen, setChosen] = useState<Decimal>();
  // While this is true the confirm button gets no handler, so a half-typed amount can't be sent
  // on.
  const [isEditing, setEditing] = useState(false);
  const { click, view, readDisclaimer } = useDrawdownTracking();
  useBackClicks('lumar_loan_drawdown');

  // A failed load is returned as it is and counts as no view, and neither does a quiet one. The
  // time taken here becomes the submission date, and a later change of amount keeps it.
  const load = async (isQuiet: boolean) => {
    const terms = await lumarRepository(di).getDrawdownTerms(contractNumber);
    if (terms.isOk() && !isQuiet) view('lumarloan_drawdown', 'item_impression_lumarloan');
    return terms.map((detail) => firstDrawdown(contractNumber, detail, now()));
  };
  /** The limit may have changed since the customer chose. */
  const dataOf = (first: LumarDrawdownData) =>
    chosen ? withAmount(first, Decimal.min(chosen, first.transactionMaxAmount.floor())) : first;

  // The amount is stored as given and lowered only when it is used: with a maximum of 19607.84, a
  // choice of 19800 becomes 19607. A reload that lowers the maximum therefore needs no reset of
  // this state.
  const choose = (amount: Decimal) => {
    click('withdrawn_amount');
    setChosen(amount);
  };
  // Expects data that has already been through `dataOf`, as the footer passes it. The raw offer
  // would carry the first amount and its fee instead of the chosen ones.
  const confirm = (data: LumarDrawdownData) => {
    click('continue');
    view('confirmation', 'item_impression_lumarloan_drawdown');
    // Not awaited, so the legal record below is written as the next screen opens and not when the
    // customer comes back from it.
    void navigator.pushTyped(SelfServiceScreens.LumarWithdrawalConfirmationScreen, {
      arguments: { contractInfo, data },
    });
    // `toFixed()` without an argument writes all digits and no exponent, so the record holds the
    // exact amounts. Where the terms name no fee, the fee is recorded as "NA".
    di.get(LegalLogTrackingBlocToken).add(
      LegalLogTrackingEvent.trackLumarLoanDrawdown({
        loanContractNo: contractNumber,
        availableFlexbleLimit: data.detail.availableLimit.toFixed(),
        drawdownAmount: data.drawdown.toFixed(),
        annualisedRateOfInterest: yearlyRate(data.detail),
        transactionFee: feePercentage(data),
      }),
    );
  };
  const repay = () =>
    void navigator.pushTyped(SelfServiceScreens.LumarRepayScreen, { arguments: { contractInfo } });

  return (
    <ProductPage
      title={(first) => (first && hasNoLimit(first) ? l10n.noLimitAvailable : l10n.withdrawal)}
      load={load}
      screenName="lumar_withdrawal_screen"
      testID="__lumarWithdrawalScreen__"
      footer={(first) =>
        hasNoLimit(first) ? (
          <VerticalButtonsLayout
            primaryButton={hasGateway ? <PrimaryButton text={l10n.repayNow} onPressed={repay} /> : undefined}
            secondaryButton={
              <SecondaryButton text={l10n.goToHomepage} onPressed={() => void navigator.toMainScreen()} />
            }
          />
        ) : (
          <VerticalButtonsLayout
            primaryButton={
              <PrimaryButton
                text={l10n.confirm}
                onPressed={isEditing ? undefined : () => confirm(dataOf(first))}
                testID="__lumarWithdrawalContinue__"
              />
            }
            tertiaryButton={
              <TertiaryButton
                text={l10n.rbiDisclaimer}
                onPressed={readDisclaimer}
                testID="__lumarWithdrawalRbi__"
              />
            }
          />
        )
      }
    >
      {(first) =>
        hasNoLimit(first) ? (
          <InfoBody
            image="paymentOptionError"
            title={l10n.noLimitAvailableDescriptionNew}
            subtitle={l10n.noLimitAvailableTitleNew}
          />
        ) : (
          <DrawdownView data={dataOf(first)} onChosen={choose} onEditingChanged={setEditing} />
        )
      }
    </ProductPage>
  );
}
