/*
 * Holds the field names of two contact references and decides whether what was entered for them is
 * complete and free of clashes. `areContactsReady` brings the checks together.
 */
import type { ContactReference } from './elements/ContactReference.ts';

export const contactFields = {
  primary: { name: 'primaryName', phone: 'primaryContact', relationship: 'primaryTypeSelected' },
  secondary: { name: 'secondaryName', phone: 'secondaryContact', relationship: 'secondaryTypeSelected' },
} as const;

type Fields = (typeof contactFields)[keyof typeof contactFields];
export type ContactField = Fields[keyof Fields];
export type ContactEntries = Pick<ContactReference, ContactField>;

/**
 * Flattens both groups into one list of six field names.
 */
export const contactEntries: readonly ContactField[] = Object.values(contactFields).flatMap((it) =>
  Object.values(it),
);

/** Two words or more. */
export const contactName = /^[\p{L}\p{M}'.-]+( [\p{L}\p{M}'.-]+)+$/u;
/**
 * Ten digits starting with 0, so spaces or a country prefix fail.
 */
export const contactPhone = /^0\d{9}$/;

const relationshipsOfOne = ['FATHER', 'MOTHER', 'HUSBAND', 'WIFE'];
const code = (relationship = '') => relationship.trim().toUpperCase();

/**
 * Two empty numbers do not count as the same.
 */
export const hasSamePhone = ({ primaryContact, secondaryContact }: ContactEntries): boolean =>
  Boolean(primaryContact?.trim()) && primaryContact?.trim() === secondaryContact?.trim();

/** Nobody has two fathers. */
export const hasSameRelationship = ({
  primaryTypeSelected,
  secondaryTypeSelected,
}: ContactEntries): boolean =>
  code(primaryTypeSelected) === code(secondaryTypeSelected) &&
  relationshipsOfOne.includes(code(primaryTypeSelected));

/**
 * Missing text is tested as empty and fails. Two entries of `FATHER` are refused even if one is in
 * lower case, while two of a relationship outside `relationshipsOfOne` pass.
 */
export const areContactsReady = (entries: ContactEntries): boolean =>
  Object.values(contactFields).every(
    ({ name, phone, relationship }) =>
      contactName.test(entries[name] ?? '') &&
      contactPhone.test(entries[phone] ?? '') &&
      entries[relationship],
  ) &&
  !hasSamePhone(entries) &&
  !hasSameRelationship(entries);
