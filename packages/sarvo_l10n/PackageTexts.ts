import type { LocaleName } from './locales.ts';

type Catalogue = Readonly<Record<string, string>>;
export type CatalogueLoaders = Record<LocaleName, () => Promise<{ readonly default: Catalogue }>>;

interface Message {
  /** The key without the package's name. */
  readonly key: string;
  readonly text: string;
}

/** One package's catalogues, by locale, each loaded once. */
export class PackageTexts {
  readonly #name: string;
  readonly #loaders: CatalogueLoaders;
  readonly #loading = new Map<LocaleName, Promise<void>>();
  readonly #loaded = new Map<LocaleName, ReadonlyMap<string, Message>>();
  readonly #failures = new Map<LocaleName, unknown>();

  constructor(name: string, loaders: CatalogueLoaders) {
    this.#name = name;
    this.#loaders = loaders;
  }

  load(locale: LocaleName): Promise<void> {
    const loading = this.#loading.get(locale) ?? this.#fetch(locale);
    this.#loading.set(locale, loading);
    return loading;
  }

  has(locale: LocaleName): boolean {
    return this.#loaded.has(locale);
  }

  /** Throws what kept the locale's catalogue away: no screen may show a program's name for a text. */
  find(locale: LocaleName, member: string): Message | undefined {
    const messages = this.#loaded.get(locale);
    if (messages) return messages.get(member);
    throw (
      this.#failures.get(locale) ?? new Error(`The texts of ${this.#name} in ${locale} are not loaded yet`)
    );
  }

  /** Whether it is one of the texts, word for word. */
  includes(locale: LocaleName, text: string): boolean {
    return [...(this.#loaded.get(locale)?.values() ?? [])].some((message) => message.text === text);
  }

  async #fetch(locale: LocaleName): Promise<void> {
    try {
      const load = this.#loaders[locale];
      // One lost call keeps no screen away.
      const { default: catalogue } = await load().catch(load);
      this.#loaded.set(
        locale,
        new Map(Object.entries(catalogue).map(([key, text]) => [memberName(key), { key, text }])),
      );
    } catch (error) {
      this.#loading.delete(locale); // The next call tries again.
      this.#failures.set(locale, error);
      throw error;
    }
  }
}

/** "otp_wrong__try_again" is read as `otpWrongTryAgain`. */
export function memberName(key: string): string {
  return key.replace(/^_+/, '').replace(/[^A-Za-z0-9]+(.)/g, (_, letter: string) => letter.toUpperCase());
}
