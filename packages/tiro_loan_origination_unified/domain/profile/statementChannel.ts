import { boolean, changeOf, element, optional, settable, text } from 'dynamic_forms';
import { validateEmailAddress } from 'sarvo_shared_core';
import { CompletedElement, rulesOf, type StepRules } from 'tiro_loan_shared/forms';

export class StatementChannel extends element(
  'statementChannel',
  { email: settable(optional(text)), isAgree: settable(optional(boolean)) },
  CompletedElement,
) {}

type Entries = Pick<StatementChannel, 'isAgree' | 'email'>;

const rules = rulesOf(
  StatementChannel,
  ['isAgree', 'email'],
  ({ isAgree, email = '' }) => isAgree === false || (isAgree === true && validateEmailAddress(email).isOk()),
  'repeatable',
);

/** Who wants no statements leaves no address. On the screen it stays, for the case of a change of mind. */
export const statementChannelRules: StepRules<StatementChannel, Entries> = {
  ...rules,
  write: (channel, { isAgree, email }) => [
    changeOf(channel, 'isAgree', isAgree),
    changeOf(channel, 'email', isAgree ? email : undefined),
  ],
};
