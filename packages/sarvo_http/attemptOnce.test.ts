import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { attemptOnce, isUnanswered } from './attemptOnce.ts';
import { HttpError, type HttpErrorKind } from './HttpError.ts';
import { testRequest } from './testing/testClient.ts';

const request = testRequest({ method: 'POST' });
const broken = (kind: HttpErrorKind) => new HttpError(kind, request);
const answered = (status: number) =>
  new HttpError('response', request, { response: { request, status, headers: {}, body: '' } });

/** Whether the device is connected before the order goes out, and after it failed. */
type Connection = readonly [before: boolean, after: boolean];
const online: Connection = [true, true];

test.each<[Error, Connection, 'refused' | 'unanswered']>([
  [answered(400), online, 'refused'],
  [answered(401), online, 'refused'],
  [answered(409), online, 'refused'],
  [answered(429), online, 'refused'],
  [answered(499), online, 'refused'],
  [answered(302), online, 'unanswered'],
  [answered(408), online, 'unanswered'],
  [answered(500), online, 'unanswered'],
  [answered(502), online, 'unanswered'],
  [answered(504), online, 'unanswered'],
  [broken('connectTimeout'), online, 'unanswered'],
  [broken('sendTimeout'), online, 'unanswered'],
  [broken('receiveTimeout'), online, 'unanswered'],
  [broken('cancel'), online, 'unanswered'],
  [broken('other'), online, 'unanswered'],
  [new TypeError('The reply can’t be read'), online, 'unanswered'],
  [broken('connection'), online, 'unanswered'],
  [broken('connection'), [true, false], 'unanswered'],
  [broken('connection'), [false, true], 'unanswered'],
  [broken('connection'), [false, false], 'refused'],
  [broken('receiveTimeout'), [false, false], 'unanswered'],
])(
  'an order that ends with "%s" while connected before and after: %j, is %s',
  async (error, connection, end) => {
    const isOnline = [...connection];
    vi.stubGlobal('navigator', {
      get onLine() {
        return isOnline.shift();
      },
    });
    const result = await attemptOnce(() => Promise.reject(error), {
      unexpected: 'refused',
      logger: recordingLogger(),
      message: '',
    });
    const failure = result._unsafeUnwrapErr();
    expect(typeof failure === 'object' && isUnanswered(failure) ? 'unanswered' : failure).toBe(end);
  },
);
