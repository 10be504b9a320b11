/*
 * Empties the app's temporary folders: `init` the scratch folder alone, `clearTempFolder` that one
 * and then the temporary folder. A cached feature flag decides whether log files are spared, and
 * with it how deep the folders are searched. A failure in the scratch folder is logged and goes no
 * further, while one in the temporary folder reaches the caller.
 */
import type { IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { appFolders } from './appFolders';
import type { IFileSystemService } from './IFileSystemService.ts';
import { emptyFolder, type IFolder } from './IFolder.ts';

const logFile = 'log.log';
const scratchFolder = 'temp';

export class FileSystemService implements IFileSystemService {
  readonly #logger: Logger;
  readonly #featureFlags: IFeatureFlagRepository;
  readonly #folders: typeof appFolders;

  constructor(logger: Logger, featureFlags: IFeatureFlagRepository, folders = appFolders) {
    this.#logger = logger;
    this.#featureFlags = featureFlags;
    this.#folders = folders;
  }

  async init(): Promise<void> {
    try {
      await this.#empty(this.#folders.scratch);
    } catch (error) {
      this.#logger.w('Temp directory could not be deleted', error);
    }
  }

  async clearTempFolder(): Promise<void> {
    // Since `init` doesn't throw when emptying fails, the temporary folder still gets its turn.
    await this.init();
    await this.#empty(this.#folders.temp, scratchFolder);
  }

  async #empty(folder: IFolder, keptFolder?: string): Promise<void> {
    // Only employees have one. For others, folders go whole: a customer may be waiting, with thousands of files in them.
    const hasLog = this.#featureFlags.isEnabledCached('us_10402_insider_logs');
    // To spare a log, paths at any depth must be looked at, because deleting a folder would take
    // the log inside with it. Without one, the top entries are enough.
    await emptyFolder(
      folder,
      hasLog ? 'any' : 'top',
      (name) => name === keptFolder || (hasLog && name === logFile),
    );
  }
}
