import { missing, problemOfText } from '../steps/fieldRules.ts';

/** Somebody whom the lender can ask when the customer can't be reached. */
export interface Contact {
  readonly relationship: string | undefined;
  readonly name: string | undefined;
  readonly phone: string | undefined;
}

/** Two words or more. */
const namePattern = /^[\p{L}\p{M}'.-]+( [\p{L}\p{M}'.-]+)+$/u;
const phonePattern = /^0[1-9]\d{8}$/;

/** Of each by itself. */
export const problemsOfContact = ({ relationship, name, phone }: Contact) => ({
  relationship: missing(relationship),
  name: problemOfText(name, (text) => namePattern.test(text)),
  phone: problemOfText(phone, (text) => phonePattern.test(text)),
});

const relationshipsOfOne = ['FATHER', 'MOTHER', 'HUSBAND', 'WIFE'];
const code = ({ relationship = '' }: Contact) => relationship.trim().toUpperCase();

/** Nobody has two fathers. */
export const hasSameParentOrSpouse = (one: Contact, other: Contact): boolean =>
  code(one) === code(other) && relationshipsOfOne.includes(code(one));

const digits = ({ phone = '' }: Contact) => phone.trim();

export const hasSamePhone = (one: Contact, other: Contact): boolean =>
  digits(one) !== '' && digits(one) === digits(other);
