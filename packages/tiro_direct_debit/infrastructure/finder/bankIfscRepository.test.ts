/*
 * Feeds the directory repository fixed answers and checks what it makes of them: the order and
 * names of branches, the path it asks for, and failures.
 */
import type { JsonValue } from 'sarvo_http';
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { bankIfscRepository } from './bankIfscRepository.ts';

function directory(body: JsonValue) {
  const { di, backEnd } = testServices(() => ({ body }));
  return { ...bankIfscRepository(di), paths: () => backEnd.mock.calls.map(([{ path }]) => path) };
}

test('branches stand by name, and by their code where they have none; without a code they are of no use', async () => {
  const branch = (ifsc: string | null, name?: string) => ({
    ifsc,
    ...(name && { bank: { branchDetail: { name } } }),
  });
  // Plain character order would put 'baner' last, as small letters follow capitals; the expected
  // order ignores case. 'Adyar' is dropped for want of a code.
  const { getEntries } = directory([
    branch('B2', 'Dadar'),
    branch(null, 'Adyar'),
    branch('C3'),
    branch('A1', 'baner'),
  ]);
  const found = (await getEntries(['BANK', 'MH', 'PUN']))._unsafeUnwrap();
  expect(found.map(({ name, branch }) => [name, branch?.ifsc])).toEqual([
    ['baner', 'A1'],
    ['C3', 'C3'],
    ['Dadar', 'B2'],
  ]);
});

test('whatever is typed as a code, only a branch is asked for', async () => {
  const { getIfscDetails, paths } = directory({});
  await getIfscDetails('../../a/b/c');
  // The slashes are encoded, so the typed text stays one segment of the path.
  expect(paths()).toEqual(['/v1/banks/..%2F..%2Fa%2Fb%2Fc/ifsc']);
});

test('a directory that can not be read is a failure', async () => {
  // The same body answers both calls, and fits neither.
  const { getEntries, getIfscDetails } = directory([{ code: 5 }]);
  expect((await getEntries([])).isErr()).toBe(true);
  expect((await getIfscDetails('TARB0000001')).isErr()).toBe(true);
});
