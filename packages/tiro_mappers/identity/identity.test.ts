/*
 * Checks address search, the address on file and the selfie capture settings, above all where a
 * value is absent. Replies are mostly built with `fromJson`, so the mappers get the shapes that
 * parsing gives them.
 */
import { parseJson } from 'sarvo_http';
import { BiometricCsdResponseV2, PifAddressResponse, VnGetConfigResponse } from 'selfcareapi/biometrics';
import { expect, test } from 'vitest';
import { AddressSearchResponseMapperV2, PifAddressResponseMapper } from './places.ts';
import { VnGetConfigResponseMapper } from './selfie.ts';

test('each place found has its post office, or an empty one', () => {
  const reply = BiometricCsdResponseV2.fromJson({
    data: [
      {
        code: '01',
        value: 'Hà Nội',
        extensions: [
          { id: 5, value: 'Cũ', typeId: 'POST_OFFICE' },
          { id: 6, typeId: 'POST_OFFICE' },
          { id: 7, value: '024', typeId: 'AREA_CODE' },
        ],
      },
      { code: '79', value: 'Hồ Chí Minh', extensions: [] },
    ],
    totalRecords: 2,
  });
  const { data, postOffices, totalRecords } = AddressSearchResponseMapperV2.toDomain(reply);
  const texts = (places: typeof data) => places.map(({ code, value }) => `${code} ${value}`);
  expect(texts(data)).toEqual(['01 Hà Nội', '79 Hồ Chí Minh']);
  // Of two POST_OFFICE entries the last wins even without a value: id 6 gives the code '6' and an
  // empty value, hence '6 '. The second place has none, so code and value are both empty and only
  // the joining space is left.
  expect(texts(postOffices)).toEqual(['6 ', ' ']);
  expect(totalRecords).toBe(2);
});

test('an address that is not known stays absent', () => {
  const toDomain = (json: object) => PifAddressResponseMapper.toDomain(PifAddressResponse.fromJson(json));
  expect(toDomain({ statusCode: 404 })).toEqual({});
  expect(toDomain({ data: { town: { code: '1', value: 'Bến Nghé' }, street: 'Lê Lợi' } }).data).toMatchObject(
    {
      region: undefined,
      town: { code: '1', value: 'Bến Nghé' },
      street: 'Lê Lợi',
    },
  );
});

test('capture settings take whole and broken thresholds, and tell an empty list from none', () => {
  // Starts from JSON text, not an object, so that `parseJson` makes the numbers; 1 and 0.75 must
  // both end as plain numbers.
  const reply = VnGetConfigResponse.fromJson(
    parseJson(
      '{"value":{"selfie":[{"retake":3,"livenessThreshold":1,"glassesThreshold":0.75}],"primary":[]}}',
    ),
  );
  const { value } = VnGetConfigResponseMapper.toDomain(reply);
  expect(value?.selfie).toEqual([{ retake: 3, livenessThreshold: 1, glassesThreshold: 0.75 }]);
  expect(value?.primary).toEqual([]);
  expect(VnGetConfigResponseMapper.toDomain({ value: {} }).value?.primary).toBeUndefined();
});
