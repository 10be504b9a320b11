/*
 * Feeds made-up failures straight to the two interceptors that report them, without a client, and
 * compares what the logger and the analytics channel received. Both tables name the kind, the
 * status and the expected result.
 */
import { HttpError, type HttpErrorKind } from 'sarvo_http';
import { testRequest } from 'sarvo_http/testing';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { GAErrorInterceptor } from './GAErrorInterceptor.ts';
import { LoggingInterceptor } from './LoggingInterceptor.ts';

const request = testRequest({ headers: { traceparent: '00-1' } });

/**
 * A status brings a whole response with it; without one the error has none, as with a time-out.
 */
function failure(kind: HttpErrorKind, status?: number): HttpError {
  return new HttpError(kind, request, status ? { response: { request, status, headers: {}, body: '' } } : {});
}

test.each<[HttpErrorKind, status: number | undefined, levels: string]>([
  ['receiveTimeout', undefined, 'e'],
  ['response', 404, 'e wtf'],
  ['cancel', undefined, 'w'],
  ['connection', undefined, 'wtf'],
])('%s %s is logged as %s', (kind, status, levels) => {
  const logger = recordingLogger();
  new LoggingInterceptor(logger).onError(failure(kind, status));
  // The level is what stands before the first colon of a line, so "e wtf" means two lines in that
  // order.
  expect(logger.lines.map((line) => line.split(':', 1)[0]).join(' ')).toBe(levels);
});

test.each<[HttpErrorKind, status: number | undefined, category: string | undefined]>([
  ['sendTimeout', undefined, 'http_error_'],
  ['response', 504, 'http_error_504'],
  ['response', 500, undefined],
  ['connection', undefined, undefined],
])('%s %s is reported to analytics as %s', (kind, status, category) => {
  const trackEvent = vi.fn();
  new GAErrorInterceptor({ trackEvent }).onError(failure(kind, status));
  const properties = { category, action: '00-1', label1: '/loans/{number}' };
  // No category means that the channel must not be called at all: a 500 comes from the back-end
  // itself, while 504 is among the gateway statuses.
  expect(trackEvent.mock.calls).toEqual(category ? [['http_error', properties, 'httpErrorTracking']] : []);
});
