/*
 * Checks that `RecordLog` rebuilds its records from the lines of a text file, survives a torn last
 * line and rewrites a file grown too long. What counts is the state after opening the same file
 * again.
 */
import { describe, expect, it } from 'vitest';
import { MemoryFile } from '../testing/fakes.ts';
import { RecordLog } from './RecordLog.ts';

describe('a file of records', () => {
  it('reads what an earlier release wrote: a heading, then a line a change', async () => {
    const file = new MemoryFile(
      [
        '{"version":1}',
        '{"key":"a","value":1}',
        '{"key":"b","value":{"x":[true]}}',
        '{"key":"c","value":"c"}',
        '{"key":"a","value":2}',
        '{"key":"c","deleted":true}',
        '{"key":"a","value":3,"store":"other"}',
        '',
      ].join('\n'),
    );
    const log = await RecordLog.open(file);
    expect(Object.fromEntries(log.records)).toEqual({ a: 2, b: { x: [true] } });
  });

  it('loses only the line that a crash cut short', async () => {
    // The half line has no line break, so the one that `write` puts first keeps `c` from being
    // glued to it.
    const file = new MemoryFile('{"key":"a","value":1}\n{"key":"b","val');
    await (await RecordLog.open<number>(file)).write(new Map([['c', 3]]));
    expect(Object.fromEntries((await RecordLog.open(file)).records)).toEqual({ a: 1, c: 3 });
  });

  it('does not grow for ever', async () => {
    const file = new MemoryFile();
    const log = await RecordLog.open<string>(file);
    // Each write adds about 20,000 characters. The tenth passes the limit of 200,000, and the file
    // shrinks to one line.
    for (let count = 0; count < 50; count++) await log.write(new Map([['queue', `${count}`.padEnd(20_000)]]));
    expect(file.text.length).toBeLessThan(250_000);
    expect((await RecordLog.open<string>(file)).records.get('queue')?.trim()).toBe('49');
  });
});
