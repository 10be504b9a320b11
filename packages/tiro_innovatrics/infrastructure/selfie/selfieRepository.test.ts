/*
 * Exercises the selfie repository with the upload client replaced by a mock and the other requests
 * answered by a stubbed back-end. One helper builds the repository, another saves a fixed selfie
 * through it and gives both the result and what was sent. The tests then cover the thresholds of
 * each way, the texts in which scores are sent, and the failure that each kind of bad answer turns
 * into.
 */
import { err, ok } from 'neverthrow';
import { HttpError, type JsonValue, parseJson } from 'sarvo_http';
import { testRequest } from 'sarvo_http/testing';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { BiometricApi, type SaveImageResponse } from 'selfcareapi/biometricUploads';
import { testServices } from 'tiro_api/testing';
import { expect, test, vi } from 'vitest';
import { SelfieFailure } from '../../domain/selfie/SelfieFailure.ts';
import { selfieRepository } from './selfieRepository.ts';

/**
 * An error that carries a reply, in contrast to the connection errors further down, which are
 * built without one.
 */
function refusal(status: number, body: JsonValue): HttpError {
  const request = testRequest();
  return new HttpError('response', request, { response: { request, status, headers: {}, body } });
}

/**
 * Goes through parseJson instead of being written as an object, so that its numbers have the form
 * which that parser gives them and the repository has to convert them.
 */
const lenient = parseJson('{"value":{"selfie":[{"livenessThreshold":0.7,"glassesThreshold":1}]}}');

function repositoryOver(saveImageV2: BiometricApi['saveImageV2']) {
  // The lenient settings are told apart by the end of their path; every other request gets an
  // empty value, and so no thresholds.
  const { di } = testServices(({ path }) => ({ body: path.endsWith('/IMAGE') ? lenient : { value: {} } }));
  di.registerSingleton(BiometricApi, { saveImageV2 } as BiometricApi);
  di.registerSingleton(ICurrentUserRepository, { isInsider: async () => false } as ICurrentUserRepository);
  return selfieRepository(di);
}

/**
 * The scores cover the cases of writing one: 1 is whole, 0.25 is broken, 0 may mean that nothing
 * was measured, and the one for glasses is left out.
 */
async function save(answer: () => Promise<SaveImageResponse>, isMeasured = true) {
  const saveImageV2 = vi.fn<BiometricApi['saveImageV2']>(answer);
  const result = await repositoryOver(saveImageV2).save({
    selfie: {
      picture: 'me.jpg',
      passiveLivenessScore: 1,
      passiveLivenessFaceDetectScore: 0.25,
      passiveLivenessMaskScore: 0,
    },
    isMeasured,
    uuid: undefined,
    isExpired: false,
    flowInstanceId: 'loan',
    flowStage: 'BOD',
    attempt: 2,
    byPassScore: false,
  });
  // What was sent is the argument of the first upload, or undefined if none was made.
  return { result, sent: saveImageV2.mock.calls[0]?.[0] };
}

test.each([
  ['lenient', { livenessThreshold: 0.7, glassesThreshold: 1 }],
  [undefined, { livenessThreshold: undefined }],
] as const)('what a selfie must reach in the %s way is that way’s own', async (way, thresholds) => {
  // The mock has no answer to give, as reading settings does not touch the upload client.
  const found = await repositoryOver(vi.fn()).getSettings(way);
  expect(found._unsafeUnwrap()).toMatchObject(thresholds);
});

// The same scores are sent twice. Measured, 1 and 0 go out as '1.0' and '0.0'; unmeasured, as '1'
// and '0'. The broken and the missing score read alike in both.
test.each([
  ['what was measured', true, '0.0'],
  ['what nobody measured', false, '0'],
])('scores go out as the back-end reads them: %s', async (_, isMeasured, zero) => {
  const { result, sent } = await save(async () => ({ documentID: 'id-1', type: 'selfie' }), isMeasured);
  expect(result).toEqual(ok('id-1'));
  expect(sent).toMatchObject({
    uuid: 'null',
    attempt: '2',
    passiveLivenessScore: isMeasured ? '1.0' : '1',
    faceMaskScore: zero,
    faceDetectScore: '0.25',
    glassesScore: 'null',
  });
});

// A message reaches the result only with a code meant for customers: '422' keeps its text, '401'
// keeps just the code, and a page that cannot be read leaves neither. Errors without a reply, be
// it a lost connection or a slow upload, count as network trouble.
test.each<[string, () => Promise<SaveImageResponse>, SelfieFailure]>([
  ['a picture without an identifier', async () => ({ type: 'selfie' }), SelfieFailure.unexpected()],
  [
    'a dark picture',
    () => Promise.reject(refusal(422, { code: '422', message: 'Quá tối' })),
    SelfieFailure.refused('Quá tối', '422'),
  ],
  [
    'a reason that is not for customers',
    () => Promise.reject(refusal(401, { code: '401', message: 'Bad token' })),
    SelfieFailure.refused(undefined, '401'),
  ],
  ['a page in place of a reason', () => Promise.reject(refusal(502, '<html>')), SelfieFailure.refused()],
  [
    'a lost connection',
    () => Promise.reject(new HttpError('connection', testRequest())),
    SelfieFailure.networkIssue(),
  ],
  [
    'a picture that was too slow to send',
    () => Promise.reject(new HttpError('sendTimeout', testRequest())),
    SelfieFailure.networkIssue(),
  ],
])('%s is no saved selfie', async (_, answer, failure) => {
  expect((await save(answer)).result).toEqual(err(failure));
});
