/*
 * Runs the two profile repositories against a faked back-end with a fixed answer, and checks the
 * mapped profile, the body that is sent, and the failures with their log lines. open builds both
 * repositories on the same services, so sent and logger cover whichever one a test uses.
 */
import { parseJson } from 'sarvo_http';
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { changedName } from '../domain/changedName.ts';
import { createProfileRepository } from './createProfileRepository.ts';
import { profilePropertiesRepository } from './profilePropertiesRepository.ts';

/** A back-end that always answers the same: a body, or a status. */
function open(reply: string | number) {
  const { di, backEnd, logger } = testServices(() =>
    typeof reply === 'string' ? { body: parseJson(reply) } : { status: reply },
  );
  return {
    logger,
    profile: createProfileRepository(di),
    properties: profilePropertiesRepository(di),
    // The JSON body of the last request, or undefined when there was no request or its body is of
    // another kind.
    sent: () => {
      const body = backEnd.mock.lastCall?.[0].body;
      return body?.kind === 'json' ? body.value : undefined;
    },
  };
}

test('a profile is one without a birthday that can be read, and without channels', async () => {
  // toEqual passes over undefined properties but not over null, so neither the null gender nor the
  // unreadable date may come out as null.
  const { profile } = open('{"fullName":"Đỗ Thị Mai","gender":null,"dateOfBirth":"soon"}');
  const info = (await profile.getPersonalInfo())._unsafeUnwrap();
  expect(info).toEqual({ fullName: 'Đỗ Thị Mai' });
});

test('a change sends null for all that stays', async () => {
  const { properties, sent } = open('{}');
  const current = { firstName: 'Mai', middleName: 'Thị' };
  // changedName gives 'Lan' for the first name, '' for the middle name that was there and is
  // emptied, and undefined for the last name that never was. That undefined is sent as null, like
  // the properties the request does not mention.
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
  [500, 'unanswered', []],
  ['{"dateOfBirth":"soon"}', 'unanswered', ['Unexpected error in profile properties repository']],
])('a change answered with %s is %s', async (reply, failure, messages) => {
  const { properties, logger } = open(reply);
  expect((await properties.updateGender('female'))._unsafeUnwrapErr().case).toBe(failure);
  // The whole list is compared, so an empty messages column means that nothing may be logged.
  expect(logger.lines).toEqual(messages.map((message) => expect.stringContaining(message)));
});
