import type { IPlatformService } from 'kub_platform';
import type { Subscription } from 'rxjs';
import { Bloc, BlocObserver, copyWith, type Handlers, isEqual } from 'sarvo_bloc';
import { type IL10nProvider, type Translations, token } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import type { ILocalizationRepository } from '../domain/ILocalizationRepository.ts';
import { LocaleInfo } from '../domain/LocaleInfo.ts';
import { ensureSupported } from './ensureSupported.ts';
import { initialLocalizationState, LocalizationEvent, type LocalizationState } from './LocalizationState.ts';

/** Chooses the app's language, and hands the packages the texts that the back-end has for it. */
export class LocalizationBloc extends Bloc<LocalizationEvent, LocalizationState> implements IL10nProvider {
  readonly #repository: ILocalizationRepository;
  readonly #platform: IPlatformService;
  readonly #listeners = new Set<(translations: Translations) => void>();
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
      const selectedLocale = stored ? ensureSupported(stored, supportedLocales, insiderLocales) : undefined;
      if (selectedLocale) await showTexts(selectedLocale).catch(BlocObserver.onError);
      this.#choices?.unsubscribe();
      this.#choices = this.#repository.selectedLocale.subscribe((locale) =>
        this.add(LocalizationEvent.selectedLanguageObtained(locale)),
      );
      this.emit(
        copyWith(this.state, {
          supportedLocales,
          insiderLocales,
          selectedLocale,
          updateVersion: version,
          application,
        }),
      );
      if (selectedLocale) void this.#loadTranslations();
      else {
        const first = supportedLocales[0] ?? new LocaleInfo(this.state.defaultLocale.languageCode);
        this.add(LocalizationEvent.setLocale(first, false));
      }
    },

    setLocale: async ({ locale, isSelectedByUser }) => {
      const { selectedLocale, defaultLocale, supportedLocales, insiderLocales } = this.state;
      if (isEqual(locale, selectedLocale)) return;
      const offered = ensureSupported(locale, supportedLocales, insiderLocales) ?? defaultLocale;
      await this.#repository.setLocale(offered, isSelectedByUser);
    },

    selectedLanguageObtained: async ({ locale }) => {
      await showTexts(locale);
      this.emit(copyWith(this.state, { selectedLocale: locale }));
      void this.#loadTranslations();
    },
  };

  addTranslationListener(listener: (translations: Translations) => void): void {
    this.#listeners.add(listener);
  }

  /** Nothing waits for the download: on a slow network the customer could not change the language meanwhile. */
  async #loadTranslations(): Promise<void> {
    const { application, selectedLocale, defaultLocale, updateVersion } = this.state;
    const languageTag = (selectedLocale ?? defaultLocale).toLanguageTag();
    const content = await this.#repository.getLocalization(application, languageTag, updateVersion);
    if (content.isErr()) return;
    const { contentLanguage, translations } = content.value;
    const delivered = {
      language: contentLanguage,
      forPackage: (name: string) => translations.get(name) ?? {},
    };
    for (const listener of this.#listeners) listener(delivered);
    this.emit(copyWith(this.state, { translationsLoadedAt: Date.now() }));
  }

  override close(): void {
    this.#choices?.unsubscribe();
    super.close();
  }
}
export const LocalizationBlocToken = token<LocalizationBloc>('LocalizationBloc');

function showTexts(locale: LocaleInfo): Promise<void> {
  return Messages.setLocale(locale.toLanguageTag());
}
