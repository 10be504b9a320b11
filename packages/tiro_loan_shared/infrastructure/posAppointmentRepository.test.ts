/*
 * Checks the repository against a back-end that gives a fixed reply, from the call down to the
 * query, path and body that are sent. Replies are written as JSON text, so that the reading of
 * numbers and gaps is tested too.
 */
import { parseJson } from 'sarvo_http';
import { parseDateTime } from 'sarvo_shared_core';
import { testServices } from 'tiro_api/testing';
import { CodeValueModel } from 'tiro_domain';
import { expect, test } from 'vitest';
import { Appointment } from '../domain/pos/Appointment.ts';
import { posAppointmentRepository } from './posAppointmentRepository.ts';

const pos = {
  shopCode: 'HN01',
  shopName: 'Ba Đình',
  shopAddress: '',
  position: undefined,
  distance: undefined,
};

/**
 * Sets up a repository whose requests all get this reply. `sent` and `sentBody` look at the last
 * request when they are called, so call them after the repository has been awaited.
 */
function open(reply: string, status = 200) {
  const { di, backEnd } = testServices(() => ({ status, body: parseJson(reply) }));
  const sent = () => backEnd.mock.lastCall?.[0];
  const sentBody = () => {
    const body = sent()?.body;
    // Gives false for a body that is not JSON, which then fails the comparison.
    return body?.kind === 'json' && body.value;
  };
  return { repository: posAppointmentRepository(di), sent, sentBody };
}

test('shops with gaps can be chosen; those without a place are on no map', async () => {
  // The first shop has a latitude but no longitude, so it gets no position at all. The second
  // lacks its code and texts, which become empty.
  const { repository, sent } = open(
    '{"pos": [{"shopCode": "HN01", "latitude": 21.5, "longitude": null}, {"latitude": 10.5, "longitude": 106, "distance": 99.5}]}',
  );
  const region = new CodeValueModel('01', 'Hà Nội');
  const reply = await repository.findPoses({ region }, 'basic');
  expect(reply._unsafeUnwrap()).toEqual([
    { ...pos, shopName: '' },
    {
      shopCode: '',
      shopName: '',
      shopAddress: '',
      position: { latitude: 10.5, longitude: 106 },
      distance: 99.5,
    },
  ]);
  // The area is sent by its name, not by the code "01", and what is not set stays out of the
  // query.
  expect(sent()?.query).toEqual([['province', 'Hà Nội']]);
});

test('motorbikes have shops of their own', async () => {
  const { repository, sent } = open('{}');
  // A reply without a list of shops counts as no shops, not as a failure.
  expect(
    (await repository.findPoses({ latitude: 21.04, longitude: 105.8 }, 'twoWheeler'))._unsafeUnwrap(),
  ).toEqual([]);
  expect(sent()?.query).toEqual([
    ['latitude', '21.04'],
    ['longitude', '105.8'],
    ['productType', 'tW'],
  ]);
});

test('no application code leads to another endpoint', async () => {
  const { repository, sent, sentBody } = open('null');
  const dateTime = parseDateTime('2026-12-31T15:30:00');
  await repository.make(Appointment.visit({ pos, applicationCode: '../4/7', processType: 'loan', dateTime }));
  // The slashes in the code are escaped, so "../4/7" remains one segment of the path.
  expect(sent()?.path).toBe('/v1/vn-pos-appointment/appointment/..%2F4%2F7');
  // A visit has no name or product type, and both go out as null.
  expect(sentBody()).toEqual({
    posCode: 'HN01',
    dateTime: '2026-12-31T15:30:00.000',
    processType: 'loan',
    customerFullName: null,
    productType: null,
  });
});

test('a shop that is to call hears the name without blanks around it', async () => {
  const { repository, sent, sentBody } = open('null');
  await repository.make(Appointment.call({ pos, customerFullName: ' Mai Đỗ ' }));
  expect(sent()?.path).toBe('/v1/vn-pos-appointment/appointment');
  expect(sentBody()).toMatchObject({
    processType: 'buyAtShop',
    customerFullName: 'Mai Đỗ',
    productType: 'tW',
  });
});

test.each([
  [404, 'notFound'],
  [500, 'unanswered'],
])('an answer with %i is "%s"', async (status, failure) => {
  const reply = await open('{}', status).repository.make(Appointment.call({ pos, customerFullName: 'Mai' }));
  expect(reply._unsafeUnwrapErr().case).toBe(failure);
});
