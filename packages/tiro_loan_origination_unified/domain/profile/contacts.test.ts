/*
 * Checks the rules for two contacts by laying small changes over a pair that is right and asking
 * whether the step could be saved. A row thus shows the effect of its own change, as long as the
 * pair at the top stays valid.
 */
import { expect, test } from 'vitest';
import { isReady } from '../steps/fieldRules.ts';
import { type ContactEntries, ContactReference, contactReferenceRules } from './contactReference.ts';

const contacts: ContactEntries = {
  primaryName: 'Trần Thị Mỹ',
  primaryContact: '0912345678',
  primaryTypeSelected: 'MOTHER',
  secondaryName: "O'Neil Nguyễn",
  secondaryContact: '0987654321',
  secondaryTypeSelected: 'FRIEND',
};

// NFD splits an accented letter into a base letter and its marks, so that row looks the same on
// the screen but has other code points.
test.each<[string, Partial<ContactEntries>, boolean]>([
  ['two people', {}, true],
  ['a name typed letter by letter', { primaryName: 'Trần Thị Mỹ'.normalize('NFD') }, true],
  ['a name after which the keyboard put a blank', { primaryName: 'Trần Thị Mỹ ' }, true],
  ['two friends', { primaryTypeSelected: 'FRIEND' }, true],
  ['two mothers', { secondaryTypeSelected: ' mother' }, false],
  ['one phone for both', { secondaryContact: '0912345678' }, false],
  ['a name of one word', { primaryName: 'Mỹ' }, false],
  ['a name with a digit', { secondaryName: 'Mỹ 2' }, false],
  ['a phone with the country', { primaryContact: '+84912345' }, false],
  ['a landline without its last digit', { primaryContact: '0283822123' }, false],
  ['a landline as it was before 2017', { primaryContact: '0438221234' }, false],
  ['no relationship', { primaryTypeSelected: undefined }, false],
])('%s', (_, changes, isRight) => {
  // The changes are spread last, so an explicit undefined also replaces the value from the pair.
  const problems = contactReferenceRules.problemsOf({ ...contacts, ...changes }, new ContactReference());
  expect(isReady(problems)).toBe(isRight);
});
