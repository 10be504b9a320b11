/*
 * Fetches the loan offers for the dashboard or for a campaign link and converts them to the
 * domain's models. Both requests go through one reader, which calls the API, converts the reply
 * and maps failures, so they differ in nothing but the call. The converters fill in most fields
 * that the back-end leaves out, which spares the screens from checking for them.
 */
import { Platform } from 'react-native';
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { enumValueFromString, Logger } from 'sarvo_shared_core';
import {
  BannerApi,
  type DashboardResponse,
  type IncomeBannerDto,
  type OfferBannerDto,
} from 'selfcareapi/banners';
import {
  type IncomeOfferBannerData,
  type LoanOfferModel,
  type OfferDeeplinkArguments,
  workflowVersions,
} from 'tiro_domain';
import { type OfferBannerData, OfferBannerFailure } from '../domain/banners/OfferBannerData.ts';

/**
 * Product types for offers that come without one, found by where their journey starts.
 */
const productTypes: Readonly<Record<string, string>> = {
  REG_DEDUP_BLOCK: 'DUMMY',
  DEDUP_BLOCK: 'PROSPECT',
  TSA_APPL_CREATION: 'TSA',
};

/**
 * A missing version is looked up as an empty text.
 */
const versionOf = (version = '') => enumValueFromString(workflowVersions, version);

/**
 * Copies just these three fields, with an empty text for each that is missing.
 */
const illustrated = ({ title = '', description = '', imageUrl = '' }) => ({ title, description, imageUrl });

function toOffer({ productTitle = '', journeyStartPoint = '', ...dto }: OfferBannerDto): LoanOfferModel {
  // Most fallbacks apply to missing values alone, but productType uses "||", so an empty one is
  // derived too: with the start point DEDUP_BLOCK it becomes PROSPECT, and with one that is not in
  // the table it stays empty. The banner's subtitle falls back to the product title.
  // mandatoryOffer is passed on as it came, so it can be undefined.
  return {
    id: dto.id ?? '',
    journeyStartPoint,
    workflowPath: dto.workflowPath ?? '',
    amount: dto.amount ?? 0,
    imageUrl: dto.imageUrl ?? '',
    offerImageUrl: dto.offerImageUrl ?? '',
    productDescription: dto.productDescription ?? '',
    productTitle,
    productType: dto.productType || (productTypes[journeyStartPoint] ?? ''),
    chips: (dto.chips ?? []).map(({ title = '', imageUrl = '' }) => ({ title, imageUrl })),
    descriptions: (dto.descriptions ?? []).map(illustrated),
    steps: (dto.steps ?? []).map(illustrated),
    subtitleAmount: dto.subtitleAmount ?? '',
    subtitleBanner: dto.subtitleBanner ?? productTitle,
    actionStatement: dto.actionStatement ?? '',
    offerId: dto.offerId ?? '',
    workflowVersion: versionOf(dto.workflowVersion),
    mandatoryOffer: dto.mandatoryOffer,
    isIncomeOccupationRequired: dto.isIncomeOccupationRequired ?? false,
    minimumIncomeAmount: dto.minimumIncomeAmount ?? 0,
    occupationItems: (dto.occupationItems ?? []).map(({ name = '', code = '', imageUrl = '' }) => ({
      name,
      code,
      imageUrl,
    })),
  };
}

/**
 * Unlike in toOffer, a missing workflowPath or amount stays undefined here, so readers can tell
 * "not given" from an empty path or an amount of 0.
 */
const toIncomeOffer = (dto: IncomeBannerDto): IncomeOfferBannerData => ({
  id: dto.id ?? '',
  journeyStartPoint: dto.journeyStartPoint ?? '',
  workflowPath: dto.workflowPath,
  amount: dto.amount,
  offerImageUrl: dto.offerImageUrl ?? '',
  subtitleAmount: dto.subtitleAmount ?? '',
  scoringDescription: dto.scoringDescription ?? '',
  userInputDescription: dto.userInputDescription ?? '',
  offerId: dto.offerId ?? '',
  workflowVersion: versionOf(dto.workflowVersion),
});

/**
 * Without an income banner incomeOffer stays undefined, and a reply without offers gives an empty
 * list.
 */
const toDomain = ({ incomeBanner, offerBanners = [] }: DashboardResponse): OfferBannerData => ({
  incomeOffer: incomeBanner && toIncomeOffer(incomeBanner),
  loanOffers: offerBanners.map(toOffer),
});

/** Empty in the browser, which the back-end has no name for. */
const platformId = Platform.select({ android: 'Android', ios: 'iOS', default: '' });

export function offerBannerRepository(di: ServiceLocator) {
  const api = di.get(BannerApi);
  const logger = di.get(Logger);
  // The conversion runs inside the attempt as well, so an error thrown by it is handled in the
  // same place as one from the call.
  const read = (call: () => Promise<DashboardResponse>) =>
    attempt(async () => toDomain(await call()), {
      unexpected: OfferBannerFailure.unexpected(),
      // Status 500 has a failure of its own; every other HTTP error is unexpected.
      onHttpError: ({ status }) =>
        status === 500 ? OfferBannerFailure.rtdm() : OfferBannerFailure.unexpected(),
      logger,
      message: 'Unexpected error in offer banner repository',
    });
  return {
    getOfferBanners: () => read(() => api.bannerDashboardGet({ platformId })),
    /** Those of a campaign, for the customer who followed its link. */
    getDeeplinkOffers({ utmSource, utmMedium, utmCampaign }: OfferDeeplinkArguments) {
      // The platform goes along with the campaign's three marks, as in the dashboard request,
      // though here in the body.
      const body = { platformId, utmSource, utmMedium, utmCampaign };
      return read(() => api.bannerDeeplinkPost({ body }));
    },
  };
}
/**
 * Taken from the function's result, so the type follows when a method is added or changed.
 */
export type OfferBannerRepository = ReturnType<typeof offerBannerRepository>;
