import { boolean, changeOf, element, optional, settable, text } from 'dynamic_forms';
import { validateEmailAddress } from 'sarvo_shared_core';
import { CompletedElement } from 'tiro_loan_shared/forms';
import { missing, problemOfText, rulesOf } from '../steps/fieldRules.ts';

export class StatementChannel extends element(
  'statementChannel',
  { email: settable(optional(text)), isAgree: settable(optional(boolean)) },
  CompletedElement,
) {}

const rules = rulesOf(
  StatementChannel,
  ['isAgree', 'email'],
  ({ isAgree, email }) => ({
    isAgree: missing(isAgree),
    ...(isAgree && { email: problemOfText(email, (text) => validateEmailAddress(text).isOk()) }),
  }),
  { refusal: 'repeatable' },
);

/** Who wants no statements leaves no address. On the screen it stays, for the case of a change of mind. */
export const statementChannelRules: typeof rules = {
  ...rules,
  write: (channel, { isAgree, email }) => [
    changeOf(channel, 'isAgree', isAgree),
    changeOf(channel, 'email', isAgree ? email : undefined),
  ],
};
