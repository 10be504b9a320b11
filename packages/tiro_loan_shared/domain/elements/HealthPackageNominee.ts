import { children, element, optional, settable, text } from 'dynamic_forms';
import { CodeListItem } from './CodeListItem.ts';
import { CompletedElement } from './CompletedElement.ts';

const entry = settable(optional(text));

/** Who gets what a health package pays. The back-end still sends it, and nobody is asked. */
export class HealthPackageNominee extends element(
  'healthPackageNominee',
  {
    fullName: entry,
    phoneNumber: entry,
    relationshipCodeSelected: entry,
    relationships: children(CodeListItem),
  },
  CompletedElement,
) {}
