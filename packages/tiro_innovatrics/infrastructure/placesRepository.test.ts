/*
 * Feeds a place search with a made-up reply and checks the places, their post offices and the
 * total that come out.
 */
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { placesRepository } from './placesRepository.ts';

test('each place found has its post office, or an empty one', async () => {
  // The first region has two post offices and an area code: the later post office, 6, must win,
  // though it has no value. The second has no extensions and gets an empty code.
  const data = [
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
  ];
  const { di } = testServices(() => ({ body: { data, totalRecords: 2 } as never }));
  const search = { addressType: 'region', address: {}, filter: '', page: 1 } as const;
  const { items, totalCount } = (await placesRepository(di).search(search))._unsafeUnwrap();
  const texts = items.map(({ place, postOffice }) => [place.code, place.value, postOffice.code]);
  expect(texts).toEqual([
    ['01', 'Hà Nội', '6'],
    ['79', 'Hồ Chí Minh', ''],
  ]);
  expect(totalCount).toBe(2);
});
