import { expect, test, vi } from 'vitest';
import { Submission } from './Submission.ts';

test('a double tap sends once, and a customer who has left hears nothing more', async () => {
  const send = vi.fn(async (value: string) => `${value} taken`);
  const submission = new Submission(send);
  expect(await Promise.all([submission.submit('a'), submission.submit('b')])).toEqual(['a taken', undefined]);
  const last = submission.submit('c');
  submission.close();
  expect(await last).toBeUndefined();
  expect(send.mock.calls).toEqual([['a'], ['c']]);
});
