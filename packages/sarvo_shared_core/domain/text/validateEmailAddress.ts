/*
 * Checks an address with one anchored pattern built from string pieces, and returns the input
 * unchanged or wrapped in a failure.
 */
import { err, ok, type Result } from 'neverthrow';
import { type CaseOf, union } from 'sarvo_bloc';

const ValueFailure = union('ValueFailure', {
  invalidEmail: (failedValue: string) => ({ failedValue }),
});
type ValueFailure = CaseOf<typeof ValueFailure>;

const letter = "[a-zA-Z0-9!#$%'*+\\-/=?^_`{|}~]";
const letterOrDot = "[a-zA-Z0-9!#$%'*+\\-/=?^_`{|}~.]";
/**
 * Dots may stand neither first nor last, and the lookahead stops at two in a row.
 */
const local = `${letter}(?:(?:(?!\\.\\.)${letterOrDot})*${letter})?`;

const inner = `(?!\\.\\.|--)${letterOrDot}`;
const edge = `(?!-)${letter}`;
const name = `(?:${edge}(?:${inner})*(?:${edge})+|${edge}-?)`;
/**
 * Two letters, or 3 to 10 characters that end in two letters.
 */
const topLevel = `(?:[a-zA-Z]{2}|${letter}(?:${inner}){0,7}[a-zA-Z]{2})`;

const octet = '(?:25[0-5]|2[0-4]\\d|1\\d{2}|[1-9]?\\d)';
const ipAddress = `\\[${octet}(?:\\.${octet}){3}\\]`;

/**
 * The lookahead limits the whole address, "@" included, to 5 to 50 characters.
 */
export const emailAddressPattern = `^(?=.{5,50}$)${local}@(?:${ipAddress}|${name}\\.${topLevel})$`;
const emailAddress = new RegExp(emailAddressPattern);

export function validateEmailAddress(input: string): Result<string, ValueFailure> {
  return emailAddress.test(input) ? ok(input) : err(ValueFailure.invalidEmail(input));
}
