/*
 * Collects an occupation, a monthly income and, behind a feature flag, an agent code before the
 * loan wizard opens. All three live in local state, as there is no form element yet. The main
 * button needs an occupation and an income above zero; the offer's minimum is checked only after
 * the press. An income below it leads to tellLowIncome, and any other replaces this screen with
 * the wizard, which gets the answers as parameters.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, useFeatureFlag } from 'sarvo_shared_core';
import {
  InputTextCurrency,
  MainHeading,
  PrimaryButton,
  SectionDivider,
  SectionHeading,
  TertiaryButton,
  useUnsaved,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { Screens } from 'tiro_domain';
import { DisclaimerWidget } from 'tiro_loan_shared/forms';
import type { OfferArguments } from '../../domain/LoanScreens.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { askAgentCode } from '../codes/askAgentCode.tsx';
import { PictureChoices } from '../steps/PictureChoices.tsx';
import { tellLowIncome } from './tellLowIncome.tsx';

/**
 * Product types whose button has the card label; all others get the loan label.
 */
const cards = ['VCC', 'CCX'];

/** The customer tells what an offer depends on, before its application starts. */
export function IncomeOccupationRtdmScreen({ offer }: OfferArguments) {
  const { minimumIncomeAmount, occupationItems, productType } = offer;
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { di, navigator } = useSarvoCore();
  const { entry, close } = useEntry();
  const tracking = loanTracking(di);
  const hasAgents = useFeatureFlag('us_78751_enable_sa_code');
  // Zero stands for "nothing entered yet", just as the empty string does for the two codes below.
  // The button and the unsaved check rely on that.
  const [income, setIncome] = useState(0);
  const [occupationCode, setOccupationCode] = useState('');
  const [agentCode, setAgentCode] = useState('');
  // A ref, because remembering that the event was sent needs no new render.
  const isIncomeTracked = useRef(false);
  // An agent code alone does not count as unsaved work.
  useUnsaved(income > 0 || occupationCode !== '');

  const enterIncome = (digits: string) => {
    // Only the first change of the income is tracked, not each digit.
    if (!isIncomeTracked.current) tracking.track('loanOriginationIncomeInformationIncomeSet');
    isIncomeTracked.current = true;
    // An emptied input gives Number('') = 0, which turns the button off again.
    setIncome(Number(digits));
  };
  const goOn = () => {
    tracking.track('loanOriginationIncomeInformationConfirmClick');
    tracking.trackScreen('data_processing_income');
    // The minimum itself is enough. With a minimum of 3000, an income of 2999 stops here and the
    // customer keeps what was entered, while 3000 goes on.
    if (income < minimumIncomeAmount) {
      void tellLowIncome({ di, navigator }, minimumIncomeAmount);
      return;
    }
    const { journeyStartPoint, offerId, id, workflowPath } = offer;
    // These are the wizard's starting parameters: the income travels as text and the offer's id as
    // templateId. The agent code is left out when empty, because spreading an empty string adds no
    // keys.
    const parameters = {
      income: String(income),
      occupationCode,
      journeyStartPoint,
      offerId,
      otpSmsToken: '',
      templateId: id,
      ...(agentCode && { agentCode }),
    };
    // The wizard replaces this screen, so going back from it does not return here. An empty
    // workflowPath is passed as undefined.
    void navigator.pushReplacementTyped(Screens.GetLoanWizard, {
      arguments: { parameters, workflowPath: workflowPath || undefined, fromPendingAction: false },
      entry,
    });
  };
  // When the dialog gives null or undefined, the former code stays. An empty string is not caught
  // by "??", so it would clear the code.
  const enterAgentCode = async () => setAgentCode((await askAgentCode(navigator, agentCode)) ?? agentCode);
  const goBack = () => {
    tracking.track('loanOriginationIncomeInformationClickBack');
    // The click is tracked even if the customer then decides to stay; the screen closes only when
    // mayLeave allows it.
    if (entry.mayLeave()) close();
  };
  return (
    <SarvoScaffold
      testID="__incomeOccupationRtdmScreen__"
      appBar={<SarvoAppBar title={l10n.incomeInformationRtdm} onGoBack={goBack} />}
      body={
        <StickyFooterShadow
          content={
            <View>
              <MainHeading title={l10n.needYourIncomeOccupationRtdm} centerAlign />
              <PictureChoices
                prompt={l10n.selectOccupation}
                choices={occupationItems.map(({ name, code, imageUrl }) => ({
                  name,
                  label: name,
                  imageUrl,
                  isSelected: code === occupationCode,
                  // The code is what is stored and sent, while the name is only shown.
                  onTap: () => setOccupationCode(code),
                }))}
              />
              <SectionDivider />
              <SectionHeading
                title={l10n.yourMonthlyHouseholdIncome}
                subtitle={l10n.minimumIncomeAlertRtdm(
                  '',
                  CurrencyFormatter.formatCurrency(minimumIncomeAmount),
                )}
              />
              <InputTextCurrency
                testID="__monthlyIncomeInputRtdm__"
                currency={CurrencyFormatter.baseCurrency.code}
                label={l10n.monthlyNetIncome}
                onChanged={enterIncome}
              />
            </View>
          }
          footer={
            <VerticalButtonsLayout
              primaryButton={
                <PrimaryButton
                  testID="__continueButtonIncome__"
                  text={
                    cards.includes(productType)
                      ? l10n.productDisplayButtonLabelCard
                      : l10n.productDisplayButtonLabelLoan
                  }
                  onPressed={income > 0 && occupationCode ? goOn : undefined}
                />
              }
              tertiaryButton={
                hasAgents ? (
                  <TertiaryButton text={l10n.iHaveAgentCode} onPressed={() => void enterAgentCode()} />
                ) : undefined
              }
              linkButton={<DisclaimerWidget text={l10n.rbiDisclaimer} />}
            />
          }
        />
      }
    />
  );
}
