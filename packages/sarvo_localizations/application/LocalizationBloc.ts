/*
 * Takes a language from a start or a choice to the screen. For a choice, its texts are made ready
 * first, then the repository publishes it, and the repository's stream brings it back as
 * selectedLanguageObtained, which sets selectedLocale. Downloads from the back-end run beside this
 * and are not waited for. initLocale has to come first, since it supplies the locales, the
 * application and the version that the other steps read from the state.
 */
import type { IPlatformService } from 'kub_platform';
import type { Subscription } from 'rxjs';
import { Bloc, type Handlers, isEqual } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import type { ILocalizationRepository } from '../domain/ILocalizationRepository.ts';
import { LocaleInfo } from '../domain/LocaleInfo.ts';
import { ensureSupported } from './ensureSupported.ts';
import { initialLocalizationState, LocalizationEvent, type LocalizationState } from './LocalizationState.ts';

/** Chooses the app's language, and fetches the texts that the back-end has for it. */
export class LocalizationBloc extends Bloc<LocalizationEvent, LocalizationState> {
  readonly #repository: ILocalizationRepository;
  readonly #platform: IPlatformService;
  #choices: Subscription | undefined;

  constructor(repository: ILocalizationRepository, platform: IPlatformService) {
    super(initialLocalizationState);
    this.#repository = repository;
    this.#platform = platform;
  }

  protected readonly handlers: Handlers<LocalizationEvent> = {
    initLocale: async ({ supportedLocales, insiderLocales, application }) => {
      const { version } = await this.#platform.getPackageInfo();
      const stored = await this.#repository.loadSelectedLocale();
      const kept = stored ? ensureSupported(stored, supportedLocales, insiderLocales) : undefined;
      // Without its texts the app starts in the language that it has. The choice is kept for the next start.
      const selectedLocale = kept && ((await showTexts(kept)) ? kept : shownLocale());
      // Otherwise a second initLocale would leave two subscriptions, and each choice would be
      // added twice.
      this.#choices?.unsubscribe();
      this.#choices = this.#repository.selectedLocale.subscribe((locale) =>
        this.add(LocalizationEvent.selectedLanguageObtained(locale)),
      );
      // Has to come before #loadTranslations, which reads application, updateVersion and
      // selectedLocale from the state.
      this.patch({
        supportedLocales,
        insiderLocales,
        selectedLocale,
        updateVersion: version,
        application,
      });
      if (selectedLocale) void this.#loadTranslations();
      else {
        // Goes through setLocale with false, so that it is not stored as the customer's choice.
        // With no supported locales it is plain "en".
        const first = supportedLocales[0] ?? new LocaleInfo(this.state.defaultLocale.languageCode);
        this.add(LocalizationEvent.setLocale(first, false));
      }
    },

    setLocale: async ({ locale, isSelectedByUser }) => {
      const { selectedLocale, defaultLocale, supportedLocales, insiderLocales } = this.state;
      if (isEqual(locale, selectedLocale)) return;
      const offered = ensureSupported(locale, supportedLocales, insiderLocales) ?? defaultLocale;
      this.patch({ hasChangeFailed: false });
      // The texts come before the choice: one whose texts fail is neither stored nor published.
      // selectedLocale is not patched here, but follows from the repository's stream.
      if (await showTexts(offered)) await this.#repository.setLocale(offered, isSelectedByUser);
      else this.patch({ hasChangeFailed: true });
    },

    selectedLanguageObtained: async ({ locale }) => {
      if (!(await showTexts(locale))) return;
      this.patch({ selectedLocale: locale });
      void this.#loadTranslations();
    },
  };

  /** Nothing waits for the download: on a slow network the customer could not change the language meanwhile. */
  async #loadTranslations(): Promise<void> {
    const { application, selectedLocale, defaultLocale, updateVersion } = this.state;
    const languageTag = (selectedLocale ?? defaultLocale).toLanguageTag();
    const content = await this.#repository.getLocalization(application, languageTag, updateVersion);
    if (content.isErr()) return;
    // Delivered under the tag that was asked for, so an answer that arrives after another change
    // of language does not pass for the new one's texts.
    Messages.deliver(content.value.contentLanguage, content.value.translations);
    this.patch({ translationsLoadedAt: Date.now() });
  }

  override close(): void {
    this.#choices?.unsubscribe();
    super.close();
  }
}
export const LocalizationBlocToken = token<LocalizationBloc>('LocalizationBloc');

/** False when its texts can't be had: then the app keeps its language. */
function showTexts(locale: LocaleInfo): Promise<boolean> {
  // Passes "vi-VN", though Messages.locale reads "vi_VN" afterwards. Every rejection becomes
  // false, so callers have nothing to catch.
  return Messages.setLocale(locale.toLanguageTag()).then(
    () => true,
    () => false,
  );
}

/**
 * Turns "vi_VN" into vi and VN. A name without an underscore leaves the country undefined, which
 * the constructor of LocaleInfo makes null.
 */
function shownLocale(): LocaleInfo {
  const [language = '', country] = Messages.locale.split('_');
  return new LocaleInfo(language, country);
}
