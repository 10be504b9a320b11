/*
 * Lets the customer pick a fixed amount or type one, and passes the result to the payment method
 * chosen earlier. The current contract yields the rules, the rules yield the selectable options,
 * and the shown amount is derived from both on each render. Choosing an option that can't be paid
 * ends in a notice, and continuing with less than is due ends in a question, before useHandOver
 * takes over.
 */
import type { Decimal } from 'decimal.js';
import { useState } from 'react';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { showNotice, useFocusNode } from 'sarvo_ui';
import { ProgressContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import {
  amountOf,
  amountRulesOf,
  canBeChosen,
  paidBy,
  type RepaymentAmountOptionType,
} from '../../../domain/amounts/amountRules.ts';
import type { RepaymentSelectAmountRouteArgs } from '../../../domain/screens.ts';
import { repaymentEvents } from '../../../infrastructure/repaymentEvents.ts';
import { L10nTiroRepayment } from '../../../l10n/L10nTiroRepayment.ts';
import { useCurrentContract } from '../../debt/useCurrentContract.ts';
import { lessThanDueText, tooSmallText } from '../../widgets/amountTexts.ts';
import { SelectAmountView } from './SelectAmountView.tsx';
import { showLessThanDue } from './showLessThanDue.ts';
import { useHandOver } from './useHandOver.ts';

/** The customer says how much. */
export function RepaymentSelectAmountScreen(opened: RepaymentSelectAmountRouteArgs) {
  // The contract may change while the screen is open, so everything below uses this one and not
  // opened.contract.
  const contract = useCurrentContract(opened.contract);
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroRepayment);
  const { track } = useTracking(repaymentEvents);
  // Part of event names and popup test keys; a wrong value would report a loan's events as an
  // account's.
  const kind = contract.contractType === 'cel' ? 'Cel' : 'Rel';
  const keys = kind === 'Cel' ? '__selectAmount' : '__selectAmountRel';
  const rules = amountRulesOf(contract);
  // Holds the last choice, which may no longer be allowed; use option below instead.
  const [lastOption, setOption] = useState(rules.preselected);
  // Less may be due by now than can be paid.
  const option = canBeChosen(rules, lastOption) ? lastOption : rules.preselected;
  // Kept apart from the option, so switching to a fixed amount and back doesn't lose what was
  // typed.
  const [typed, setTyped] = useState<Decimal>();
  const focusNode = useFocusNode();
  const { isLoading, handOver } = useHandOver({ ...opened, contract });
  // Undefined until something is typed. A typed amount goes through paidBy with the present rules,
  // so it can differ from the input.
  const amount = option === 'customAmount' ? typed && paidBy(rules, typed) : amountOf(rules, option);

  const onSelect = async (chosen: RepaymentAmountOptionType) => {
    if (chosen === option) return;
    if (chosen === 'customAmount') track(`repaymentOwn${kind}AmountEnterCustomAmount`);
    else if (chosen === 'relMinimumDueAmount') track('repaymentOwnRelAmountClickMinimumAmount');
    else track(`repaymentOwn${kind}AmountClickFullDueAmount`);
    if (canBeChosen(rules, chosen)) {
      setOption(chosen);
      return;
    }
    // The tapped option can't be paid, so it is never stored.
    track(`repaymentOwn${kind}AmountViewWarningPopup`);
    const prefix = `__selectAmount${kind}PopupLessThanMinThresholdAmount`;
    const isRead = await showNotice(navigator, {
      text: tooSmallText(l10n, rules),
      button: l10n.onepayGotItContinue,
      dismissible: false,
      testID: `${prefix}__`,
      buttonTestID: `${prefix}ContinueButton__`,
    });
    if (isRead) track(`repaymentOwn${kind}AmountClickWarningPopupContinue`);
    // Falls back to the preselected option, even if the notice closed without an answer.
    if (option !== rules.preselected) setOption(rules.preselected);
    // Where that option is typing, the field gets the focus at once, but only after the notice was
    // read.
    if (isRead && rules.preselected === 'customAmount') focusNode.requestFocus();
  };
  const onContinue = async (chosen: Decimal) => {
    track(`repaymentOwn${kind}AmountClickContinue`);
    focusNode.unfocus();
    // Equal to the due amount needs no warning, nor does a contract without one: 60,000 of 900,000
    // due warns, 900,000 doesn't.
    if (rules.due?.gt(chosen)) {
      track(`repaymentOwn${kind}AmountViewWarningPopup`);
      const isSure = await showLessThanDue(navigator, lessThanDueText(l10n, contract));
      // No answer is neither consent nor a wish to edit, so nothing is tracked or paid.
      if (isSure === undefined) return;
      if (!isSure) {
        track(`repaymentOwn${kind}AmountClickWarningPopupEditAmount`);
        focusNode.requestFocus();
        return;
      }
      track(`repaymentOwn${kind}AmountClickWarningPopupContinue`);
    }
    void handOver(chosen);
  };
  return (
    <SarvoScaffold
      testID={`${keys}Screen__`}
      appBar={<SarvoAppBar title={l10n.repaymentLoanRepayment} testID={`${keys}AppBar__`} />}
      body={
        <ProgressContainer isLoading={isLoading} keepContentVisible>
          <SelectAmountView
            keyPrefix={keys}
            rules={rules}
            option={option}
            amount={amount}
            focusNode={focusNode}
            onSelect={(chosen) => void onSelect(chosen)}
            onTyped={setTyped}
            onContinue={(chosen) => void onContinue(chosen)}
          />
        </ProgressContainer>
      }
    />
  );
}
