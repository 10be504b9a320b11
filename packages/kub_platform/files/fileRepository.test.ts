/*
 * Checks what fileRepository makes of each outcome of a picker, with a function in place of the
 * real one.
 */
import { err, ok } from 'neverthrow';
import { expect, it } from 'vitest';
import { fileRepository } from './fileRepository.ts';
import type { PickedFile } from './IFileRepository.ts';

const params = {
  allowedFileExtensions: ['jpg'],
  allowedMimeTypes: ['image/jpg'],
  invalidFileNameSymbols: ['/'],
};

// The first case covers two rules: "JPG" passes for "jpg", and the "/" becomes "_".
it.each([
  ['a picture', async () => ({ path: 'blob:1', name: 'a/b.JPG' }), ok({ path: 'blob:1', name: 'a_b.JPG' })],
  ['nothing', async () => null, ok(null)],
  ['something else', async () => ({ path: 'blob:1', name: 'a.exe' }), err('unexpected')],
  ['an error', () => Promise.reject(new Error('no picker')), err('unexpected')],
] as [string, () => Promise<PickedFile | null>, unknown][])('picks %s', async (_, pick, expected) => {
  expect(await fileRepository(pick).getLocalFile(params)).toEqual(expected);
});
