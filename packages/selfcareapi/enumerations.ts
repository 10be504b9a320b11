/*
 * Fetches the entries of one enumeration, chosen by its type in the path. The same set of types
 * limits the request and describes the entries that come back, so a new enumeration has to be
 * added to that set before it can be asked for.
 */
import {
  type ApiClient,
  defineApi,
  get,
  integer,
  listOf,
  model,
  oneOf,
  required,
  type TypeOf,
  text,
} from 'sarvo_api';
import { Image } from './images.ts';

const EnumerationType = oneOf(
  'categories',
  'tags',
  'loanPurposes',
  'occupations',
  'maritalStatuses',
  'genders',
  'educations',
  'textCategories',
  'restTestEnumerations',
  'jobs',
  'maleFaces',
  'femaleFaces',
  'maleClothes',
  'femaleClothes',
  'dealsFilters',
  'housing',
  'relationship',
  'industryType',
  'faqSubCategories',
  'blogPostsCategories',
  'inboxMessageCategories',
  'communicationChannels',
  'generalFeedbackCategories',
  'feedbackFlows',
  'deeplinkDomainWhitelist',
  'voucherCategories',
  'voucherMerchants',
  'eBillerLogos',
  'eLoaderLogos',
  'promoCategories',
  'otcPartnerLogos',
  'vasLogos',
);

/**
 * `order` is delivered as data; nothing here sorts by it.
 */
export const EnumerationResponse = model({
  id: text,
  enumerationType: EnumerationType,
  title: text,
  description: text,
  order: integer,
  icons: listOf(Image),
  code: text,
  key: text,
});
export type EnumerationResponse = TypeOf<typeof EnumerationResponse>;

/**
 * The endpoint takes no page or size, so these numbers are the back-end's choice. Comparing
 * totalCount with the length of `items` tells whether the list is whole.
 */
const EnumerationsListResponse = model({
  page: integer,
  pageSize: integer,
  totalCount: integer,
  items: listOf(EnumerationResponse),
});

/**
 * With 'tags' the path becomes /enumerations/list/tags.
 */
export const EnumerationsApi = defineApi('EnumerationsApi', 'tiro_api_zud', {
  enumerationsListEnumerationTypeGet: get('/enumerations/list/{enumerationType}', {
    path: { enumerationType: required(EnumerationType) },
    reply: EnumerationsListResponse,
  }),
});
export type EnumerationsApi = ApiClient<typeof EnumerationsApi>;
