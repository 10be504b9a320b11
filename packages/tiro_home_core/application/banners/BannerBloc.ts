/*
 * Loads one banner of a given kind and keeps its image and link. A refresh loads it while there is
 * none, a return does so if the last request failed, and a new language replaces it in either
 * case. The state tells the view whether to show a banner, while `#isMissing` remembers privately
 * whether asking again on return makes sense.
 */
import { filter, merge, Subscription } from 'rxjs';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import type { BannerCtaType } from '../../domain/ContentBanner.ts';
import type { HomeEvents } from '../../domain/HomeEvents.ts';
import type { ContentBannerRepository } from '../../infrastructure/contentBannerRepository.ts';

interface BannerState {
  readonly isLoading: boolean;
  /** There is no banner, or it could not be had. */
  readonly isError: boolean;
  readonly bannerImageUrl: string | undefined;
  readonly bannerLink: string | undefined;
}

export const BannerEvent = union('BannerEvent', {
  initLoading: () => ({}),
  /** In another language. */
  loadAnew: () => ({}),
});
export type BannerEvent = CaseOf<typeof BannerEvent>;

interface BannerServices {
  readonly repository: ContentBannerRepository;
  readonly ctaType: BannerCtaType;
  readonly events: Pick<HomeEvents, 'refreshed' | 'returned' | 'languageChanged'>;
}

/** The one banner of its kind. Once there, it stays until the customer chooses another language. */
export class BannerBloc extends Bloc<BannerEvent, BannerState> {
  readonly #services: BannerServices;
  readonly #refreshes = new Subscription();
  /**
   * Narrower than `isError`: an empty reply sets `isError` but not this, so a customer who returns
   * does not cause another request for a banner that does not exist.
   */
  #isMissing = false;

  constructor(services: BannerServices) {
    super(
      record('BannerState', {
        isLoading: true,
        isError: false,
        bannerImageUrl: undefined,
        bannerLink: undefined,
      }),
    );
    this.#services = services;
    const { refreshed, returned, languageChanged } = services.events;
    // Checked at each return, so one successful reply ends these retries.
    const missed = returned.pipe(filter(() => this.#isMissing));
    this.#refreshes.add(merge(refreshed, missed).subscribe(() => this.add(BannerEvent.initLoading())));
    this.#refreshes.add(languageChanged.subscribe(() => this.add(BannerEvent.loadAnew())));
  }

  protected readonly handlers: Handlers<BannerEvent> = {
    // With an image on show a refresh does nothing; after an empty or failed reply it asks again.
    initLoading: () => (this.state.bannerImageUrl === undefined ? this.#load() : undefined),
    // Skips the check above, because the banner on show is in the former language.
    loadAnew: () => this.#load(),
  };

  async #load(): Promise<void> {
    const { repository, ctaType } = this.#services;
    await this.during('isLoading', async () => {
      const reply = await repository.getContentBanners(ctaType);
      this.#isMissing = reply.isErr();
      // The first banner counts and further ones are ignored. A failure is read as an empty list,
      // so `isError` becomes true and both addresses undefined, even if a banner was there before
      // a change of language.
      const [banner] = reply.unwrapOr([]);
      return { isError: banner === undefined, bannerImageUrl: banner?.image.url, bannerLink: banner?.link };
    });
  }

  override close(): void {
    this.#refreshes.unsubscribe();
    super.close();
  }
}
/**
 * Two tokens for one class, so that two banners can live side by side, each with its own state.
 */
export const GamesBannerBlocToken = token<BannerBloc>('GamesBannerBloc');
export const PosLoanBannerBlocToken = token<BannerBloc>('PosLoanBannerBloc');
