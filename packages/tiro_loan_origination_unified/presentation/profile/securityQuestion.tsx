import { InputDropdown, InputText } from 'sarvo_ui';
import { answerPattern, securityQuestionRules } from '../../domain/profile/securityQuestion.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { loanStep } from '../steps/loanStep.tsx';
import { Prompt } from '../steps/Prompt.tsx';

export const securityQuestion = loanStep({
  rules: securityQuestionRules,
  screen: 'SecurityQuestionScreen',
  title: 'securityQuestion',
  Fields({ element: { questions }, values, errors, onChange }) {
    const { questionSelected, answer = '' } = values;
    const isAnswerWrong = answer !== '' && !answerPattern.test(answer);
    return (
      <>
        <Prompt>{l10n.selectSecurityAnswer}</Prompt>
        <InputDropdown
          testID="__securityQuestion__"
          label={l10n.securityQuestion}
          items={questions.map(({ code, text }) => ({ value: code, child: text.asLocalizedString() }))}
          value={questionSelected}
          onChanged={(code) => onChange({ questionSelected: code })}
          isError={errors.questionSelected !== undefined}
          helpText={errors.questionSelected ?? ''}
        />
        {questionSelected !== undefined && (
          <InputText
            testID="__securityAnswer__"
            label={l10n.answer}
            initValue={answer}
            isError={isAnswerWrong || errors.answer !== undefined}
            helpText={errors.answer ?? (isAnswerWrong ? l10n.lengthValidateError : '')}
            onChanged={(text) => onChange({ answer: text })}
          />
        )}
      </>
    );
  },
  summary: ({ questions, questionSelected }) => [
    [
      l10n.securityQuestion,
      questions.find(({ code }) => code === questionSelected)?.text.asLocalizedString(),
    ],
  ],
  events: { view: 'security_questions', confirm: 'loanOriginationSecurityQuestionsClick' },
});
