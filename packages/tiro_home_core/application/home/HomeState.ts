import { type CaseOf, record, union } from 'sarvo_bloc';
import type { CurrentUser } from 'sarvo_shared_core';
import type { ContentBanner } from '../../domain/ContentBanner.ts';
import type { UserWidget } from '../../domain/dashboard.ts';

export interface HomeState {
  /** None until the device has told who is signed in. */
  readonly userProfileModel: CurrentUser | undefined;
  /** What the dashboard shows, from the top. Empty until it is known. */
  readonly widgets: readonly UserWidget[];
  readonly areBannersLoading: boolean;
  readonly contentBanners: readonly ContentBanner[];
  readonly isRefreshing: boolean;
  /** The customer is to be asked for the legal consents again. */
  readonly showRegularLegalConsentCheck: boolean;
  /** The marketing platform's spots, and whether each has something to show. */
  readonly bannerState: Readonly<Record<string, boolean>>;
  /** What a tapped spot asks to open. */
  readonly bannerUrl: string | undefined;
}

export const initialHomeState: HomeState = record('HomeState', {
  userProfileModel: undefined,
  widgets: [],
  areBannersLoading: true,
  contentBanners: [],
  isRefreshing: false,
  showRegularLegalConsentCheck: false,
  bannerState: {
    SPOT_HERO_01: false,
    SPOT_HERO_02: false,
    SPOT_HERO_03: false,
    SPOT_HERO_04: false,
    SPOT_HERO_05: false,
  },
  bannerUrl: undefined,
});

export const HomeEvent = union('HomeEvent', {
  /** Home opens. */
  initHome: () => ({}),
  userProfileObtained: (user: CurrentUser) => ({ user }),
  userWidgetsLoaded: (widgets: readonly UserWidget[]) => ({ widgets }),
  loadBanners: () => ({}),
  /** Without banners where they could not be had. */
  bannersLoaded: (banners: readonly ContentBanner[] | undefined) => ({ banners }),
  checkRegularLegalConsent: () => ({}),
  legalConsentDue: (userId: string | undefined) => ({ userId }),
  refresh: () => ({}),
  refreshingFinished: () => ({}),
  /** Without a spot, all of them. */
  setBannerState: (spotId: string | undefined, visible: boolean) => ({ spotId, visible }),
  setBannerUrl: (url: string | undefined) => ({ url }),
});
export type HomeEvent = CaseOf<typeof HomeEvent>;
