import type { ILegalConsent } from 'tiro_home_core';
import { entryPoints } from '../domain/entryPoints.ts';
import type { DatascoreStorage } from '../infrastructure/DatascoreStorage.ts';
import type { DataScoreRepository } from '../infrastructure/dataScoreRepository.ts';

/** Home asks on the first start, when the back-end says so, and every 30 days. */
export class LegalConsent implements ILegalConsent {
  readonly #repository: Pick<DataScoreRepository, 'isConsentMissing'>;
  readonly #storage: Pick<DatascoreStorage, 'isFirstStart' | 'isLastCheckOld'>;

  constructor(
    repository: Pick<DataScoreRepository, 'isConsentMissing'>,
    storage: Pick<DatascoreStorage, 'isFirstStart' | 'isLastCheckOld'>,
  ) {
    this.#repository = repository;
    this.#storage = storage;
  }

  async isDue(): Promise<boolean> {
    if (await this.#storage.isFirstStart()) return true;
    // A check that fails asks for nothing.
    if ((await this.#repository.isConsentMissing(entryPoints.homepage)).unwrapOr(false)) return true;
    return this.#storage.isLastCheckOld();
  }
}
