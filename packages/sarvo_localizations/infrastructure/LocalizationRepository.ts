/*
 * Fetches the texts for one application, version and language, and passes the choice of language
 * on to the storage. A reply goes through attempt, which turns HTTP errors into failures, and then
 * through #read, which checks and unpacks the body. Callers get both kinds of failure as a Result
 * to test.
 */
import { err, ok, type Result } from 'neverthrow';
import type { Observable } from 'rxjs';
import { attempt, byStatus, type HttpResponse } from 'sarvo_http';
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
    // Serves both for HTTP errors other than 304 and 404 and as the failure for whatever else goes
    // wrong in attempt.
    const unexpected = LocalizationFailure.unexpected();
    const reply = await attempt<Pick<HttpResponse, 'body' | 'headers'>, LocalizationFailure>(
      () =>
        this.#api.localizationsApplicationVersionGet({
          application,
          version,
          contentLanguage: languageTag,
          // The empty tag asks for the texts whatever was sent before.
          ifNoneMatch: '',
        }),
      {
        onHttpError: byStatus<LocalizationFailure>(
          { 304: LocalizationFailure.notModified(), 404: LocalizationFailure.notFound() },
          unexpected,
        ),
        unexpected,
        logger: this.#logger,
        message: 'Unexpected error in localization repository',
      },
    );
    // Only a successful reply is read; a failure from attempt passes through unchanged.
    return reply.andThen((content) => this.#read(content, languageTag));
  }

  async loadSelectedLocale(): Promise<LocaleInfo | null> {
    // The stored choice wins. The latest one of this run counts only while nothing is stored, as
    // when the app picked the language by itself.
    return (await this.#storage.getSelectedLocale()) ?? this.#storage.last;
  }

  setLocale(locale: LocaleInfo, isSelectedByUser: boolean): Promise<void> {
    return this.#storage.insertSelectedLocale(locale, isSelectedByUser);
  }

  #read(
    { body, headers }: Pick<HttpResponse, 'body' | 'headers'>,
    contentLanguage: string,
  ): Result<LocalizationContent, LocalizationFailure> {
    // Has to come before the parsing: an empty body is no object, so textsOf would throw and the
    // result would be parseError instead of notFound.
    if (body === null || body === '') return err(LocalizationFailure.notFound());
    try {
      const translations = textsOf(body);
      // The quotes belong to the header's notation: '"abc"' becomes 'abc'. Without the header the
      // tag is empty.
      return ok({ etag: headers.etag?.replaceAll('"', '') ?? '', contentLanguage, translations });
    } catch (error) {
      this.#logger.e('Failed to parse response from server.', error);
      return err(LocalizationFailure.parseError());
    }
  }
}
