export {
  AndroidPlayReferrerServiceToken,
  IInstallReferrerTracker,
} from './infrastructure/AndroidPlayReferrerService.ts';
export { IRemoteConfigRepository, RemoteConfigFailure } from './infrastructure/RemoteConfigRepository.ts';
export { india } from './markets/india.ts';
export { indonesia } from './markets/indonesia.ts';
export { philippines } from './markets/philippines.ts';
export { vietnam } from './markets/vietnam.ts';
export { vietnamBlogCategories, vietnamCards, vietnamRepayment } from './markets/vietnamProviders.ts';
export type { ConfigurationRoot, TiroIdentityConfiguration } from './settings/ConfigurationRoot.ts';
export type { ContactSettings } from './settings/ContactSettings.ts';
export { hosts } from './settings/hosts.ts';
export { identityClient } from './settings/identityClient.ts';
export type { MarketSettings } from './settings/MarketSettings.ts';
export type {
  CardsSettings,
  GrabmocaSettings,
  RepaymentSettings,
  TrueIdSettings,
} from './settings/ProviderSettings.ts';
export { TiroConfigProd } from './TiroConfigProd.ts';
