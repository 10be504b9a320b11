/*
 * Checks the rules of the two income steps on elements that are read from JSON, so the reading of
 * dates and occupations is tested along with them. In the tables, a row's entries become an
 * element, the rules read its values and find the problems, and isReady turns these into one yes
 * or no. The other tests look at what write returns and at which names count as fields.
 */
import { type ElementClass, type FormElement, JsonFormManager } from 'dynamic_forms';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { isReady } from '../steps/fieldRules.ts';
import { IncomeInformation, incomeInformationRules } from './incomeInformation.ts';
import { OccupationDetails, occupationDetailsRules } from './occupationDetails.ts';

/**
 * Only the given type is registered, so the properties can't contain nested elements. The cast
 * holds because the JSON names that same type.
 */
function read<E extends FormElement>(Type: ElementClass<E>, properties: object): E {
  const forms = new JsonFormManager(recordingLogger());
  forms.init(JSON.stringify({ '@name': Type.typeKey, id: 'part', ...properties }), [Type]);
  return forms.form as E;
}

/**
 * Each set is complete for its occupation, and a row spoils one entry by spreading it last. The
 * names sit inside their patterns: a company may have "&" and ".", a university only letters,
 * digits, underscores and spaces.
 */
const job = { companyName: 'A & Co.', professionCodeSelected: 'SALES', jobStartingFrom: '2021-03-01' };
const studies = { universityName: 'FPT 2', studyStartingFrom: '2024-09-01' };
const income = { monthlyIncome: 9_000_000 };

// "OccupationType.student" can only be ready if it is read as student, since an unknown occupation
// such as "engineer" is itself a problem. A pensioner is asked for nothing but the income, where 0
// is refused. With noIncome even a missing amount is right.
test.each([
  ['an employee', 'employed', { ...job, ...income }, true],
  ['an employee without a title', 'EMPLOYED', { ...job, ...income, professionCodeSelected: null }, false],
  ['a company in Vietnamese letters', 'selfEmployed', { ...job, ...income, companyName: 'Cà phê' }, false],
  ['a student', 'OccupationType.student', { ...studies, ...income }, true],
  ['a university with a hyphen', 'student', { ...studies, ...income, universityName: 'FPT-2' }, false],
  ['a pensioner', 'retired', income, true],
  ['a pensioner without an income', 'retired', { monthlyIncome: 0 }, false],
  ['somebody who has none', 'noIncome', {}, true],
  ['no occupation', 'engineer', income, false],
])('%s', (_, selectedOccupation, entries, isRight) => {
  const element = read(IncomeInformation, { selectedOccupation, ...entries });
  expect(isReady(incomeInformationRules.problemsOf(incomeInformationRules.read(element), element))).toBe(
    isRight,
  );
});

// The element holds the details of a job and of studies at once, as after a change of mind. No
// income was entered, so monthlyIncome is missing from the expected names too.
test('only what belongs to the occupation is sent, and the codes of a reopened step stay', () => {
  const codes = { occupationCodeSelected: 'O3', industryCodeSelected: 'EDUCATION' };
  const element = read(IncomeInformation, { selectedOccupation: 'student', ...job, ...studies, ...codes });
  // A cleared property may be in the list with the value undefined; only names that carry a value
  // are kept.
  const written = incomeInformationRules
    .write(element, incomeInformationRules.read(element))
    .flatMap(({ propertyName, value }) => (value === undefined ? [] : [propertyName]));
  expect(written.toSorted()).toEqual([
    'industryCodeSelected',
    'occupationCodeSelected',
    'selectedOccupation',
    'studyStartingFrom',
    'universityName',
  ]);
});

const worth = { netWorthCodeSelected: 'LOW' };
const limited = { ...worth, occupationStartDateLimit: '2020-01-02' };

// An unemployed person needs just the net worth. A name makes the date optional, which is why the
// student passes without one, but it doesn't replace the industry for salariedOther. For employed
// and for an undefined status the date is asked, and the limit itself, 2 January 2020, is still
// allowed.
test.each([
  ['without a net worth', 'unemployed', {}, false],
  ['nothing else', 'unemployed', worth, true],
  ['no industry', 'selfEmployed', worth, false],
  ['an industry', 'selfEmployed', { ...worth, industryCodeSelected: 'TRADE' }, true],
  ['a name with accents', 'student', { ...worth, employerOrUniversityName: 'Đại học Kinh tế' }, true],
  ['a name alone', 'salariedOther', { ...worth, employerOrUniversityName: 'ABC' }, false],
  ['no date', 'employed', worth, false],
  ['too early a date', 'employed', { ...limited, employedFrom: '2020-01-01' }, false],
  ['the earliest date', undefined, { ...limited, employedFrom: '2020-01-02' }, true],
])('details of an occupation: %s', (_, economicalStatus, entries, isRight) => {
  // JSON.stringify drops a property that is undefined, so the last row reads an element without
  // any economicalStatus.
  const element = read(OccupationDetails, { economicalStatus, ...entries });
  expect(isReady(occupationDetailsRules.problemsOf(occupationDetailsRules.read(element), element))).toBe(
    isRight,
  );
});

// occupationCodeSelected counts although the screen has no field for it, because problems can be
// reported under its name. A pensioner is asked for the industry but not for a start date.
test('what was refused belongs to a field only where the occupation has one', () => {
  const employed = read(IncomeInformation, { selectedOccupation: 'employed' });
  const { hasField, read: valuesOf } = incomeInformationRules;
  const names = ['companyName', 'universityName', 'occupationCodeSelected'];
  expect(names.map((name) => hasField?.(name, valuesOf(employed), employed))).toEqual([true, false, true]);
  const pensioner = read(OccupationDetails, { economicalStatus: 'retiredPensioner' });
  const details = ['employedFrom', 'industryCodeSelected', 'netWorthCodeSelected'];
  const values = occupationDetailsRules.read(pensioner);
  expect(details.map((name) => occupationDetailsRules.hasField?.(name, values, pensioner))).toEqual([
    false,
    true,
    true,
  ]);
});
