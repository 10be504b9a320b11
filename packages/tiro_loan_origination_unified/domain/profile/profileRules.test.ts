/*
 * Runs the profile rules on plain values and on elements parsed from JSON, the latter where
 * reading itself matters: unknown answers, entries that aren't required, absent addresses. Tables
 * of cases change one thing at a time and ask whether the step is ready; the other tests compare
 * the exact problem, the written values or the text.
 */
import { type ElementClass, type FormElement, JsonFormManager } from 'dynamic_forms';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { Address, CodeListItem, CodeValue } from 'tiro_loan_shared/forms';
import { expect, test } from 'vitest';
import { isReady } from '../steps/fieldRules.ts';
import { AddressProof, AddressProofData, toAddressString } from './addressProof.ts';
import { ContactData, ContactReferenceV2, contactListRules, toNames } from './contactReferenceV2.ts';
import { EducationLevel } from './educationLevel.ts';
import { MaritalStatus, maritalStatusRules } from './maritalStatus.ts';
import { PersonalInformation, personalInformationRules } from './personalInformation.ts';
import { StatementChannel, statementChannelRules } from './statementChannel.ts';

function read<E extends FormElement>(Type: ElementClass<E>, properties: object): E {
  const forms = new JsonFormManager(recordingLogger());
  const types = [Address, AddressProofData, CodeListItem, CodeValue, ContactData, Type];
  forms.init(JSON.stringify({ '@name': Type.typeKey, id: 'part', ...properties }), types);
  return forms.form as E;
}

test('an answer is read in any spelling; one that the app does not know is none', () => {
  const selected = (selectedEducation: string) =>
    read(EducationLevel, { selectedEducation }).selectedEducation;
  // Capitals and the prefix with the name of the type make no difference, while "doctor" isn't
  // among the answers.
  expect([selected('Bachelor'), selected('EducationType.bachelor'), selected('doctor')]).toEqual([
    'bachelor',
    'bachelor',
    undefined,
  ]);
});

// The cases sit on the edges: 0 is an answer, undefined is none, and 50 is the last number
// accepted.
test.each([
  [0, true],
  [50, true],
  [51, false],
  [undefined, false],
])('%s people who depend on the applicant', (numberDependents, isRight) => {
  const values = { selectedMaritalStatus: 'single', numberDependents } as const;
  expect(isReady(maritalStatusRules.problemsOf(values, new MaritalStatus()))).toBe(isRight);
});

// The phone with its country passes because ten fitting digits are found inside the longer number.
test.each([
  ['all right', {}, true],
  ['the own phone', { secondaryPhone: '9123456780' }, false],
  ['a phone with its country', { secondaryPhone: '+919123456789' }, true],
  ['a name that begins with a sign', { mothersFullName: '-An' }, false],
  ['a long name with a digit', { mothersFullName: `${'a'.repeat(40)}1` }, false],
])('personal information: %s', (_, changes, isRight) => {
  const values = {
    selectedMaritalStatus: 'single',
    secondaryPhone: '9123456789',
    mothersFullName: "Tran O'Neil",
    ...changes,
  } as const;
  // The own phone differs from the default second phone in its last digit, so the row that repeats
  // it fails for that reason alone.
  const problems = personalInformationRules.problemsOf(values, new PersonalInformation(), '9123456780');
  expect(isReady(problems)).toBe(isRight);
});

test('whoever enters a name in letters of their own reads which ones the lender takes', () => {
  const values = { selectedMaritalStatus: 'single', secondaryPhone: '9123456789' } as const;
  const problemOf = (mothersFullName: string) =>
    personalInformationRules.problemsOf({ ...values, mothersFullName }, new PersonalInformation())
      .mothersFullName;
  // "Sunita 2" is plain ASCII, so it gets past the check for own letters and fails the pattern
  // instead. The blank after "Sunita " is removed before the pattern sees it.
  expect(['सुनीता', 'Sunita 2', 'Sunita '].map(problemOf)).toEqual([
    'withoutAccents',
    'inputIsInvalid',
    undefined,
  ]);
});

test('who wants no statements leaves no address', () => {
  const channel = read(StatementChannel, {});
  const written = (isAgree: boolean) =>
    statementChannelRules.write(channel, { isAgree, email: 'an@my-mail.example' }).map(({ value }) => value);
  // The values come in the order in which the rules write them: consent, then email. Without
  // consent the email is written as undefined, although one was passed in.
  expect([written(true), written(false)]).toEqual([
    [true, 'an@my-mail.example'],
    [false, undefined],
  ]);
});

test('names in a list of contacts are kept in parts, and come back whole', () => {
  // The doubled blank must not produce an empty middle part, and an empty name still gives three
  // texts.
  expect(['An', ' Trần  Thị Ngọc Mỹ ', ''].map(toNames)).toEqual([
    ['An', '', ''],
    ['Trần', 'Thị Ngọc', 'Mỹ'],
    ['', '', ''],
  ]);
});

test.each<[string, readonly (readonly [string, string])[], boolean]>([
  [
    'a mother and a friend',
    [
      ['MOTHER', '0912345671'],
      ['FRIEND', '0912345672'],
    ],
    true,
  ],
  [
    'two mothers',
    [
      ['MOTHER', '0912345671'],
      ['MOTHER', '0912345672'],
    ],
    false,
  ],
  [
    'more friends than are wanted',
    [
      ['FRIEND', '0912345671'],
      ['FRIEND', '0912345672'],
    ],
    false,
  ],
  [
    'as many colleagues as one likes',
    [
      ['COLLEAGUE', '0912345671'],
      ['COLLEAGUE', '0912345672'],
    ],
    true,
  ],
  [
    'one phone for two',
    [
      ['MOTHER', '0912345671'],
      ['FRIEND', '0912345671'],
    ],
    false,
  ],
  [
    'the own phone',
    [
      ['MOTHER', '0900000001'],
      ['FRIEND', '0912345672'],
    ],
    false,
  ],
])('a list of %s', (_, people, isRight) => {
  // One friend is the limit here. MOTHER has no limit of its own, so two mothers fail as a
  // duplicated parent; COLLEAGUE isn't listed at all and may occur as often as one likes.
  const relationships = [
    { '@name': 'codeListItem', code: 'FRIEND', maxCount: 1 },
    { '@name': 'codeListItem', code: 'MOTHER' },
  ];
  const contacts = people.map(([contactType, phone], index) => ({
    '@name': 'contactData',
    id: `contact${index}`,
    isRequired: true,
    firstName: 'Lê',
    lastName: 'An',
    contactType,
    phone,
  }));
  // Has no isRequired, name or phone. If reading kept it, the list of a mother and a friend would
  // fail as well.
  const unwanted = { '@name': 'contactData', id: 'unwanted' };
  const list = read(ContactReferenceV2, { relationships, contacts: [...contacts, unwanted] });
  // The same element is read and then passed on, since the limits come from its relationships and
  // not from the values.
  expect(isReady(contactListRules.problemsOf(contactListRules.read(list), list, '0900000001'))).toBe(isRight);
});

test('an address is one line of what there is', () => {
  const { residentialAddress } = read(AddressProof, {
    residentialAddress: {
      '@name': 'addressProofData',
      address: {
        '@name': 'address',
        houseNumber: '12',
        street: '',
        ward: { '@name': 'codeValue', value: 'Bến Thành' },
      },
    },
  });
  // The empty street is left out together with its comma, and the ward adds its value.
  expect(toAddressString(residentialAddress.address)).toBe('12, Bến Thành');
  expect(toAddressString(read(AddressProof, {}).residentialAddress.address)).toBe('');
});
