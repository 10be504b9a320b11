import { InputDropdown, InputText } from 'sarvo_ui';
import { securityQuestionRules } from '../../domain/profile/securityQuestion.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { loanStep } from '../steps/loanStep.tsx';
import { Prompt } from '../steps/Prompt.tsx';

export const securityQuestion = loanStep({
  rules: securityQuestionRules,
  screen: 'SecurityQuestionScreen',
  title: 'securityQuestion',
  Fields: ({ element: { questions }, values: { questionSelected, answer }, fieldOf, onChange }) => (
    <>
      <Prompt>{l10n.selectSecurityAnswer}</Prompt>
      <InputDropdown
        {...fieldOf(l10n.securityQuestion, 'questionSelected')}
        testID="__securityQuestion__"
        items={questions.map(({ code, text }) => ({ value: code, child: text.asLocalizedString() }))}
        value={questionSelected}
        onChanged={(code) => onChange({ questionSelected: code })}
      />
      {questionSelected !== undefined && (
        <InputText
          {...fieldOf(l10n.answer, 'answer')}
          testID="__securityAnswer__"
          initValue={answer}
          onChanged={(text) => onChange({ answer: text })}
        />
      )}
    </>
  ),
  summary: ({ questions, questionSelected }) => [
    [
      l10n.securityQuestion,
      questions.find(({ code }) => code === questionSelected)?.text.asLocalizedString(),
    ],
  ],
  events: { view: 'security_questions', confirm: 'loanOriginationSecurityQuestionsClick' },
});
