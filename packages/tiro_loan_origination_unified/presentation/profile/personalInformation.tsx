import { useRef } from 'react';
import { useDependency, useSarvoCore } from 'sarvo_core';
import { PhoneNumberConfig } from 'sarvo_shared_core';
import { InputText, SectionDivider, straightApostrophes } from 'sarvo_ui';
import { PhoneTextInputFormatter } from 'sarvo_ui_components';
import { maritalStatusTexts } from '../../domain/profile/maritalStatus.ts';
import { personalInformationRules } from '../../domain/profile/personalInformation.ts';
import type { LoanTrackingEvent } from '../../infrastructure/loanEvents.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { Choices, selectedText } from '../steps/Choices.tsx';
import { loanStep } from '../steps/loanStep.tsx';
import { Prompt } from '../steps/Prompt.tsx';

export const personalInformation = loanStep({
  rules: personalInformationRules,
  screen: 'PersonalInformationDetailScreen',
  title: 'personalInformation',
  Fields({ element: { maritalStates }, values, fieldOf, onChange }) {
    const { selectedMaritalStatus, secondaryPhone, mothersFullName } = values;
    const tracking = loanTracking(useSarvoCore().di);
    const phoneNumbers = useDependency(PhoneNumberConfig);
    const { phoneNumberPrefix } = phoneNumbers;
    const entered = useRef(new Set<LoanTrackingEvent>());
    const trackOnce = (event: LoanTrackingEvent) => {
      if (!entered.current.has(event)) tracking.track(event);
      entered.current.add(event);
    };
    const phone = fieldOf(l10n.secondaryPhoneNumberOptional, 'secondaryPhone');
    return (
      <>
        <Choices
          prompt={l10n.selectMaritalStatus}
          choices={maritalStates}
          texts={maritalStatusTexts}
          selected={selectedMaritalStatus}
          error={fieldOf(l10n.maritalStatus, 'selectedMaritalStatus').helpText}
          onSelected={(type) => {
            tracking.track('loanOriginationPersonalInformationMaritalClick');
            onChange({ selectedMaritalStatus: type });
          }}
        />
        <SectionDivider />
        <Prompt>{l10n.pleaseProvideAdditionalDetails}</Prompt>
        <InputText
          {...phone}
          helpText={phone.helpText || l10n.secondaryNumberTooltip}
          testID="__secondaryPhone__"
          initValue={secondaryPhone}
          inputFormatters={[new PhoneTextInputFormatter(phoneNumbers)]}
          prefixText={phoneNumberPrefix && `${phoneNumberPrefix} `}
          keyboardType="number-pad"
          maxLength={10}
          onChanged={(text) => {
            trackOnce('loanOriginationPersonalInformationEnterPhone');
            onChange({ secondaryPhone: text });
          }}
        />
        <InputText
          {...fieldOf(l10n.mothersFullName, 'mothersFullName')}
          testID="__mothersFullName__"
          initValue={mothersFullName}
          inputFormatters={[straightApostrophes]}
          maxLength={30}
          onChanged={(text) => {
            trackOnce('loanOriginationPersonalInformationEnterMotherName');
            onChange({ mothersFullName: text });
          }}
        />
      </>
    );
  },
  summary: ({ maritalStates, selectedMaritalStatus, secondaryPhone, mothersFullName }) => [
    [l10n.maritalStatus, selectedText(maritalStates, selectedMaritalStatus, maritalStatusTexts)],
    [l10n.secondaryPhoneNumber, secondaryPhone],
    [l10n.mothersFullName, mothersFullName],
  ],
  events: {
    confirm: 'loanOriginationPersonalInformationClick',
    back: 'loanOriginationPersonalInformationBackClick',
    edit: 'personal_info',
  },
});
