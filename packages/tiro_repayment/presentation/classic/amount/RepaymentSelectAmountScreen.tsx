import type { Decimal } from 'decimal.js';
import { useState } from 'react';
import { useDependency, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { showNotice, useFocusNode } from 'sarvo_ui';
import { ProgressContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import {
  amountOf,
  amountRulesOf,
  type RepaymentAmountOptionType,
  withinDebt,
} from '../../../domain/amounts/amountRules.ts';
import type { RepaymentSelectAmountRouteArgs } from '../../../domain/screens.ts';
import { TiroRepaymentTrackingServiceToken } from '../../../infrastructure/tracking/TiroRepaymentTrackingService.ts';
import { L10nTiroRepayment } from '../../../l10n/L10nTiroRepayment.ts';
import { lessThanDueText, tooSmallText } from '../../widgets/amountTexts.ts';
import { SelectAmountView } from './SelectAmountView.tsx';
import { showLessThanDue } from './showLessThanDue.ts';
import { useHandOver } from './useHandOver.ts';

/** The customer says how much. */
export function RepaymentSelectAmountScreen(opened: RepaymentSelectAmountRouteArgs) {
  const { contract } = opened;
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroRepayment);
  const tracking = useDependency(TiroRepaymentTrackingServiceToken);
  const kind = contract.contractType === 'cel' ? 'Cel' : 'Rel';
  const rules = amountRulesOf(contract);
  const [option, setOption] = useState(rules.preselected);
  const [typed, setTyped] = useState<Decimal>();
  const focusNode = useFocusNode();
  const { isLoading, handOver } = useHandOver(opened);
  const amount = option === 'customAmount' ? typed && withinDebt(rules, typed) : amountOf(rules, option);

  const select = (chosen: RepaymentAmountOptionType) => {
    setOption(chosen);
    setTyped(undefined);
  };
  const onSelect = async (chosen: RepaymentAmountOptionType) => {
    if (chosen === option) return;
    if (chosen === 'customAmount') tracking[`trackOwn${kind}AmountEnterCustomAmount`]();
    else if (chosen === 'relMinimumDueAmount') tracking.trackOwnRelAmountClickMinimumAmount();
    else tracking[`trackOwn${kind}AmountClickFullDueAmount`]();
    if (chosen === 'customAmount' || amountOf(rules, chosen)?.gte(rules.minimum)) {
      select(chosen);
      return;
    }
    tracking[`trackOwn${kind}AmountViewWarningPopup`]();
    const prefix = `__selectAmount${kind}PopupLessThanMinThresholdAmount`;
    await showNotice(navigator, {
      text: tooSmallText(l10n, rules),
      button: l10n.onepayGotItContinue,
      dismissible: false,
      testID: `${prefix}__`,
      buttonTestID: `${prefix}ContinueButton__`,
    });
    tracking[`trackOwn${kind}AmountClickWarningPopupContinue`]();
    if (option !== rules.preselected) select(rules.preselected);
  };
  const onContinue = async (chosen: Decimal) => {
    tracking[`trackOwn${kind}AmountClickContinue`]();
    focusNode.unfocus();
    if (rules.due?.gt(chosen)) {
      tracking[`trackOwn${kind}AmountViewWarningPopup`]();
      const isSure = await showLessThanDue(navigator, lessThanDueText(l10n, contract));
      if (!isSure) {
        tracking[`trackOwn${kind}AmountClickWarningPopupEditAmount`]();
        focusNode.requestFocus();
        return;
      }
      tracking[`trackOwn${kind}AmountClickWarningPopupContinue`]();
    }
    void handOver(chosen);
  };
  return (
    <SarvoScaffold
      testID="__selectAmountScreen__"
      appBar={<SarvoAppBar title={l10n.repaymentLoanRepayment} testID="__selectAmountAppBar__" />}
      body={
        <ProgressContainer isLoading={isLoading} keepContentVisible>
          <SelectAmountView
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
