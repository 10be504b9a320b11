/*
 * Judges a contact in two ways: by itself, field by field, and against another one, by
 * relationship or phone. The comparisons normalise their input first, while the contact keeps what
 * was typed.
 */
import { tidy } from 'sarvo_shared_core';
import { missing, type Problem, problemOfText } from '../steps/fieldRules.ts';

/** Somebody whom the lender can ask when the customer can't be reached. */
export interface Contact {
  readonly relationship: string | undefined;
  readonly name: string | undefined;
  readonly phone: string | undefined;
}

/**
 * Combining marks are allowed beside letters, or a name in decomposed form would be refused.
 */
const namePattern = /^[\p{L}\p{M}'. -]+$/u;
/**
 * Ten digits beginning with 0: "0912345678" passes, "+84912345" doesn't.
 */
const phonePattern = /^0[35789]\d{8}$/;

function problemOfName(name: string | undefined): Problem | undefined {
  const problem = problemOfText(name, (text) => namePattern.test(text));
  // An empty or malformed name has its own problem by now, so what is left is the demand for two
  // words.
  return problem ?? (tidy(name ?? '').includes(' ') ? undefined : 'enterBothNames');
}

/** Of each by itself. */
export const problemsOfContact = ({ relationship, name, phone }: Contact) => ({
  relationship: missing(relationship),
  name: problemOfName(name),
  phone: problemOfText(phone, (text) => phonePattern.test(text)),
});

const relationshipsOfOne = ['FATHER', 'MOTHER', 'HUSBAND', 'WIFE'];
/**
 * Makes " mother" equal to "MOTHER".
 */
const code = ({ relationship = '' }: Contact) => relationship.trim().toUpperCase();

/** Nobody has two fathers. */
export const hasSameParentOrSpouse = (one: Contact, other: Contact): boolean =>
  code(one) === code(other) && relationshipsOfOne.includes(code(one));

const digits = ({ phone = '' }: Contact) => phone.trim();

/**
 * Two phones not yet entered don't count as the same.
 */
export const hasSamePhone = (one: Contact, other: Contact): boolean =>
  digits(one) !== '' && digits(one) === digits(other);
