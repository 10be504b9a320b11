import { parseJson } from 'sarvo_http';
import { UserV2Api } from 'selfcareapi/userProfiles';
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { changedName } from '../domain/changedName.ts';
import { createProfileRepository } from './createProfileRepository.ts';
import { GaClientIdRepository } from './GaClientIdRepository.ts';
import { profilePropertiesRepository } from './profilePropertiesRepository.ts';

/** A back-end that always answers the same: a body, or a status. */
function open(reply: string | number) {
  const { di, backEnd, logger } = testServices(() =>
    typeof reply === 'string' ? { body: parseJson(reply) } : { status: reply },
  );
  return {
    di,
    logger,
    profile: createProfileRepository(di),
    properties: profilePropertiesRepository(di),
    sent: () => {
      const body = backEnd.mock.lastCall?.[0].body;
      return body?.kind === 'json' ? body.value : undefined;
    },
  };
}

test('a profile is one without a birthday that can be read, and without channels', async () => {
  const { profile } = open('{"fullName":"Đỗ Thị Mai","gender":null,"dateOfBirth":"soon"}');
  const info = (await profile.getPersonalInfo())._unsafeUnwrap();
  expect(info).toEqual({ fullName: 'Đỗ Thị Mai' });
});

test('a change sends null for all that stays', async () => {
  const { properties, sent } = open('{}');
  const current = { firstName: 'Mai', middleName: 'Thị' };
  await properties.updateFullName(changedName(current, { firstName: 'Lan', middleName: '' }));
  expect(sent()).toEqual({
    preferedCommunicationCustomerService: null,
    preferedCommunicationPromotions: null,
    firstName: 'Lan',
    middleName: '',
    lastName: null,
    gender: null,
  });
});

test.each([
  [400, 'alreadyExist', []],
  [500, 'unexpected', []],
  ['{"dateOfBirth":"soon"}', 'unexpected', ['Unexpected error in profile properties repository']],
])('a change answered with %s is %s', async (reply, failure, messages) => {
  const { properties, logger } = open(reply);
  expect((await properties.updateGender('female'))._unsafeUnwrapErr().case).toBe(failure);
  expect(logger.lines).toEqual(messages.map((message) => expect.stringContaining(message)));
});

test('analytics without a client id, or out of order, keeps nobody from going on', async () => {
  const { di, logger, sent } = open('');
  const services = { api: di.get(UserV2Api), getDeviceId: async () => 'phone-1', logger };
  const withId = (getGaClientId: () => Promise<string | undefined>) =>
    new GaClientIdRepository({ ...services, getGaClientId });
  const without = await withId(async () => undefined).updateGaClientId();
  expect(without._unsafeUnwrapErr().case).toBe('notImplemented');
  const broken = withId(() => Promise.reject(new Error('No plugin')));
  expect(await broken.getGaClientId()).toBeUndefined();
  expect(logger.lines).toEqual([expect.stringContaining('Update clientId on unsupported platform')]);
  expect(sent()).toBeUndefined();
  await withId(async () => 'GA1.2').updateGaClientId();
  expect(sent()).toEqual({ gaClientId: 'GA1.2', deviceId: 'phone-1' });
});
