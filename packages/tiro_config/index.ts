export { IEnvironmentConfigRepository } from './domain/IEnvironmentConfigRepository.ts';
export {
  type RemoteConfigRepository,
  RemoteConfigRepositoryToken,
} from './infrastructure/RemoteConfigRepository.ts';
export { india } from './markets/india.ts';
export { indonesia } from './markets/indonesia.ts';
export { vietnam } from './markets/vietnam.ts';
export { vietnamBlogCategories, vietnamCards, vietnamRepayment } from './markets/vietnamProviders.ts';
export type { TiroIdentityConfiguration } from './settings/ConfigurationRoot.ts';
export { hasSdk } from './settings/hasSdk.ts';
export { hosts } from './settings/hosts.ts';
export { identityClient } from './settings/identityClient.ts';
export { lender } from './settings/lender.ts';
export { MarketSettings } from './settings/MarketSettings.ts';
export type {
  CardsSettings,
  CollectionAccount,
  GrabmocaSettings,
  RepaymentSettings,
} from './settings/ProviderSettings.ts';
export { TiroConfigProd } from './TiroConfigProd.ts';
