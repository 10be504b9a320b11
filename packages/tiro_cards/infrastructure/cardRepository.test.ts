/*
 * Tests the card repository against a back-end that gives the same canned reply to whatever is
 * asked. open builds the services and the repository on top of them, and hands out the back-end
 * and the log for tests that check requests or log lines. Domain functions such as cardStateOf
 * turn results into something short to compare.
 */
import { parseJson } from 'sarvo_http';
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { cardStateOf } from '../domain/CardInfo.ts';
import { type CardRepository, cardRepository } from './cardRepository.ts';

function open(reply: object, status = 200) {
  // Going through JSON text gives the repository a body as parsed from a real response.
  const { di, backEnd, logger } = testServices(() => ({ status, body: parseJson(JSON.stringify(reply)) }));
  return { backEnd, logger, repository: cardRepository(di) };
}

const card = { contractNumber: '9', pcid: '12' };
const proof = { signedToken: 't', recipient: '0900000003' };

// Statuses count only in their exact spelling. Plain objects inherit "toString", so a careless
// lookup would find it. Of LOST and PARTIALKYC, the latter decides.
test.each([
  [{ cardStatus: 'ACTIVE' }, 'active'],
  [{ cardStatus: 'active' }, 'unknown'],
  [{ cardStatus: 'toString' }, 'unknown'],
  [{ cardStatus: 'BLOCKED' }, 'permanentBlock'],
  [{ cardStatus: 'BLOCKED', blockTypes: ['LOST', 'PARTIALKYC'] }, 'partialkycBlock'],
  [{ cardStatus: 'BLOCKED', blockTypes: ['OTHER'] }, 'otherBlock'],
])('a card that is %j is %s', async (data, state) => {
  const { repository } = open({ code: 0, data: [data] });
  expect((await repository.getCards('9'))._unsafeUnwrap().map(cardStateOf)).toEqual([state]);
});

test('a code means what it means for its call, and success without the data is none', async () => {
  const failureOf = async (
    reply: object,
    call: (cards: CardRepository) => ReturnType<CardRepository['blockCard']>,
  ) => (await call(open(reply).repository))._unsafeUnwrapErr().case;
  expect(await failureOf({ code: 74 }, (it) => it.activateCard(card, proof))).toBe('cardNotFound');
  expect(await failureOf({ code: 80 }, (it) => it.activateCard(card, proof))).toBe('errorCardOperation');
  // The same code 80 as above, but it has no meaning of its own for this call.
  expect(await failureOf({ code: 80 }, (it) => it.storeMaxAttempts(card))).toBe('unexpected');
  expect(await failureOf({ code: 96 }, (it) => it.turnOnEcommerce(card, proof))).toBe(
    'alreadyEnabledEcommerceStatus',
  );
  expect(await failureOf({}, (it) => it.blockCard(card))).toBe('unanswered');
  expect((await open({ code: 0 }).repository.getCards('9'))._unsafeUnwrapErr().case).toBe('unexpected');
});

test('limits of "12a" are not asked of card 12, and the log says so', async () => {
  const { repository, backEnd, logger } = open({ code: 0, data: [] });
  expect((await repository.getSpendingLimits('12a')).isErr()).toBe(true);
  // An error alone could also come from a bad reply; this proves that nothing was sent.
  expect(backEnd).not.toHaveBeenCalled();
  expect(logger.lines).toEqual([expect.stringMatching(/^wtf: Unexpected platform error in repository/)]);
});

test('a delivery is told by its code, and only a real answer says that a card is not on its way yet', async () => {
  const data = {
    currentDeliveryStatusCode: '100',
    shippingTime: '2024-05-01 10:20:30',
    deliveryDetails: [{ statusCode: '91', createdTime: 'soon' }, { createdTime: '2024-05-01T08:05:00' }],
  };
  // A failure becomes undefined, whereas a delivery without a known status is still an object. The
  // checks below rely on that difference.
  const ask = async (reply: object) => (await open(reply).repository.getDelivery(card)).unwrapOr(undefined);
  // Times are read with a space or a T in the middle; "soon" loses its time but keeps its step.
  expect(await ask({ code: 0, data })).toMatchObject({
    status: 'deliveredSuccessfully',
    shippedAt: { hour: 10 },
    steps: [{ status: 'deliveredUnsuccessfully', at: undefined }, { at: { hour: 8 } }],
  });
  // A status with a trailing space, no data at all, and a code that makes the data not count.
  for (const reply of [
    { code: 0, data: { currentDeliveryStatusCode: '100 ' } },
    { code: 0 },
    { code: 1, data },
  ]) {
    expect(await ask(reply)).toMatchObject({ status: undefined });
  }
  // This 500 is a code inside a reply with status 200; the next check has it as the HTTP status.
  expect(await ask({ code: 500, data })).toBeUndefined();
  expect((await open({}, 500).repository.getDelivery(card)).isErr()).toBe(true);
});

test('new cards go to the address that the lender knows, as far as he knows it', async () => {
  const postalAddress = {
    houseNumber: '12',
    street: '',
    townName: 'Bến Nghé',
    regionName: 'TP. Hồ Chí Minh',
  };
  const ask = async (data: object) =>
    (await open({ code: 0, data }).repository.getDeliveryAddress())._unsafeUnwrap();
  // The empty street leaves no stray comma behind.
  expect(await ask({ postalAddress })).toBe('12, Bến Nghé, TP. Hồ Chí Minh');
  expect(await ask({})).toBe('');
});
