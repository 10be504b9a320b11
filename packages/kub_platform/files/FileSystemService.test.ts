import { recordingLogger, testFlags } from 'sarvo_shared_core/testing';
import { expect, it } from 'vitest';
import { FileSystemService } from './FileSystemService.ts';
import type { IFolder } from './IFolder.ts';

/** Refuses to delete a folder that still holds something, as the system does. */
function folderOf(...paths: string[]): IFolder & { readonly paths: string[] } {
  return {
    paths,
    list: async () => [...paths],
    async delete(path) {
      if (paths.some((other) => other.startsWith(`${path}/`))) throw new Error(`${path} is not empty`);
      paths.splice(paths.indexOf(path), 1);
    },
  };
}

it.each([
  [false, []],
  [true, ['a', 'a/b', 'a/b/log.log']],
])('empties the scratch folder, the log aside when employees may send it (%s)', async (isInsider, left) => {
  const folders = {
    temp: folderOf(),
    scratch: folderOf('a', 'a/b', 'a/b/log.log', 'a/c', 'a/c/photo.jpg', 'd'),
  };
  const flags = testFlags(isInsider ? { us_10402_insider_logs: '' } : {}).repository;
  const logger = recordingLogger();
  await new FileSystemService(logger, flags, folders).init();
  expect(folders.scratch.paths).toEqual(left);
  expect(logger.lines).toEqual([]);
});

it('clears everything temporary at sign-out', async () => {
  const folders = { temp: folderOf('temp', 'images', 'images/face.jpg', 'log.log'), scratch: folderOf('x') };
  const flags = testFlags({ us_10402_insider_logs: '' }).repository;
  await new FileSystemService(recordingLogger(), flags, folders).clearTempFolder();
  expect(folders.temp.paths).toEqual(['temp', 'log.log']);
  expect(folders.scratch.paths).toEqual([]);
});
