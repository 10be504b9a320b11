/*
 * Holds the chosen locale in memory for this run, publishes it to subscribers, and writes it to
 * the storage once the customer has chosen for themselves. insertSelectedLocale feeds all three,
 * while getSelectedLocale reads only what was stored.
 */
import { asMap, asText, type KubStorageProvider, optional, type StorageReader } from 'kub_storage';
import { type Observable, ReplaySubject } from 'rxjs';
import { LocaleInfo } from '../domain/LocaleInfo.ts';

const key = 'SelectedLocale';

const asLocale: StorageReader<LocaleInfo> = (stored) => {
  const { languageCode, countryCode } = asMap(JSON.parse(asText(stored)));
  return new LocaleInfo(optional(asText)(languageCode), optional(asText)(countryCode));
};

export class LocalizationDataStorage {
  readonly #storage: KubStorageProvider;
  readonly #selected = new ReplaySubject<LocaleInfo>(1);
  #last: LocaleInfo | null = null;
  #isSelectedByUser = false;

  constructor(storage: KubStorageProvider) {
    this.#storage = storage;
  }

  get selected(): Observable<LocaleInfo> {
    return this.#selected;
  }

  /** The latest one of this run, kept or not. */
  get last(): LocaleInfo | null {
    return this.#last;
  }

  getSelectedLocale(): Promise<LocaleInfo | null> {
    return this.#storage.get(key, asLocale);
  }

  async insertSelectedLocale(locale: LocaleInfo, isSelectedByUser: boolean): Promise<void> {
    // Stays true for the rest of the run, so a locale that the app picks after the customer's
    // choice replaces the stored one too.
    this.#isSelectedByUser ||= isSelectedByUser;
    this.#last = locale;
    // Published before the write, so subscribers do not wait for the storage.
    this.#selected.next(locale);
    if (this.#isSelectedByUser) await this.#storage.insert(key, JSON.stringify(locale));
  }
}
