import type { IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { appFolders } from './appFolders';
import type { IFileSystemService } from './IFileSystemService.ts';
import { emptyFolder } from './IFolder.ts';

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
      await emptyFolder(this.#folders.scratch, (name) => this.#isLogKept(name));
    } catch (error) {
      this.#logger.w('Temp directory could not be deleted', error);
    }
  }

  async clearTempFolder(): Promise<void> {
    await this.init();
    await emptyFolder(this.#folders.temp, (name) => name === scratchFolder || this.#isLogKept(name));
  }

  #isLogKept(name: string): boolean {
    return name === logFile && this.#featureFlags.isEnabledCached('us_10402_insider_logs');
  }
}
