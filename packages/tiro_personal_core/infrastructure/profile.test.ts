import { ChainHttpClient, type HttpRequest, type HttpResponse, parseJson } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import { UserProfileApi, UserV2Api } from 'selfcareapi/userProfiles';
import { expect, test, vi } from 'vitest';
import { changedName } from '../domain/changedName.ts';
import { GaClientIdRepository } from './GaClientIdRepository.ts';
import { ProfilePropertiesRepository } from './ProfilePropertiesRepository.ts';
import { ProfileRepository } from './ProfileRepository.ts';

/** A back-end that always answers the same: a body, or a status. */
function open(reply: string | number) {
  const backEnd = vi.fn(async (request: HttpRequest): Promise<HttpResponse> => {
    const isBody = typeof reply === 'string';
    return {
      request,
      status: isBody ? 200 : reply,
      headers: {},
      body: isBody ? parseJson(reply) : '',
    };
  });
  const client = new ChainHttpClient({ baseUrl: 'https://api.test', headers: {}, timeouts: {} }, backEnd);
  const logged: string[] = [];
  const log = (message: string) => void logged.push(message);
  const logger = { wtf: log, i: log } as Partial<Logger> as Logger;
  const api = UserProfileApi.over(client);
  return {
    client,
    logger,
    logged,
    profile: new ProfileRepository(api, logger),
    properties: new ProfilePropertiesRepository(api, logger),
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
  const { properties, logged } = open(reply);
  expect((await properties.updateGender('female'))._unsafeUnwrapErr().case).toBe(failure);
  expect(logged).toEqual(messages);
});

test('analytics without a client id, or out of order, keeps nobody from going on', async () => {
  const { client, logger, logged, sent } = open('');
  const services = { api: UserV2Api.over(client), getDeviceId: async () => 'phone-1', logger };
  const withId = (getGaClientId: () => Promise<string | undefined>) =>
    new GaClientIdRepository({ ...services, getGaClientId });
  const without = await withId(async () => undefined).updateGaClientId();
  expect(without._unsafeUnwrapErr().case).toBe('notImplemented');
  const broken = withId(() => Promise.reject(new Error('No plugin')));
  expect(await broken.getGaClientId()).toBeUndefined();
  expect(logged).toEqual(['Update clientId on unsupported platform']);
  expect(sent()).toBeUndefined();
  await withId(async () => 'GA1.2').updateGaClientId();
  expect(sent()).toEqual({ gaClientId: 'GA1.2', deviceId: 'phone-1' });
});
