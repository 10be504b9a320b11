import { children, element, optional, settable, text } from 'dynamic_forms';
import { CodeListItem, CompletedElement, rulesOf } from 'tiro_loan_shared/forms';
import { type Contact, hasSameParentOrSpouse, hasSamePhone, isContactReady } from './contacts.ts';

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

/** The properties of each contact. */
export const contactFields = [
  { name: 'primaryName', phone: 'primaryContact', relationship: 'primaryTypeSelected' },
  { name: 'secondaryName', phone: 'secondaryContact', relationship: 'secondaryTypeSelected' },
] as const;

type Fields = (typeof contactFields)[number];
export type ContactEntries = Pick<ContactReference, Fields[keyof Fields]>;

export const contactsOf = (entries: ContactEntries): readonly [Contact, Contact] => {
  const [primary, secondary] = contactFields.map(({ name, phone, relationship }) => ({
    name: entries[name],
    phone: entries[phone],
    relationship: entries[relationship],
  })) as [Contact, Contact];
  return [primary, secondary];
};

export const contactReferenceRules = rulesOf(
  ContactReference,
  contactFields.flatMap((fields) => Object.values(fields)),
  (entries) => {
    const contacts = contactsOf(entries);
    return (
      contacts.every(isContactReady) && !hasSamePhone(...contacts) && !hasSameParentOrSpouse(...contacts)
    );
  },
);
