/*
 * Checks how promotion replies become the app's shapes, with the real repository over a canned
 * back-end. A single helper builds the repository so that each request gets the same body.
 */
import { ImageServiceBase } from 'kub_platform';
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { promotionsRepository } from './promotionsRepository.ts';

function answering(body: object) {
  const { di } = testServices(() => ({ body: body as never }));
  // Passes null and empty ids through unchanged, and makes predictable addresses of the others.
  const getUrlFromId = (id: string | null) => id && `https://images.test/${id}/`;
  di.registerSingleton(ImageServiceBase, { getUrlFromId } as ImageServiceBase);
  return promotionsRepository(di);
}

test('a promotion shows the texts in the language that was asked for', async () => {
  const found = await answering({
    id: 'p1',
    title: { vi: 'Ưu đãi', en: null },
    localizedTitle: 'Ưu đãi',
    localizedImageId: 'i1',
    subsections: [{ localizedImageId: 'i2' }],
  }).getPromoById('p1');
  // The reply's title is a map by language; the localized string must replace it.
  expect(found._unsafeUnwrap()).toMatchObject({
    title: 'Ưu đãi',
    description: '',
    imageUrl: 'https://images.test/i1/',
    enabled: false,
    subsections: [{ title: '', imageUrl: 'https://images.test/i2/' }],
    ctaBtnText: '',
  });
});

test('no promotions are an empty page', async () => {
  expect((await answering({}).getPromos(undefined, 1))._unsafeUnwrap()).toEqual({ totalCount: 0, items: [] });
});
