/*
 * Turns what happens around home (a new customer, home opening or being returned to, another
 * language, filled spots) into events, whose handlers patch one state and start the loads. Replies
 * come back as events too, so the state changes only in handlers. Each load has its own guard
 * against replies that are out of date: requests per customer for widgets and consent, a
 * latest-only check for banners. A list of widgets that comes after the built-in dashboard is put
 * aside until home next opens or is returned to.
 */
import { interval, Subscription } from 'rxjs';
import { after, type Handlers, onlyLatest, ScheduledBloc } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import { CustomerRequest, type IFeatureFlagRepository, isGuest } from 'sarvo_shared_core';
import type { SasCollector } from 'sas_collector';
import type { TiroTrackingService } from 'tiro_tracking';
import type { ContentBanner } from '../../domain/ContentBanner.ts';
import type { UserWidget } from '../../domain/dashboard.ts';
import { defaultWidgets } from '../../domain/dashboardIds.ts';
import type { HomeEvents } from '../../domain/HomeEvents.ts';
import type { ILegalConsent } from '../../domain/ILegalConsent.ts';
import type { ContentBannerRepository } from '../../infrastructure/contentBannerRepository.ts';
import type { UserWidgetsRepository } from '../../infrastructure/userWidgetsRepository.ts';
import { HomeEvent, type HomeState, initialHomeState } from './HomeState.ts';
import { eventsOfSpot } from './spots.ts';

interface HomeServices {
  readonly events: HomeEvents;
  readonly widgets: Pick<UserWidgetsRepository, 'getUserWidgets'>;
  readonly banners: Pick<ContentBannerRepository, 'getContentBanners'>;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  readonly tracking: Pick<TiroTrackingService, 'trackViewEvent' | 'trackHomeDashboardEvent'>;
  readonly spots: Pick<SasCollector, 'spotEvents'> | undefined;
  readonly consent: ILegalConsent | undefined;
}

const spotsFlag = 'f_54181_sas_hero_banner';
/** Spots are filled anew every three minutes. */
const spotsPeriod = 180_000;
/**
 * Ends a refresh where spots are on, since no reply would end it there.
 */
const shortestRefresh = 1_000;
/**
 * Ends a refresh whose banners do not arrive.
 */
const longestRefresh = 5_000;
/** Nobody looks at an empty page for longer: the built-in dashboard comes then. */
const longestWaitForList = 3_000;
/** Promotions are the same for everybody: they stay when a guest signs in. */
const freshFor = 60_000;

/** What the dashboard shows, for the customer who is looking. It lives as long as the app. */
export class HomeBloc extends ScheduledBloc<HomeEvent, HomeState> {
  readonly #services: HomeServices;
  readonly #sources = new Subscription();
  readonly #widgetsRequest = new CustomerRequest();
  readonly #consentRequest = new CustomerRequest();
  /** The back-end's list could not be had. */
  #hasNoList = false;
  /** Came when the built-in dashboard was there. Nothing moves under the customer's fingers. */
  #lateList: readonly UserWidget[] | undefined;
  /**
   * Stops the running wait for the list. It does nothing until the first load, so it can be called
   * at any time.
   */
  #endWaitForList = () => {};
  readonly #beginBanners = onlyLatest();
  /**
   * Zero makes the first opening find the banners out of date.
   */
  #bannersLoadedAt = 0;
  #hasNoBanners = false;

  constructor(services: HomeServices) {
    super(initialHomeState);
    this.#services = services;
    const { events, spots } = services;
    this.#sources.add(events.customer.subscribe((user) => this.add(HomeEvent.userProfileObtained(user))));
    this.#sources.add(events.opened.subscribe(() => this.add(HomeEvent.initHome())));
    this.#sources.add(
      events.returned.subscribe(() => {
        this.#showLateList();
        // Only a list that failed is fetched again on a return, and not while a request is under
        // way.
        if (this.#hasNoList && !this.#widgetsRequest.isRunning) this.#loadUserWidgets();
        if (this.#hasNoBanners) this.add(HomeEvent.loadBanners());
      }),
    );
    this.#sources.add(events.languageChanged.subscribe(() => this.add(HomeEvent.loadBanners())));
    // Everything below needs the collector, so subscriptions that do not depend on it have to
    // stand above.
    if (spots === undefined) return;
    this.#sources.add(spots.spotEvents.subscribe((event) => this.#followSpot(event)));
    this.#sources.add(
      interval(spotsPeriod).subscribe(() => {
        if (this.#areSpotsOn) this.add(HomeEvent.setBannerState(undefined, false));
      }),
    );
  }

  protected readonly handlers: Handlers<HomeEvent> = {
    initHome: () => {
      // Each opening takes the question back, until the check below says again that it is due.
      this.patch({ showRegularLegalConsentCheck: false });
      this.#showLateList();
      // Home opens right after a sign-in, which has asked already.
      if (!this.#widgetsRequest.isRunning) this.#loadUserWidgets();
      // Banners loaded 30 seconds ago stay, those from 61 seconds ago are fetched again.
      if (Date.now() > this.#bannersLoadedAt + freshFor) this.add(HomeEvent.loadBanners());
      if (this.#services.flags.isEnabledCached('us_44941_homescreen_legal_check')) {
        this.add(HomeEvent.checkRegularLegalConsent());
      }
    },

    userProfileObtained: ({ user }) => {
      // The order matters. The old request and its late list go first, so that neither reaches the
      // new customer. The patch comes before the load, which reads the user from the state, and
      // empties the widgets, without which the built-in dashboard would not step in after three
      // seconds.
      this.#widgetsRequest.forget();
      this.#lateList = undefined;
      this.patch({ userProfileModel: user, widgets: [], bannerState: initialHomeState.bannerState });
      this.#loadUserWidgets();
    },

    userWidgetsLoaded: ({ widgets }) => this.patch({ widgets }),

    loadBanners: async () => {
      // Cleared as the load begins, so that a return in the meantime does not start another.
      this.#hasNoBanners = false;
      // Spots are filled by themselves: the customer only has to see that the pull did something.
      if (this.#areSpotsOn) return this.addScheduled(HomeEvent.refreshingFinished(), shortestRefresh);
      // Those in the language of before may come later.
      const isLatest = this.#beginBanners();
      void this.#services.banners.getContentBanners('homepageMain').then((banners) => {
        // A failure becomes undefined, which bannersLoaded keeps apart from a successful reply
        // without banners.
        if (isLatest()) this.add(HomeEvent.bannersLoaded(banners.unwrapOr(undefined)));
      });
    },

    /** Banners that could not be had anew stay as they are. */
    bannersLoaded: ({ banners: loaded }) => {
      this.#hasNoBanners = loaded === undefined;
      const banners = loaded ?? this.state.contentBanners;
      // Has to look at the state before the patch: views are reported when the first banners
      // appear, not each time shown ones are replaced.
      if (this.state.contentBanners.length === 0) this.#trackBanners(banners);
      // An empty list does not start the minute of freshness. Banners that were kept after a
      // failure do, but #hasNoBanners still has them fetched on the next return.
      if (banners.length > 0) this.#bannersLoadedAt = Date.now();
      this.patch({ contentBanners: banners, areBannersLoading: false });
      this.add(HomeEvent.refreshingFinished());
    },

    checkRegularLegalConsent: () => {
      const user = this.state.userProfileModel;
      const { consent } = this.#services;
      if (consent === undefined || user === undefined || isGuest(user)) return;
      // What home shows does not wait for it.
      this.#consentRequest.start(
        () => consent.isDue(),
        (isDue) => isDue && this.add(HomeEvent.legalConsentDue(user.id)),
      );
    },

    legalConsentDue: ({ userId }) => {
      // The customer may have changed while the check ran, so its answer counts only for the one
      // it was made for.
      if (this.state.userProfileModel?.id !== userId) return;
      this.patch({ showRegularLegalConsentCheck: true });
    },

    refresh: () => {
      this.#services.events.refreshed.next();
      this.patch({ isRefreshing: true });
      this.#loadUserWidgets();
      this.add(HomeEvent.loadBanners());
      // A timer left from an earlier pull would end this refresh too soon: after pulls at 0 and 4
      // seconds, the second would stop after one. The loadBanners event added above is handled
      // later, so the timer that it may set is not cancelled here.
      this.cancelAllTimers();
      this.addScheduled(HomeEvent.refreshingFinished(), longestRefresh);
    },

    refreshingFinished: () => this.patch({ isRefreshing: false }),

    setBannerState: ({ spotId, visible }) => {
      const { bannerState } = this.state;
      // Without a spot each known one is changed: (undefined, false) hides all five, while
      // ('SPOT_HERO_02', true) touches only that one.
      const changed = spotId === undefined ? Object.keys(bannerState) : [spotId];
      const changes = Object.fromEntries(changed.map((id) => [id, visible]));
      this.patch({ bannerState: { ...bannerState, ...changes } });
    },

    setBannerUrl: ({ url }) => this.patch({ bannerUrl: url }),
  };

  override close(): void {
    // Sources and the wait are stopped before the bloc itself closes, so that they add no more
    // events to it.
    this.#sources.unsubscribe();
    this.#endWaitForList();
    super.close();
  }

  get #areSpotsOn(): boolean {
    const { flags, spots } = this.#services;
    return spots !== undefined && flags.isEnabledCached(spotsFlag);
  }

  /** What is shown stays until the reply is there. */
  #loadUserWidgets(): void {
    const user = this.state.userProfileModel;
    if (user === undefined) return;
    const load = () => this.#services.widgets.getUserWidgets(user.signOnState ?? 'anonymous');
    let isLate = false;
    // Ends the wait of the load before, so that only one timer can bring the built-in dashboard.
    this.#endWaitForList();
    this.#endWaitForList = after(longestWaitForList, () => {
      // During a refresh there are widgets already, so the timer changes nothing and the reply is
      // shown as soon as it comes.
      if (this.state.widgets.length > 0) return;
      isLate = true;
      this.add(HomeEvent.userWidgetsLoaded(defaultWidgets));
    });
    this.#widgetsRequest.start(load, (reply) => {
      // A reply after two seconds stops the timer, and the built-in dashboard never appears. One
      // after four finds isLate set and goes to #lateList.
      this.#endWaitForList();
      this.#hasNoList = reply.isErr();
      this.#lateList = undefined;
      // The state has widgets of its own, so a failed reply yields those on show. If there are
      // none, the built-in ones follow below.
      const { widgets } = reply.unwrapOr(this.state);
      if (isLate) this.#lateList = widgets;
      else this.add(HomeEvent.userWidgetsLoaded(widgets.length > 0 ? widgets : defaultWidgets));
    });
  }

  #showLateList(): void {
    // An empty late list is passed over, which leaves the built-in dashboard in place. Clearing
    // the field afterwards means that a late list is shown once.
    if (this.#lateList?.length) this.add(HomeEvent.userWidgetsLoaded(this.#lateList));
    this.#lateList = undefined;
  }

  #followSpot(event: Readonly<Record<string, string>>): void {
    const { events, tracked } = eventsOfSpot(event, this.state.bannerState);
    for (const it of tracked) void this.#services.tracking.trackHomeDashboardEvent(it);
    for (const it of events) this.add(it);
  }

  /**
   * Only the first banner is reported, and an empty list reports nothing, not even the view of the
   * deals.
   */
  #trackBanners([first]: readonly ContentBanner[]): void {
    if (first === undefined) return;
    const category = 'item_impression_dashboard';
    const { tracking } = this.#services;
    tracking.trackViewEvent({ category, label: 'deals_page' });
    tracking.trackViewEvent({ category, label: `banner_${first.id}_${first.imageId}` });
  }
}
export const HomeBlocToken = token<HomeBloc>('HomeBloc');
