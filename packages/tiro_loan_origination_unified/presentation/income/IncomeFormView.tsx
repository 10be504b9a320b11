/*
 * Asks for the monthly income and writes every change of the input straight to the form element,
 * so confirming only tracks the click and leaves the step. Only an amount above zero enables the
 * confirm action. Complaints about a missing or zero amount wait until the customer has left the
 * input once or pressed the button too early. Such an early press also signals the input through a
 * subject, so that it can scroll into view.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { useState } from 'react';
import { View } from 'react-native';
import { Subject } from 'rxjs';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { InputTextCurrency, MainHeading, SectionHeading, useIsChanged, useUnsaved } from 'sarvo_ui';
import { GuidingButton, SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { leaveStep, useElementErrors, useJourney } from 'tiro_loan_shared/forms';
import type { IncomeForm } from '../../domain/income/incomeForm.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/** The customer tells an income, which offers depend on. */
export function IncomeFormView(props: ElementProps<IncomeForm>) {
  const { element, dispatch } = props;
  const { monthlyIncome } = element;
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { di } = useSarvoCore();
  const tracking = loanTracking(di);
  const { validationErrors } = useJourney();
  // What the back-end refused. It is shown at once, without waiting for isPassed.
  const refusal = useElementErrors(element).monthlyIncome;
  // Turns true when the input loses focus or the button is pressed too early, and never goes back
  // to false.
  const [isPassed, setPassed] = useState(false);
  // The initializer runs once, so the same subject lives as long as the component. A new one at
  // each render would leave the input listening to a subject that nobody calls.
  const [wanted] = useState(() => new Subject<void>());
  useUnsaved(useIsChanged(monthlyIncome));
  useOnOpened(() => tracking.trackScreen('income_screen'));

  const isReady = monthlyIncome !== undefined && monthlyIncome > 0;
  // An empty input and an amount that is not positive get different messages: undefined is
  // "required", while 0 asks for an amount.
  const problem = monthlyIncome === undefined ? l10n.requiredField : l10n.enterNumberAmount;
  // The refusal wins over the local complaint. With no refusal and isPassed true, undefined gives
  // requiredField, 0 gives enterNumberAmount and 5000 gives an empty text, which also turns
  // isError off.
  const helpText = refusal ?? (isPassed && !isReady ? problem : '');
  const change = (digits: string) => {
    // Number('') is 0, so without this case an emptied input would count as a zero amount and not
    // as a missing one.
    const income = digits === '' ? undefined : Number(digits);
    dispatch(FormElementEvent.changeValue(changeOf(element, 'monthlyIncome', income)));
    // The refusal was about the former amount, so the first change after it clears it.
    if (refusal) validationErrors.removeErrorsFromStream(element.id);
  };
  const goOn = () => {
    tracking.track('loanOriginationIncomeScreenConfirmClick');
    leaveStep(props);
  };
  // Runs when the button is pressed while goOn is withheld: it lets the complaint appear and calls
  // the input back into view.
  const leadBack = () => {
    setPassed(true);
    wanted.next();
  };
  return (
    <SarvoScaffold
      testID="__incomeDetailsPage__"
      appBar={<SarvoAppBar title={l10n.incomeInformation} />}
      body={
        <StickyFooterShadow
          content={
            <View>
              <MainHeading title={l10n.provideYourIncomeInformation} />
              <SectionHeading title={l10n.yourMonthlyIncome} subtitle={l10n.incomeDescription} />
              <InputTextCurrency
                testID="__monthlyIncomeInput__"
                currency={CurrencyFormatter.baseCurrency.code}
                label={l10n.monthlyNetIncome}
                initValue={monthlyIncome?.toString()}
                helpText={helpText}
                isError={helpText !== ''}
                shouldScrollStream={wanted}
                onFocusChanged={({ hasFocus }) => setPassed((before) => before || !hasFocus)}
                onChanged={change}
              />
            </View>
          }
          footer={
            <GuidingButton
              testID="__continueButton__"
              text={l10n.confirm}
              onPressed={isReady ? goOn : undefined}
              onHeldBack={leadBack}
            />
          }
        />
      }
    />
  );
}
