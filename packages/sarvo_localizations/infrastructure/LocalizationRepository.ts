import { err, ok, type Result } from 'neverthrow';
import type { Observable } from 'rxjs';
import { HttpError, type HttpResponse } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { LocalizationApi } from 'selfcareapi/localizations';
import type { ILocalizationRepository } from '../domain/ILocalizationRepository.ts';
import type { LocaleInfo } from '../domain/LocaleInfo.ts';
import type { LocalizationContent } from '../domain/LocalizationContent.ts';
import { LocalizationFailure } from '../domain/LocalizationFailure.ts';
import type { LocalizationDataStorage } from './LocalizationDataStorage.ts';
import { textsOf } from './textsOf.ts';

export class LocalizationRepository implements ILocalizationRepository {
  readonly #api: LocalizationApi;
  readonly #storage: LocalizationDataStorage;
  readonly #logger: Logger;

  constructor(api: LocalizationApi, storage: LocalizationDataStorage, logger: Logger) {
    this.#api = api;
    this.#storage = storage;
    this.#logger = logger;
  }

  get selectedLocale(): Observable<LocaleInfo> {
    return this.#storage.selected;
  }

  async getLocalization(
    application: string,
    languageTag: string,
    version: string,
  ): Promise<Result<LocalizationContent, LocalizationFailure>> {
    try {
      const reply = await this.#api.localizationsApplicationVersionGet({
        application,
        version,
        contentLanguage: languageTag,
        // The empty tag asks for the texts whatever was sent before.
        ifNoneMatch: '',
      });
      return this.#read(reply, languageTag);
    } catch (error) {
      return err(this.#failure(error));
    }
  }

  async loadSelectedLocale(): Promise<LocaleInfo | null> {
    return (await this.#storage.getSelectedLocale()) ?? this.#storage.last;
  }

  setLocale(locale: LocaleInfo, isSelectedByUser: boolean): Promise<void> {
    return this.#storage.insertSelectedLocale(locale, isSelectedByUser);
  }

  #read(
    { body, headers }: Pick<HttpResponse, 'body' | 'headers'>,
    contentLanguage: string,
  ): Result<LocalizationContent, LocalizationFailure> {
    if (body === null || body === '') return err(LocalizationFailure.notFound());
    try {
      const translations = textsOf(body);
      return ok({ etag: headers.etag?.replaceAll('"', '') ?? '', contentLanguage, translations });
    } catch (error) {
      this.#logger.e('Failed to parse response from server.', error);
      return err(LocalizationFailure.parseError());
    }
  }

  #failure(error: unknown): LocalizationFailure {
    if (!(error instanceof HttpError)) {
      this.#logger.e('Unexpected error in localization repository', error);
      return LocalizationFailure.unexpected();
    }
    if (error.status === 404) return LocalizationFailure.notFound();
    if (error.status === 304) return LocalizationFailure.notModified();
    return LocalizationFailure.unexpected();
  }
}
