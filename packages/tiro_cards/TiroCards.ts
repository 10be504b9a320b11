/*
 * Connects the cards to the app through routes, settings, finders and the dashboard's sections.
 * Repositories and screens behind the finders and sections are imported inside callbacks, so
 * registering doesn't load them. The finders' registry must already be in the locator when
 * `registerDependencies` runs, while the store of begun work is looked up only when a finder needs
 * it.
 */
import { KubPlatform } from 'kub_platform';
import { ChildPackage, type ServiceLocator } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { BegunStoreToken, EndFindersToken } from 'sarvo_shared';
import type { CardsSettings } from 'tiro_config';
import { CardSectionsToken } from 'tiro_domain';
import { CardsSettingsToken } from './domain/CardsSettings.ts';
import { callRoutes, cardsRoutes } from './routes.ts';

/** Customers look after their cards, from the first PIN to the replacement, and after the points that these earn. */
export class TiroCards extends ChildPackage {
  readonly name = 'TiroCards';
  readonly #settings: CardsSettings;

  constructor(settings: CardsSettings) {
    super();
    this.#settings = settings;
  }

  /**
   * Worked out at each read. The call routes are there only if the current platform has an
   * address: the call page on the web, the service's base address elsewhere. If it is empty or
   * missing, the card routes stand alone.
   */
  override get routes() {
    const { trueId, videoCallPage } = this.#settings;
    const service = KubPlatform.os === 'web' ? videoCallPage : trueId.prod.baseUrl;
    return service ? [...cardsRoutes, ...callRoutes] : cardsRoutes;
  }

  /** All else comes with the first screen, or with the page of a card account. */
  registerDependencies(locator: ServiceLocator): void {
    locator.registerSingleton(CardsSettingsToken, this.#settings);
    const finders = locator.get(EndFindersToken);
    finders.add('redemption', {
      async list(contractNumber) {
        const { loyaltyRepository } = await import('./infrastructure/loyaltyRepository.ts');
        return loyaltyRepository(locator).getSpent(contractNumber);
      },
    });
    // A new PIN shows nowhere.
    for (const kind of ['card activation', 'card change', 'card limit', 'card replacement'] as const) {
      // The four kinds share one way of asking, and `findCardEnd` gets the begun work itself.
      finders.add(kind, {
        async ask(begun) {
          // The three modules don't depend on each other's loading here, so they are fetched
          // together.
          const [{ findCardEnd }, { changeIncentives }, { cardRepository }] = await Promise.all([
            import('./application/findCardEnd.ts'),
            import('./application/changeIncentives.ts'),
            import('./infrastructure/cardRepository.ts'),
          ]);
          const repository = cardRepository(locator);
          const end = await findCardEnd(repository, begun);
          // Incentives change only after an end was found, and only if the detail is exactly
          // `true`. A missing detail or the text 'true' doesn't count.
          if (end && begun.details.isVirtualCard === true) {
            // Awaited, so the end is given out only after this step is done.
            await changeIncentives({ store: locator.get(BegunStoreToken), repository }, begun);
          }
          return end;
        },
      });
    }
    locator.registerSingleton(CardSectionsToken, async () => {
      const [{ CardSections }, { registerCards }] = await Promise.all([
        import('./presentation/dashboard/CardSections.tsx'),
        import('./registerCards.ts'),
      ]);
      // The order matters: the messages are ready before the cards are registered, and both are
      // done before anybody receives the component.
      await Messages.ready();
      registerCards(locator);
      return CardSections;
    });
  }
}
