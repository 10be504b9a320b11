/*
 * Runs `SarvoLogger` against its outputs one at a time, with the crash reporter, the console and
 * the disk replaced by fakes. A test writes records through a logger that starts at level `i`,
 * then compares what the fake received with the exact expected text.
 */
import { HttpError, type HttpErrorKind, type HttpRequest } from 'sarvo_http';
import { expect, test, vi } from 'vitest';
import { consoleOutput } from './consoleOutput.ts';
import { crashlyticsOutput } from './crashlyticsOutput.ts';
import { fileOutput } from './fileOutput.ts';
import { SarvoLogger } from './SarvoLogger.ts';

/**
 * The path has the loan's number and `disclosure` has not; the expected texts below show `/loans`
 * alone.
 */
const request = { method: 'GET', path: '/loans/1001', disclosure: { path: '/loans' } } as HttpRequest;
const failure = (kind: HttpErrorKind, status?: number) =>
  new HttpError(kind, request, status ? { response: { request, status, headers: {}, body: null } } : {});

/**
 * Gives the lines that would travel with the next report, and the recorded errors as "reason:
 * text".
 */
function report(write: (logger: SarvoLogger) => void) {
  const reporter = {
    setCollectionEnabled: async () => {},
    log: vi.fn(),
    recordError: vi.fn(),
    setUserIdentifier: () => {},
    setCustomKey: () => {},
  };
  write(new SarvoLogger('i', crashlyticsOutput(reporter)));
  const recorded = reporter.recordError.mock.calls.map(([{ text }, reason]) => `${reason}: ${text}`);
  return { lines: reporter.log.mock.calls.flat(), recorded };
}

test('records from information on travel with the next crash report', () => {
  const { lines, recorded } = report((logger) => {
    logger.d('hidden');
    logger.i('started');
    logger.w('slow', new Error('x'));
    // Without an error even the most severe record is a line only, so `recorded` stays empty.
    logger.wtf('no error');
  });
  expect(lines).toEqual(['[I]  started', '[W]  slow  ERROR: Error: x', '[WTF]  no error']);
  expect(recorded).toEqual([]);
});

test.each([
  [new TypeError('x'), ['Broken: TypeError: x']],
  [failure('receiveTimeout'), ['Broken: HttpError: receiveTimeout: GET /loans']],
  [failure('response', 503), ['Broken: HttpError: response 503: GET /loans']],
  [failure('response', 404), []],
  [failure('cancel'), []],
])('of the most severe records, faults and outages are reported: %s', (error, expected) => {
  expect(report((logger) => logger.wtf('Broken', error))).toEqual({ lines: [], recorded: expected });
});

test('nobody finds what a failed request carried in the console', () => {
  const write = vi.spyOn(console, 'error').mockImplementation(() => {});
  new SarvoLogger('i', consoleOutput).e('Not signed in', failure('response', 401));
  // `consoleOutput` writes the stack, which goes on after the message, so the pattern is tied to
  // the beginning only.
  expect(write.mock.lastCall).toEqual([
    'Not signed in',
    expect.stringMatching(/^HttpError: response 401: GET \/loans/),
  ]);
  write.mockRestore();
});

test('the log file has the records in order, and does without one that could not be written', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  let text = '';
  const append = vi.fn(async (line: string) => {
    // The first write takes longest. Were the writes not in turn, "third" would reach `text`
    // before "first".
    await new Promise((resolve) => setTimeout(resolve, line.includes('first') ? 5 : 0));
    if (line.includes('second')) throw new Error('disk full');
    text += line;
  });
  const logger = new SarvoLogger('i', fileOutput({ path: '', append }));
  for (const message of ['first', 'second', 'third']) logger.i(message);
  // The logger gives no promise to wait for, so the test looks at the text until both lines are
  // there.
  await vi.waitFor(() => expect(text).toBe('[I]  first\n[I]  third\n'));
  expect(warn).toHaveBeenCalledOnce();
  warn.mockRestore();
});
