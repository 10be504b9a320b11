/*
 * Checks how pending actions and promotions from the back-end reach the domain. Replies are built
 * with `fromJson` of the API classes, so the tests cover JSON reading and mapping together. One
 * recording logger serves the pending action tests.
 */
import { recordingLogger } from 'sarvo_shared_core/testing';
import { PendingActionsListResponse } from 'selfcareapi/pendingActions';
import { PromoFull, PromosResponse } from 'selfcareapi/promotions';
import { expect, test } from 'vitest';
import { PendingActionListResponseMapper } from './pendingActions.ts';
import { ApiPromosDetailExtension, ApiPromosListExtension } from './promotions.ts';

/**
 * Shared by the tests below, so the exact list of lines expected later also shows that the earlier
 * cases logged nothing.
 */
const logger = recordingLogger();

const read = (...items: object[]) =>
  PendingActionListResponseMapper.toDomain(PendingActionsListResponse.fromJson({ items }), logger);

test.each([
  ['scoring', 'offerScoring', false],
  ['selection', 'loanPending', true],
  [null, 'loanPending', true],
  ['accountVerification', 'loanPending', false],
])('a pending loan that waits for %s is shown as %s', (dataLoanPending, type, hasIcon) => {
  const [action] = read({ id: '1', type: 'loanPending', dataLoanPending });
  expect([action?.type, action?.icon !== undefined]).toEqual([type, hasIcon]);
});

test('a pending action that the app does not know hides no other', () => {
  const metadata = { ApplicationCode: 'A7', ProductType: null };
  const actions = read({ id: '1', type: 'unknown' }, { id: '2', type: 'signContract', metadata });
  // The null `ProductType` must vanish from the metadata. `toEqual` ignores undefined keys, so
  // `count` and `icon` need no mention.
  expect(actions).toEqual([{ id: '2', type: 'signContract', metadata: { ApplicationCode: 'A7' } }]);
  expect(logger.lines).toEqual([expect.stringContaining('"type" is missing or unknown')]);
});

const images = { getUrlFromId: (id: string | null) => id && `https://images.test/${id}/` };

test('a promotion shows the texts in the language that was asked for', () => {
  const reply = PromoFull.fromJson({
    id: 'p1',
    title: { vi: 'Ưu đãi', en: null },
    localizedTitle: 'Ưu đãi',
    localizedImageId: 'i1',
    subsections: [{ localizedImageId: 'i2' }],
  });
  // The header's 'i1' is resolved to a URL while the subsection's 'i2' stays an id. The `title`
  // map in the reply is not read; the text comes from `localizedTitle`.
  expect(ApiPromosDetailExtension.toDomain(reply, images)).toMatchObject({
    title: 'Ưu đãi',
    description: '',
    imageUrl: 'https://images.test/i1/',
    enabled: false,
    subsections: [{ title: '', imageUrl: 'i2' }],
    ctaBtnText: '',
  });
});

test('no promotions are an empty page', () => {
  expect(ApiPromosListExtension.toDomain(PromosResponse.fromJson({}), images)).toEqual({
    pageSize: 0,
    page: 0,
    totalCount: 0,
    items: [],
  });
});
