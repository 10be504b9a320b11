import { merge } from 'rxjs';
import { Cubit, record } from 'sarvo_bloc';
import { type CurrentUser, CustomerRequest, type IFeatureFlagRepository, isGuest } from 'sarvo_shared_core';
import type { HomeEvents } from 'tiro_home_core';
import { startPointOf } from '../domain/banners/journeyStartPoints.ts';
import type { OfferBannerData } from '../domain/banners/OfferBannerData.ts';
import type { OfferBannerRepository } from '../infrastructure/offerBannerRepository.ts';

interface Services {
  readonly events: HomeEvents;
  readonly flags: Pick<IFeatureFlagRepository, 'hasFeatureFlag'>;
  readonly offers: Pick<OfferBannerRepository, 'getOfferBanners'>;
  /** Gets a token that says who the customer is by now. */
  readonly refreshClaims: () => Promise<unknown>;
}

interface OfferBannersState extends OfferBannerData {
  readonly isLoading: boolean;
  /** The offers could not be had. Those of before stay. */
  readonly isError: boolean;
  /** Whether analytics are to hear of the list of offers once the customer sees it. */
  readonly tracksOffers: boolean;
  /** The same for the income offer where it stands by itself. */
  readonly tracksIncomeOffer: boolean;
}

const shortestPause = 2_000;
const claimsPause = 5_000;
const overloadPause = 60_000;
const mostRefreshes = 5;

const untold = { tracksOffers: true, tracksIncomeOffer: true };
const nothing: OfferBannersState = record('OfferBannersState', {
  incomeOffer: undefined,
  loanOffers: [],
  isLoading: true,
  isError: false,
  ...untold,
});

/** The loans that the customer can apply for. It lives as long as the app. */
export class OfferBannerBloc extends Cubit<OfferBannersState> {
  readonly #services: Services;
  readonly #request = new CustomerRequest();
  #user: CurrentUser | undefined;
  #startedAt = 0;
  #refreshes = 0;
  #later: ReturnType<typeof setTimeout> | undefined;

  constructor(services: Services) {
    super(nothing);
    this.#services = services;
    const { customer, opened, refreshed, returned, languageChanged } = services.events;
    customer.subscribe((user) => {
      this.#user = user;
      this.#refreshes = 0;
      this.#request.forget();
      this.emit(nothing);
      this.#load();
    });
    merge(opened, returned).subscribe(() => this.trackAgain());
    merge(opened, returned, refreshed).subscribe(() => {
      if (Date.now() - this.#startedAt >= shortestPause) this.#load();
    });
    languageChanged.subscribe(() => this.#load());
  }

  /** Analytics hear of offers once after each time that home or the loans are opened, or that there are others. */
  trackAgain(): void {
    this.patch(untold);
  }

  /** Analytics have heard of it. */
  tracked(what: keyof typeof untold): void {
    this.patch({ [what]: false });
  }

  /** The customer wants to see offers that could not be had. */
  retry(): void {
    this.patch({ isLoading: true, isError: false });
    this.#load();
  }

  /** What is shown stays until there is something new. */
  #load(): void {
    const { flags, offers } = this.#services;
    clearTimeout(this.#later);
    this.#startedAt = Date.now();
    const request = async () =>
      (await flags.hasFeatureFlag('f_62872_offer_banner')).unwrapOr(false)
        ? offers.getOfferBanners()
        : undefined;
    this.#request.start(request, (reply) => {
      if (reply?.isOk()) return this.#show(reply.value);
      this.patch({ isLoading: false, isError: reply?.isErr() ?? false });
      if (reply?.isErr() && reply.error.case === 'rtdm') this.#loadAfter(overloadPause);
    });
  }

  #show({ incomeOffer, loanOffers }: OfferBannerData): void {
    const isKnown = this.#user !== undefined && !isGuest(this.#user);
    const forKnown = loanOffers.filter((it) => startPointOf(it.journeyStartPoint)?.target !== 'signUp');
    // The back-end takes the customer for a guest until their token says otherwise.
    if (isKnown && forKnown.length < loanOffers.length && this.#refreshes < mostRefreshes) {
      this.#refreshes++;
      this.#loadAfter(claimsPause, this.#services.refreshClaims);
      if (forKnown.length === 0) return;
    } else {
      this.#refreshes = 0;
      // There are offers for them, but they can't be had.
      if (isKnown && loanOffers.length > 0 && forKnown.length === 0 && !incomeOffer) {
        this.patch({ isLoading: false, isError: true });
        return;
      }
    }
    const shown = { incomeOffer, loanOffers: isKnown ? forKnown : loanOffers };
    if (idsOf(shown) !== idsOf(this.state)) this.trackAgain();
    this.patch({ ...shown, isLoading: false, isError: false });
  }

  #loadAfter(pause: number, prepare?: () => Promise<unknown>): void {
    const user = this.#user;
    this.#later = setTimeout(async () => {
      await prepare?.();
      if (this.#user === user) this.#load();
    }, pause);
  }
}

/** The same offers in another order are no others. */
const idsOf = ({ incomeOffer, loanOffers }: OfferBannerData) =>
  [incomeOffer?.offerId, ...loanOffers.map(({ offerId }) => offerId).sort()].join();
