import { filter, merge, Subscription } from 'rxjs';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import type { BannerCtaType } from 'tiro_domain';
import type { HomeEvents } from '../../domain/HomeEvents.ts';
import type { ContentBannerRepository } from '../../infrastructure/contentBannerRepository.ts';

interface BannerState {
  readonly isLoading: boolean;
  /** There is no banner, or it could not be had. */
  readonly isError: boolean;
  readonly bannerImageUrl: string | undefined;
  readonly bannerLink: string | undefined;
}

export const BannerEvent = union('BannerEvent', { initLoading: () => ({}) });
export type BannerEvent = CaseOf<typeof BannerEvent>;

interface BannerServices {
  readonly repository: ContentBannerRepository;
  readonly ctaType: BannerCtaType;
  readonly events: Pick<HomeEvents, 'refreshed' | 'returned'>;
}

/** The one banner of its kind. Once there, it stays until the customer chooses another language. */
export class BannerBloc extends Bloc<BannerEvent, BannerState> {
  readonly #services: BannerServices;
  #refreshes = Subscription.EMPTY;
  /** None where the banner could not be had. */
  #locale: string | undefined = Messages.locale;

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
    const { refreshed, returned } = services.events;
    const isDue = returned.pipe(filter(() => this.#locale !== Messages.locale));
    this.#refreshes = merge(refreshed, isDue).subscribe(() => this.add(BannerEvent.initLoading()));
  }

  protected readonly handlers: Handlers<BannerEvent> = {
    initLoading: async () => {
      if (this.state.bannerImageUrl !== undefined && this.#locale === Messages.locale) return;
      this.#locale = Messages.locale;
      const { repository, ctaType } = this.#services;
      await this.during('isLoading', async () => {
        const reply = await repository.getContentBanners(ctaType);
        if (reply.isErr()) this.#locale = undefined;
        const [banner] = reply.unwrapOr([]);
        return {
          isError: banner === undefined,
          bannerImageUrl: banner?.image.url,
          bannerLink: banner?.link,
        };
      });
    },
  };

  override close(): void {
    this.#refreshes.unsubscribe();
    super.close();
  }
}
export const GamesBannerBlocToken = token<BannerBloc>('GamesBannerBloc');
export const PosLoanBannerBlocToken = token<BannerBloc>('PosLoanBannerBloc');
