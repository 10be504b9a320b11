/*
 * Checks that choosing another place drops the smaller ones, which `addressProblemsOf` then
 * reports, while street and house number survive.
 */
import { CodeValueModel } from 'tiro_domain';
import { expect, test } from 'vitest';
import { addressProblemsOf, type PlaceField, withPlace } from './address.ts';

const place = new CodeValueModel('1', 'Quận 1');
const address = { region: place, district: place, ward: place, streetName: 'Lê Lợi', houseNumber: '12' };

test.each<[PlaceField, string[]]>([
  ['region', ['district', 'ward']],
  ['district', ['ward']],
  ['ward', []],
])('whoever chooses another %s still has to choose %j', (field, missing) => {
  const changed = withPlace(address, field, new CodeValueModel('2', 'Quận 2'));
  expect([...addressProblemsOf(changed)]).toEqual(missing);
});

// Sameness goes by code alone: '1' matches despite the new name, so district and ward stay.
test('whoever chooses the same region again has nothing else to choose', () => {
  expect(withPlace(address, 'region', new CodeValueModel('1', 'Quận Một')).ward).toBe(place);
});
