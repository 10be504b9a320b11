import { children, element, optional, settable, text } from 'dynamic_forms';
import { CodeListItem, CompletedElement, rulesOf } from 'tiro_loan_shared/forms';

class SecurityQuestion extends element(
  'securityQuestion',
  {
    answer: settable(optional(text)),
    questionSelected: settable(optional(text)),
    questions: children(CodeListItem),
  },
  CompletedElement,
) {}

export const answerPattern = /^.{4,250}$/;

export const securityQuestionRules = rulesOf(
  SecurityQuestion,
  ['questionSelected', 'answer'],
  ({ questionSelected = '', answer = '' }) => questionSelected !== '' && answerPattern.test(answer),
);
