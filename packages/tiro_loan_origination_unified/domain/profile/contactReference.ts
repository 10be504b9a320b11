/*
 * Declares the step that asks for two contacts, and the rules that check each one alone and both
 * against each other. The table contactFields links the flat properties of the element to the
 * contact they belong to; the types, the list of properties and the problems are all derived from
 * it. contactsOf turns the entries into two contacts for the shared checks, and problemsOf maps
 * the results back to property names.
 */
import { children, element, optional, settable, text } from 'dynamic_forms';
import { CodeListItem, CompletedElement } from 'tiro_loan_shared/forms';
import { type FieldRules, type Problems, rulesOf } from '../steps/fieldRules.ts';
import { type Contact, hasSameParentOrSpouse, hasSamePhone, problemsOfContact } from './contacts.ts';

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
type Entries = Pick<ContactReference, Fields[keyof Fields]>;

export interface ContactEntries extends Entries {
  /** Of two that contradict each other, the one entered last is wrong; the second one if none was entered here. */
  readonly lastPhone?: Fields['phone'];
  readonly lastRelationship?: Fields['relationship'];
}

/**
 * The order is that of contactFields, which problemsOf relies on when it looks up a contact by
 * index. The cast is needed because map loses the fixed length of two.
 */
export const contactsOf = (entries: Entries): readonly [Contact, Contact] => {
  const [primary, secondary] = contactFields.map(({ name, phone, relationship }) => ({
    name: entries[name],
    phone: entries[phone],
    relationship: entries[relationship],
  })) as [Contact, Contact];
  return [primary, secondary];
};

/**
 * The list comes to six properties. lastPhone and lastRelationship are not among them, as the
 * element has no such properties.
 */
export const contactReferenceRules: FieldRules<ContactReference, ContactEntries> = rulesOf(
  ContactReference,
  contactFields.flatMap((fields) => Object.values(fields)),
  problemsOf,
);

function problemsOf(entries: ContactEntries): Problems {
  const { lastPhone = 'secondaryContact', lastRelationship = 'secondaryTypeSelected' } = entries;
  const contacts = contactsOf(entries);
  // This is either false or the name of the one field to blame, so the comparison below matches
  // one phone at most. If both numbers are equal and primaryContact was entered last, only
  // primaryContact gets phoneNumberError.
  const wrongPhone = hasSamePhone(...contacts) && lastPhone;
  const wrongRelationship = hasSameParentOrSpouse(...contacts) && lastRelationship;
  return Object.fromEntries(
    contactFields.flatMap(({ relationship, name, phone }, index) => {
      // A contradiction between the contacts takes the place of the field's own problem; the other
      // contact's field still shows its own.
      const problems = problemsOfContact(contacts[index] as Contact);
      return [
        [relationship, wrongRelationship === relationship ? 'inputIsInvalid' : problems.relationship],
        [name, problems.name],
        [phone, wrongPhone === phone ? 'phoneNumberError' : problems.phone],
      ];
    }),
  );
}
