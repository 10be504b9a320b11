// @vitest-environment node
import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { err, ok } from 'neverthrow';
import { Failure, now, toIsoText } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import type { IDiagnosticsRepository } from 'tiro_tracking';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { JourneyReports } from './JourneyReports.ts';

// The two-day limit is measured against Date.now(), so the clock has to be one the test can move.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('the first failure of two days is sent once, and kept until it has arrived', async () => {
  let failures = 0;
  // Numbers each collection, so that the user name tells which call a report came from.
  const getLogs = async () => ok({ createdAt: toIsoText(now()), userName: `failure ${++failures}` } as never);
  // The first sending fails and later ones succeed, which shows whether a report outlives a failed
  // attempt.
  const sendLogs = vi
    .fn<IDiagnosticsRepository['sendLogs']>(async () => ok())
    .mockResolvedValueOnce(err(Failure('unexpected')));
  const reports = new JourneyReports({
    storage: new ReactiveInMemoryStorageProvider(recordingLogger()),
    diagnostics: { getLogs, sendLogs },
    flags: { hasFeatureFlag: async () => ok(true) },
    logger: recordingLogger(),
  });
  // Moves on from the present faked time, so successive calls add up.
  const pass = (hours: number) => vi.setSystemTime(Date.now() + hours * 60 * 60 * 1000);

  expect(await reports.prepare()).toBe(true);
  pass(1);
  expect(await reports.prepare()).toBe(true);
  expect((await reports.send()).isOk()).toBe(false);
  expect((await reports.send()).isOk()).toBe(true);
  // One hour later the second prepare found the kept report and collected no new one, so the name
  // is still that of the first.
  expect(sendLogs).toHaveBeenLastCalledWith(expect.objectContaining({ userName: 'failure 1' }));
  // The sending is now 47 hours old, within the 48, so nothing is offered.
  pass(47);
  expect(await reports.prepare()).toBe(false);
  // 49 hours after the sending the limit has passed and a new failure counts.
  pass(2);
  expect(await reports.prepare()).toBe(true);
});
