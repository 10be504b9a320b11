import { loanPurposeRules, purposeTexts } from '../../domain/profile/loanPurpose.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { Choices, selectedText } from '../steps/Choices.tsx';
import { loanStep } from '../steps/loanStep.tsx';

export const loanPurpose = loanStep({
  rules: loanPurposeRules,
  screen: 'LoanPurposeDetailScreen',
  title: 'loanPurpose',
  Fields: ({ element: { purposes }, values, fieldOf, onChange }) => (
    <Choices
      prompt={l10n.selectLoanPurpose}
      choices={purposes}
      texts={purposeTexts}
      selected={values.selectedPurpose}
      error={fieldOf(l10n.loanPurpose, 'selectedPurpose').helpText}
      onSelected={(selectedPurpose) => onChange({ selectedPurpose })}
    />
  ),
  summary: ({ purposes, selectedPurpose }) => [
    [l10n.loanPurpose, selectedText(purposes, selectedPurpose, purposeTexts)],
  ],
  events: {
    confirm: 'loanOriginationLoanPurposeClick',
    back: 'loanOriginationLoanPurposeBackClick',
    edit: 'loan_purpose',
  },
});
