/** Somebody whom the lender can ask when the customer can't be reached. */
export interface Contact {
  readonly relationship: string | undefined;
  readonly name: string | undefined;
  readonly phone: string | undefined;
}

/** Two words or more. */
export const contactName = /^[\p{L}\p{M}'.-]+( [\p{L}\p{M}'.-]+)+$/u;
export const contactPhone = /^0[1-9]\d{8}$/;

export const isContactReady = ({ relationship, name = '', phone = '' }: Contact): boolean =>
  Boolean(relationship) && contactName.test(name) && contactPhone.test(phone);

const relationshipsOfOne = ['FATHER', 'MOTHER', 'HUSBAND', 'WIFE'];
const code = ({ relationship = '' }: Contact) => relationship.trim().toUpperCase();

/** Nobody has two fathers. */
export const hasSameParentOrSpouse = (one: Contact, other: Contact): boolean =>
  code(one) === code(other) && relationshipsOfOne.includes(code(one));

const digits = ({ phone = '' }: Contact) => phone.trim();

export const hasSamePhone = (one: Contact, other: Contact): boolean =>
  digits(one) !== '' && digits(one) === digits(other);
