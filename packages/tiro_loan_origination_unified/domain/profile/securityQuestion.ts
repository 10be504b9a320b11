/*
 * Lets the customer pick a question and answer it. The answer becomes a field once a question is
 * selected; until then its key is absent from the problems, and fields are recognised by their
 * keys.
 */
import { children, element, optional, settable, text } from 'dynamic_forms';
import { tidy } from 'sarvo_shared_core';
import { CodeListItem, CompletedElement } from 'tiro_loan_shared/forms';
import { missing, type Problem, rulesOf } from '../steps/fieldRules.ts';

class SecurityQuestion extends element(
  'securityQuestion',
  {
    answer: settable(optional(text)),
    questionSelected: settable(optional(text)),
    questions: children(CodeListItem),
  },
  CompletedElement,
) {}

/**
 * Measured after tidying, so blanks around a short answer don't help it reach four characters.
 */
const answerPattern = /^.{4,250}$/;

const rules = rulesOf(SecurityQuestion, ['questionSelected', 'answer'], ({ questionSelected, answer }) => ({
  questionSelected: missing(questionSelected),
  ...(questionSelected !== undefined && { answer: problemOfAnswer(answer) }),
}));

/** Without an answer there is none yet; an empty one was typed and deleted again. */
export const securityQuestionRules: typeof rules = {
  ...rules,
  read: (element) => ({ ...rules.read(element), answer: element.answer || undefined }),
};

function problemOfAnswer(answer: string | undefined): Problem | undefined {
  // Undefined means nothing was entered yet; an emptied answer goes on to the length check and
  // fails there.
  if (answer === undefined) return 'requiredField';
  return answerPattern.test(tidy(answer)) ? undefined : 'lengthValidateError';
}
