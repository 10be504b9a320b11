/*
 * Tests the repositories for the environment rules and the enumerations against a scripted
 * back-end. Each request uses up the next reply, so the order of the calls in a test must match
 * the order of its replies. The recorded requests show what was asked and how often, and the
 * logger's lines show which errors were reported.
 */
import { ServiceLocator } from 'sarvo_core';
import type { HttpRequest, HttpResponse } from 'sarvo_http';
import { testClient } from 'sarvo_http/testing';
import { Logger } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { EnumerationsApi } from 'selfcareapi/enumerations';
import { EnvironmentConfigApi } from 'selfcareapi/environmentConfig';
import { expect, test } from 'vitest';
import { environmentConfigSeed } from '../settings/ConfigurationRoot.ts';
import { EnvironmentConfigRepository } from './EnvironmentConfigRepository.ts';
import { enumerationsRepository } from './enumerationsRepository.ts';

type Reply = HttpResponse['body'] | { readonly status: number };

/** A back-end that gives the replies in turn. */
function backEnd(...replies: readonly Reply[]) {
  const requests: HttpRequest[] = [];
  const { client } = testClient((request) => {
    // The count is read before the push, so the first request gets reply 0. Requests beyond the
    // script get an empty body.
    const reply = replies[requests.length] ?? '';
    requests.push(request);
    // An object with a status field sets the status, so { status: 503 } fails; other replies come
    // with 200.
    const status = typeof reply === 'object' && 'status' in reply ? Number(reply.status) : 200;
    return { status, body: reply as HttpResponse['body'] };
  });
  return { client, requests, logger: recordingLogger() };
}

test('the rules for passwords are asked for until the back-end has answered once', async () => {
  // A browser can't read the rule for e-mail addresses.
  const tiroIdentity = { passwordLength: 8, passwordRegex: '^.{8}$', emailRegex: '(?i)^\\S+@\\S++$' };
  const { client, requests, logger } = backEnd({ status: 503 }, { tiroIdentity });
  const repository = new EnvironmentConfigRepository(
    EnvironmentConfigApi.over(client),
    logger,
    environmentConfigSeed,
  );
  expect((await repository.getEnvironmentConfig())._unsafeUnwrapErr().case).toBe('unexpected');
  // Compared by identity: after a failed load the seed itself is served, not a copy.
  expect(repository.config).toBe(environmentConfigSeed);

  await repository.getEnvironmentConfig();
  await repository.getEnvironmentConfig();
  // Three loads make two requests: the 503 and the success. The third is answered from memory.
  expect(requests).toHaveLength(2);
  // The length and the password rule come from the reply. The e-mail rule keeps its seed, because
  // JavaScript's RegExp throws on both "(?i)" and "++".
  expect(repository.config).toEqual({
    tiroIdentity: { ...environmentConfigSeed.tiroIdentity, passwordLength: 8, passwordRegex: /^.{8}$/ },
  });
});

test('lists come in their order, with the picture that stands for each item', async () => {
  const icons = [
    { id: 'a', url: '/a' },
    { id: 'b', url: '/b', tags: ['imagePictogram'] },
  ];
  const item = (id: string, fields = {}) => ({ id, enumerationType: 'feedbackFlows', ...fields });
  // Sent out of order: "first" has no order and counts as 0, so it must move ahead of 1 and 3.
  const items = [item('last', { order: 3 }), item('first', { icons }), item('second', { order: 1 })];
  // Four replies for the four calls below: a full list, an empty object, items that are no array,
  // and a server error.
  const { client, requests, logger } = backEnd({ items }, {}, { items: 'none' }, { status: 500 });
  const di = new ServiceLocator();
  di.registerSingleton(Logger, logger);
  di.registerSingleton(EnumerationsApi, EnumerationsApi.over(client));
  const repository = enumerationsRepository(di);

  const list = (await repository.getFeedbackFlows())._unsafeUnwrap();
  expect(requests[0]?.path).toBe('/enumerations/list/feedbackFlows');
  expect(list.items?.map(({ id }) => id)).toEqual(['first', 'second', 'last']);
  expect(list.items?.[0]).toMatchObject({ icon: 'a', imageUrl: '/a', pictogramUrl: '/b', title: '' });
  // toEqual ignores properties that are undefined, so the missing items needn't be named.
  expect((await repository.getFeedbackFlows())._unsafeUnwrap()).toEqual({
    page: 1,
    pageSize: 0,
    totalCount: 0,
  });

  // A string has no map method, so the mapping throws and the call ends as a failure.
  expect((await repository.getFeedbackFlows()).isErr()).toBe(true);
  expect((await repository.getFeedbackFlows()).isErr()).toBe(true);
  // Of the two failures only the malformed list is logged; the status 500 leaves no line.
  expect(logger.lines).toEqual([expect.stringContaining('Unexpected error in enumerations repository')]);
});
