import { educationLevelRules, educationTexts } from '../../domain/profile/educationLevel.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { Choices, selectedText } from '../steps/Choices.tsx';
import { loanStep } from '../steps/loanStep.tsx';

export const educationLevel = loanStep({
  rules: educationLevelRules,
  screen: 'EducationLevelScreen',
  title: 'educationLevel',
  Fields: ({ element: { educations }, values, fieldOf, onChange }) => (
    <Choices
      prompt={l10n.selectEducationLevel}
      choices={educations}
      texts={educationTexts}
      selected={values.selectedEducation}
      error={fieldOf(l10n.educationLevel, 'selectedEducation').helpText}
      onSelected={(selectedEducation) => onChange({ selectedEducation })}
    />
  ),
  summary: ({ educations, selectedEducation }) => [
    [l10n.educationLevel, selectedText(educations, selectedEducation, educationTexts)],
  ],
  events: {
    confirm: 'loanOriginationEducationLevelClick',
    back: 'loanOriginationEducationLevelBackClick',
    edit: 'education',
  },
});
