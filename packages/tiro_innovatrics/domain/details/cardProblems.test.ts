/*
 * Takes one complete card, changes a field or two per case and compares the names of the fields
 * that `cardProblemsOf` reports. Each case is judged twice, by the default rules and by the
 * classic way, each with its own date windows. A fixed `today` keeps the results the same on
 * whatever day the tests run.
 */
import { Temporal } from 'temporal-polyfill';
import { CodeValueModel, type IdCardFormModel } from 'tiro_domain';
import { expect, test } from 'vitest';
import { cardProblemsOf } from './cardProblems.ts';
import { cardWindows, classicWindows } from './dates.ts';

const day = (text: string) => Temporal.PlainDate.from(text);
const today = day('2024-03-15');
const place = new CodeValueModel('1', 'Quận 1');
const address = { region: place, district: place, ward: place, streetName: 'Lê Lợi', houseNumber: '12' };
/**
 * The empty `secondAddress` is no problem as long as `isAddressSame` is true.
 */
const card: IdCardFormModel = {
  uploadedImageId: 'image',
  idNumber: '079095000017',
  fullName: 'Đinh Gia Bảo',
  gender: 'male',
  dateOfBirth: day('1995-03-17'),
  issueDate: day('2023-05-10'),
  expiryDate: day('2033-05-10'),
  firstAddress: address,
  secondAddress: {},
  isAddressSame: true,
};
/**
 * The same day as `today`, so too early for both windows, which open on 17 March and, for the
 * classic way, on 16 March.
 */
const expired = day('2024-03-15');

test.each<[string, Partial<IdCardFormModel>, string[], string[]]>([
  ['a complete card', {}, [], []],
  ['a card that never expires', { expiryDate: undefined }, [], ['expiryDate']],
  ['an old card that never expires', { idNumber: '079095000', expiryDate: undefined }, [], []],
  ['a card that expires today', { expiryDate: expired }, ['expiryDate'], ['expiryDate']],
  ['nobody known to be a man or a woman', { gender: undefined }, ['gender'], ['gender']],
  ['a home elsewhere, not told yet', { isAddressSame: false }, ['secondAddress'], ['secondAddress']],
])('%s', (_, changes, problems, classicProblems) => {
  const changed = { ...card, ...changes };
  const found = cardProblemsOf(changed, { dates: cardWindows(today), read: card });
  const classic = cardProblemsOf(changed, { dates: classicWindows(today), way: 'classic', read: card });
  expect([[...found], [...classic]]).toEqual([problems, classicProblems]);
});

// 10 May 2020 lies before the window and passes only because it equals the date that was read.
test('a card that has expired keeps its date, also when the customer chooses it again', () => {
  const again = { ...card, expiryDate: day('2020-05-10') };
  const found = cardProblemsOf(again, {
    dates: cardWindows(today),
    read: { expiryDate: day('2020-05-10') },
  });
  expect([...found]).toEqual([]);
});
