import { children, element, optional, settable, text } from 'dynamic_forms';
import { CodeListItem, CompletedElement } from 'tiro_loan_shared/forms';

const entry = settable(optional(text));

/** Two people whom the lender can ask when the customer can't be reached. */
export class ContactReference extends element(
  'contactReference',
  {
    primaryContact: entry,
    primaryName: entry,
    primaryTypeSelected: entry,
    relationships: children(CodeListItem),
    secondaryContact: entry,
    secondaryName: entry,
    secondaryTypeSelected: entry,
  },
  CompletedElement,
) {}
