import { findLocale, type LocaleName } from './locales.ts';
import type { PackageTexts } from './PackageTexts.ts';

/**
 * The texts of the whole app. A package's catalogue loads when its accessor is first imported,
 * which happens with the package's first screen, and again when the customer chooses another locale.
 */
class MessageLookup {
  readonly #packages = new Set<PackageTexts>();
  readonly #delivered = new Map<LocaleName, Readonly<Record<string, string>>>();
  readonly #listeners = new Set<() => void>();
  #locale: LocaleName = 'vi_VN';
  #wanted: LocaleName = this.#locale;
  #version = 0;
  #showsKeys = false;

  get locale(): LocaleName {
    return this.#locale;
  }

  /** For the developer's eye: properties show their keys in place of their texts. */
  get showsKeys(): boolean {
    return this.#showsKeys;
  }

  /** Counts up whenever a text may read differently. */
  get version(): number {
    return this.#version;
  }

  /** Tells a listener whenever a text may read differently, until the answer is called. */
  readonly subscribe = (listener: () => void): (() => void) => {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  };

  add(texts: PackageTexts): void {
    this.#packages.add(texts);
  }

  /**
   * Waits until every accessor imported so far has its texts or failed to get them. Only who reads
   * one of the missing texts fails then, so that one package's catalogue stops no other's screen.
   */
  async ready(): Promise<void> {
    await Promise.allSettled([...this.#packages].map((texts) => texts.load(this.#locale)));
  }

  /** Changes the language once all its texts are here, so that no screen shows two. Without them, nothing changes. */
  async setLocale(name: string): Promise<void> {
    const locale = findLocale(name);
    if (locale === undefined) return;
    this.#wanted = locale;
    // Screens that open meanwhile bring more.
    while ([...this.#packages].some((texts) => !texts.has(locale))) {
      await Promise.all([...this.#packages].map((texts) => texts.load(locale)));
    }
    if (this.#wanted !== locale || this.#locale === locale) return;
    this.#locale = locale;
    this.#change();
  }

  /** Keeps the texts that the back-end has for a language, by whole key; they go before the built-in ones. */
  deliver(language: string, texts: Readonly<Record<string, string>>): void {
    const locale = findLocale(language);
    if (locale === undefined) return;
    this.#delivered.set(locale, texts);
    this.#change();
  }

  delivered(key: string): string | undefined {
    return this.#delivered.get(this.#locale)?.[key] || undefined;
  }

  /** Whether a text is the app's own. Names, numbers and messages are not. */
  isOwn(text: string): boolean {
    const delivered = Object.values(this.#delivered.get(this.#locale) ?? {});
    return (
      delivered.includes(text) || [...this.#packages].some((texts) => texts.includes(this.#locale, text))
    );
  }

  toggleShowKeys(): void {
    this.#showsKeys = !this.#showsKeys;
    this.#change();
  }

  #change(): void {
    this.#version++;
    for (const listener of [...this.#listeners]) listener();
  }
}

export const Messages = new MessageLookup();
