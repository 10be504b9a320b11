/*
 * Turns a list of people the lender may ask into editable contacts, judges them and turns the
 * edits back into changes of the form. Reading keeps the required entries and joins the three
 * parts of a name into one text; writing cuts that text up again. In between, problems are looked
 * up per entry under keys built from its id, so the errors land on the right field. A contact is
 * compared with the rest of the list by object identity, so both must come from the same array.
 */
import { boolean, changeOf, children, element, optional, settable, text } from 'dynamic_forms';
import { tidy } from 'sarvo_shared_core';
import { CodeListItem, CompletedElement } from 'tiro_loan_shared/forms';
import { fieldRules, type Problem } from '../steps/fieldRules.ts';
import { type Contact, hasSameParentOrSpouse, hasSamePhone, problemsOfContact } from './contacts.ts';

const entry = settable(optional(text));

export class ContactData extends element(
  'contactData',
  {
    contactType: entry,
    firstName: settable(text),
    isRequired: boolean,
    lastName: settable(text),
    middleName: entry,
    phone: entry,
  },
  CompletedElement,
) {}

/** As many people as the lender wants to be able to ask. */
export class ContactReferenceV2 extends element(
  'contactReferenceV2',
  { contacts: children(ContactData), relationships: children(CodeListItem) },
  CompletedElement,
) {}

/** The name stays as it is typed: cut into its parts, a half-typed one would change in the field. */
interface ListedContact extends Contact {
  readonly data: ContactData;
}

interface ContactList {
  readonly contacts: readonly ListedContact[];
}

type Relationships = ContactReferenceV2['relationships'];

/**
 * Empty or absent parts are dropped before joining, so a contact without a middle name gets one
 * blank between the two others.
 */
const fullName = ({ firstName, middleName, lastName }: ContactData) =>
  [firstName, middleName, lastName].filter(Boolean).join(' ');

/** First, middle and last name. */
export function toNames(name: string): readonly [string, string, string] {
  // A single word counts as the first name and leaves the last name empty. With four words, "Trần
  // Thị Ngọc Mỹ" gives "Trần", "Thị Ngọc" and "Mỹ": whatever stands between the first and the last
  // word becomes the middle name.
  const [first = '', ...others] = tidy(name).split(' ');
  const last = others.pop() ?? '';
  return [first, others.join(' '), last];
}

/**
 * Pass the very object from the list, not a copy: a copy would be compared with its own original
 * and count as a duplicate.
 */
const others = (contact: Contact, contacts: readonly Contact[]) => contacts.filter((it) => it !== contact);

/**
 * Without the check for undefined, a contact with no phone yet would match an own phone that
 * wasn't passed.
 */
const isPhoneTaken = (contact: Contact, contacts: readonly Contact[], ownPhone?: string): boolean =>
  (ownPhone !== undefined && contact.phone === ownPhone) ||
  others(contact, contacts).some((other) => hasSamePhone(contact, other));

const isRelationshipTaken = (contact: Contact, contacts: readonly Contact[]): boolean =>
  others(contact, contacts).some((other) => hasSameParentOrSpouse(contact, other));

/** The lender wants only so many friends. */
function isRelationshipTooFrequent(
  { relationship }: Contact,
  contacts: readonly Contact[],
  relationships: Relationships,
): boolean {
  // A relationship that isn't listed, or has no maxCount, gets the length of the list as its
  // limit, which no count can exceed.
  const { maxCount = contacts.length } = relationships.find(({ code }) => code === relationship) ?? {};
  // The contact itself is counted too, so with a limit of 1 two friends give 2 > 1, and both are
  // marked.
  return contacts.filter((it) => it.relationship === relationship).length > maxCount;
}

export const contactListRules = fieldRules<ContactReferenceV2, ContactList>({
  Type: ContactReferenceV2,
  read: ({ contacts }) => ({
    contacts: contacts
      .filter(({ isRequired }) => isRequired)
      .map((data) => ({
        data,
        relationship: data.contactType,
        name: fullName(data),
        phone: data.phone,
      })),
  }),
  // Entries that reading left out aren't in the list, so they get no changes. A missing name
  // empties the three parts.
  write: (_, { contacts }) =>
    contacts.flatMap(({ data, relationship, name = '', phone }) => {
      const [firstName, middleName, lastName] = toNames(name);
      return [
        changeOf(data, 'firstName', firstName),
        changeOf(data, 'lastName', lastName),
        changeOf(data, 'middleName', middleName),
        changeOf(data, 'phone', phone),
        changeOf(data, 'contactType', relationship),
      ];
    }),
  problemsOf: ({ contacts }, { relationships }, ownPhone) =>
    Object.fromEntries(
      contacts.flatMap((contact) => {
        const problems = problemsOfContact(contact);
        const names = namesInForm(contact);
        // The name is judged as a whole, so its three fields share one problem. A phone in use is
        // reported ahead of a problem with its form.
        return [
          [names.relationship[0], problemOfRelationship(contact, contacts, relationships)],
          ...names.name.map((name) => [name, problems.name]),
          [names.phone[0], isPhoneTaken(contact, contacts, ownPhone) ? 'phoneNumberError' : problems.phone],
        ];
      }),
    ),
});

/** By which the form knows each entry. */
export const namesInForm = ({ data: { id } }: ListedContact) => ({
  relationship: [`${id}.contactType`] as const,
  name: [`${id}.firstName`, `${id}.middleName`, `${id}.lastName`] as const,
  phone: [`${id}.phone`] as const,
});

function problemOfRelationship(
  contact: Contact,
  contacts: readonly Contact[],
  relationships: Relationships,
): Problem | undefined {
  // The order decides which text is shown: a clash with another contact comes before the limit,
  // and a missing choice comes last.
  if (isRelationshipTaken(contact, contacts)) return 'duplicatedRelations';
  if (isRelationshipTooFrequent(contact, contacts, relationships)) return 'inputIsInvalid';
  return problemsOfContact(contact).relationship;
}
