/*
 * Describes two separate sources of banners: content that is listed page by page, and a dashboard
 * of offers made for a customer. Small models are put together into larger ones as the module
 * loads, so a part must be declared before the model that uses it.
 */
import {
  type ApiClient,
  boolean,
  dateTime,
  defineApi,
  get,
  integer,
  listOf,
  model,
  oneOf,
  post,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';
import { Image } from './images.ts';

/** Where a banner stands. */
const BannerCtaType = oneOf('homepageMain', 'homepageGame', 'inAppNavigation', 'homepagePosLoan');

/**
 * The ctaType takes the same values as the query of the active banners, so one constant serves
 * both and they can't drift apart.
 */
export const ContentBanner = model({
  id: text,
  created: dateTime,
  updated: dateTime,
  updatedBy: text,
  title: text,
  image: Image,
  ctaType: BannerCtaType,
  link: text,
  isActive: boolean,
  orderNum: integer,
});
export type ContentBanner = TypeOf<typeof ContentBanner>;

/**
 * The total lets a caller find the last page: with a totalCount of 45 and a pageSize of 20, three
 * pages hold everything.
 */
const BannerList = model({
  items: listOf(ContentBanner),
  page: integer,
  pageSize: integer,
  totalCount: integer,
});

/**
 * A plain object and not a model, so that it can be spread into both kinds of offer. A field added
 * here appears in both; one that is declared after the spread under the same name would replace
 * it. The amount inside a subtitle is text, unlike the integer amount of each offer.
 */
const offerFields = {
  id: text,
  type: word,
  journeyStartPoint: text,
  workflowPath: text,
  workflowVersion: word,
  subtitleAmount: text,
  imageUrl: text,
  offerImageUrl: text,
};

/** Invites the customer to enter an income. */
export const IncomeBannerDto = model({
  ...offerFields,
  amount: integer,
  scoringDescription: text,
  userInputDescription: text,
  offerId: text,
});
export type IncomeBannerDto = TypeOf<typeof IncomeBannerDto>;

const OfferChip = model({
  title: text,
  imageUrl: text,
});

const OfferDescription = model({
  title: text,
  description: text,
  imageUrl: text,
});

const OccupationItem = model({
  name: text,
  code: text,
  imageUrl: text,
});

const OfferStep = model({
  title: text,
  description: text,
  imageUrl: text,
});

/**
 * When isIncomeOccupationRequired is set, minimumIncomeAmount and occupationItems are the fields
 * that belong to that question.
 */
export const OfferBannerDto = model({
  ...offerFields,
  productType: word,
  amount: integer,
  productTitle: text,
  productDescription: text,
  actionStatement: text,
  chips: listOf(OfferChip),
  descriptions: listOf(OfferDescription),
  offerId: text,
  subtitleBanner: text,
  mandatoryOffer: boolean,
  isIncomeOccupationRequired: boolean,
  minimumIncomeAmount: integer,
  occupationItems: listOf(OccupationItem),
  steps: listOf(OfferStep),
});
export type OfferBannerDto = TypeOf<typeof OfferBannerDto>;

/**
 * There is one income banner at most, but a list of offers. The error message is a field beside
 * them, so it arrives in an ordinary reply and has to be looked at there.
 */
export const DashboardResponse = model({
  incomeBanner: IncomeBannerDto,
  offerBanners: listOf(OfferBannerDto),
  errorMessage: text,
});
export type DashboardResponse = TypeOf<typeof DashboardResponse>;

export const DeeplinkRequest = model({
  platformId: text,
  utmSource: word,
  utmMedium: word,
  utmCampaign: word,
});
export type DeeplinkRequest = TypeOf<typeof DeeplinkRequest>;

/**
 * Both dashboard calls give the same reply. The get takes the platformId in its query; the post
 * takes it in the body, together with the campaign's three utm values.
 */
export const BannerApi = defineApi('BannerApi', 'tiro_api_zud', {
  contentActiveBannersGet: get('/content/active-banners', {
    query: { page: integer, pageSize: integer, search: text, ctaType: BannerCtaType },
    reply: BannerList,
  }),
  bannerDashboardGet: get('/banner/dashboard', { query: { platformId: text }, reply: DashboardResponse }),
  bannerDeeplinkPost: post('/banner/deeplink', { body: DeeplinkRequest, reply: DashboardResponse }),
});
export type BannerApi = ApiClient<typeof BannerApi>;
