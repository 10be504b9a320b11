import { boolean, changeOf, children, element, optional, settable, text } from 'dynamic_forms';
import { tidy } from 'sarvo_shared_core';
import { CodeListItem, CompletedElement, type StepRules } from 'tiro_loan_shared/forms';
import { type Contact, hasSameParentOrSpouse, hasSamePhone, isContactReady } from './contacts.ts';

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

const fullName = ({ firstName, middleName, lastName }: ContactData) =>
  [firstName, middleName, lastName].filter(Boolean).join(' ');

/** First, middle and last name. */
export function toNames(name: string): readonly [string, string, string] {
  const [first = '', ...others] = tidy(name).split(' ');
  const last = others.pop() ?? '';
  return [first, others.join(' '), last];
}

const others = (contact: Contact, contacts: readonly Contact[]) => contacts.filter((it) => it !== contact);

export const isPhoneTaken = (contact: Contact, contacts: readonly Contact[], ownPhone?: string): boolean =>
  (ownPhone !== undefined && contact.phone === ownPhone) ||
  others(contact, contacts).some((other) => hasSamePhone(contact, other));

export const isRelationshipTaken = (contact: Contact, contacts: readonly Contact[]): boolean =>
  others(contact, contacts).some((other) => hasSameParentOrSpouse(contact, other));

/** The lender wants only so many friends. */
export function isRelationshipTooFrequent(
  { relationship }: Contact,
  contacts: readonly Contact[],
  relationships: Relationships,
): boolean {
  const { maxCount = contacts.length } = relationships.find(({ code }) => code === relationship) ?? {};
  return contacts.filter((it) => it.relationship === relationship).length > maxCount;
}

export const contactListRules: StepRules<ContactReferenceV2, ContactList> = {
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
  isReady: ({ contacts }, { relationships }, ownPhone) =>
    contacts.every(
      (it) =>
        isContactReady({ ...it, name: tidy(it.name ?? ''), phone: tidy(it.phone ?? '') }) &&
        !isPhoneTaken(it, contacts, ownPhone) &&
        !isRelationshipTaken(it, contacts) &&
        !isRelationshipTooFrequent(it, contacts, relationships),
    ),
};
