import { useRef } from 'react';
import { useDependency, useSarvoCore } from 'sarvo_core';
import { PhoneNumberConfig } from 'sarvo_shared_core';
import { InputText, SectionDivider, straightApostrophes } from 'sarvo_ui';
import { PhoneTextInputFormatter } from 'sarvo_ui_components';
import { maritalStatusTexts } from '../../domain/profile/maritalStatus.ts';
import {
  mothersNamePattern,
  personalInformationRules,
  secondaryPhonePattern,
} from '../../domain/profile/personalInformation.ts';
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
  Fields({ element: { maritalStates }, values, errors, ownPhone, onChange }) {
    const { selectedMaritalStatus, secondaryPhone, mothersFullName } = values;
    const tracking = loanTracking(useSarvoCore().di);
    const phoneNumbers = useDependency(PhoneNumberConfig);
    const { phoneNumberPrefix } = phoneNumbers;
    const entered = useRef(new Set<LoanTrackingEvent>());
    const trackOnce = (event: LoanTrackingEvent) => {
      if (!entered.current.has(event)) tracking.track(event);
      entered.current.add(event);
    };
    const phoneLabel = l10n.secondaryPhoneNumberOptional;
    const isOwnPhone = Boolean(secondaryPhone) && secondaryPhone === ownPhone;
    const phoneHelp = isOwnPhone
      ? l10n.numberMustBeDiffenrThenPrimary(phoneLabel)
      : l10n.secondaryNumberTooltip;
    return (
      <>
        <Choices
          prompt={l10n.selectMaritalStatus}
          choices={maritalStates}
          texts={maritalStatusTexts}
          selected={selectedMaritalStatus}
          error={errors.selectedMaritalStatus}
          onSelected={(type) => {
            tracking.track('loanOriginationPersonalInformationMaritalClick');
            onChange({ selectedMaritalStatus: type });
          }}
        />
        <SectionDivider />
        <Prompt>{l10n.pleaseProvideAdditionalDetails}</Prompt>
        <InputText
          testID="__secondaryPhone__"
          label={phoneLabel}
          initValue={secondaryPhone}
          inputFormatters={[new PhoneTextInputFormatter(phoneNumbers)]}
          prefixText={phoneNumberPrefix && `${phoneNumberPrefix} `}
          keyboardType="number-pad"
          maxLength={10}
          validationRegExp={secondaryPhonePattern}
          validateOnBegin={Boolean(secondaryPhone)}
          isError={isOwnPhone || errors.secondaryPhone !== undefined}
          helpText={errors.secondaryPhone ?? phoneHelp}
          onChanged={(text) => {
            trackOnce('loanOriginationPersonalInformationEnterPhone');
            onChange({ secondaryPhone: text });
          }}
        />
        <InputText
          testID="__mothersFullName__"
          label={l10n.mothersFullName}
          initValue={mothersFullName}
          inputFormatters={[straightApostrophes]}
          maxLength={30}
          validationRegExp={mothersNamePattern}
          validateOnBegin={Boolean(mothersFullName)}
          isError={errors.mothersFullName !== undefined}
          helpText={errors.mothersFullName ?? ''}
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
