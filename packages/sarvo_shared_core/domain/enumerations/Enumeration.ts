/** The short lists that the back-end keeps. */
const typeEnumerations = [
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
  'topOffers',
  'faqSubCategories',
  'wishlist',
  'blogPostsCategories',
  'inboxMessageCategories',
  'communicationChannels',
  'generalFeedbackCategories',
  'feedbackFlows',
  'deeplinkDomainWhitelist',
  'promoCategories',
] as const;
/**
 * Derived from the list above, so a name has to be added there before an item can carry it.
 */
export type TypeEnumeration = (typeof typeEnumerations)[number];

export interface EnumerationList {
  readonly page: number;
  readonly pageSize: number;
  readonly totalCount: number;
  /**
   * May be missing altogether, which a reader has to treat apart from an empty page.
   */
  readonly items?: readonly EnumerationItem[] | undefined;
}

export interface EnumerationItem {
  readonly id: string;
  readonly enumerationType: TypeEnumeration;
  readonly title: string;
  readonly description: string;
  /** The first icon's id, and its address; empty when there is none. */
  readonly icon: string;
  /**
   * Always a string, so test it for being empty, whereas `pictogramUrl` is undefined when absent.
   */
  readonly imageUrl: string;
  readonly pictogramUrl?: string | undefined;
  readonly key?: string | undefined;
  /**
   * Optional, so sorting by it needs a rule for items without one.
   */
  readonly order?: number | undefined;
}
