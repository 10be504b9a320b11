import './pictures.ts';
import { toSnakeCase, useSarvoCore } from 'sarvo_core';
import { housingRules, housingTexts } from '../../domain/profile/housing.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { Choices, selectedText } from '../steps/Choices.tsx';
import { loanStep } from '../steps/loanStep.tsx';

export const housing = loanStep({
  rules: housingRules,
  screen: 'HousingTypeDetailScreen',
  title: 'housingType',
  Fields({ element: { housingTypes }, values, fieldOf, onChange }) {
    const tracking = loanTracking(useSarvoCore().di);
    return (
      <Choices
        prompt={l10n.selectHousingType}
        choices={housingTypes}
        texts={housingTexts}
        selected={values.selectedHousingType}
        error={fieldOf(l10n.housingType, 'selectedHousingType').helpText}
        onSelected={(selectedHousingType) => {
          tracking.track('loanOriginationHousingSelect', toSnakeCase(selectedHousingType));
          onChange({ selectedHousingType });
        }}
      />
    );
  },
  summary: ({ housingTypes, selectedHousingType }) => [
    [l10n.housingType, selectedText(housingTypes, selectedHousingType, housingTexts)],
  ],
  events: {
    confirm: 'loanOriginationHousingClick',
    back: 'loanOriginationHousingBackClicked',
    edit: 'housing',
  },
  card: {
    image: 'assets/svg/housing_type.svg',
    prompt: 'tellUsCurrentLiving',
    event: 'loanOriginationAccountVerificationHousingType',
  },
});
