/*
 * Runs the service on folders that are mere lists of paths. What is left in the lists shows what
 * was spared, and the number of deletions shows whether folders went whole or piece by piece.
 */
import { recordingLogger, testFlags } from 'sarvo_shared_core/testing';
import { expect, it } from 'vitest';
import { FileSystemService } from './FileSystemService.ts';
import type { IFolder } from './IFolder.ts';

/** Deletes a folder with all that is in it, as the system does. */
class TestFolder implements IFolder {
  /**
   * Counts the calls, not the paths that each one removes.
   */
  deleted = 0;
  paths: readonly string[];

  constructor(...paths: string[]) {
    this.paths = paths;
  }

  async list(depth: 'top' | 'any'): Promise<readonly string[]> {
    // A path without a slash is at the top: of "a", "a/b" and "d", these are "a" and "d".
    return this.paths.filter((path) => depth === 'any' || !path.includes('/'));
  }

  async delete(path: string): Promise<void> {
    // The slash at the end of both makes "a" take "a/b" along, but not a neighbour called "ab".
    this.paths = this.paths.filter((other) => !`${other}/`.startsWith(`${path}/`));
    this.deleted++;
  }
}

// With the flag on, "a" and "a/b" must stay as well, since deleting either would take the log with
// it. "a/c" and "d" hold no log and go.
it.each([
  [false, []],
  [true, ['a', 'a/b', 'a/b/log.log']],
])('empties the scratch folder, the log aside when employees may send it (%s)', async (isInsider, left) => {
  const folders = {
    temp: new TestFolder(),
    scratch: new TestFolder('a', 'a/b', 'a/b/log.log', 'a/c', 'a/c/photo.jpg', 'd'),
  };
  const flags = testFlags(isInsider ? { us_10402_insider_logs: '' } : {}).repository;
  const logger = recordingLogger();
  await new FileSystemService(logger, flags, folders).init();
  expect(folders.scratch.paths).toEqual(left);
  // `init` catches its errors and only logs them, so without this line a failure could pass
  // unnoticed.
  expect(logger.lines).toEqual([]);
});

it('deletes whole folders at sign-out, which the customer waits for', async () => {
  const folders = {
    temp: new TestFolder('temp', 'images', 'images/1', 'images/2'),
    scratch: new TestFolder('a', 'a/1'),
  };
  await new FileSystemService(recordingLogger(), testFlags().repository, folders).clearTempFolder();
  // "images" goes with its two files in one deletion, and so does "a" in the scratch folder. The
  // entry "temp" is spared by its name.
  expect([folders.temp.paths, folders.temp.deleted, folders.scratch.deleted]).toEqual([['temp'], 1, 1]);
});

it('clears everything temporary at sign-out, the log aside', async () => {
  const folders = {
    temp: new TestFolder('temp', 'images', 'images/face.jpg', 'log.log'),
    scratch: new TestFolder('x'),
  };
  const flags = testFlags({ us_10402_insider_logs: '' }).repository;
  await new FileSystemService(recordingLogger(), flags, folders).clearTempFolder();
  // The log lies at the top here, so its folder needs no sparing and "images" goes entirely.
  expect(folders.temp.paths).toEqual(['temp', 'log.log']);
  expect(folders.scratch.paths).toEqual([]);
});
