export { type AccountMenuRow, type AccountMenuRows, AccountMenuRowsToken } from './domain/AccountMenuRows.ts';
export type { ActionBeltItemConfig, ActionBeltItemsBuilder } from './domain/ActionBeltItemConfig.ts';
export { type DashboardWidgets, DashboardWidgetsToken } from './domain/DashboardWidgets.ts';
export { HomeEvents, HomeEventsToken } from './domain/HomeEvents.ts';
export { type BlogSectionProps, type BlogSectionState, IBlogSection } from './domain/IBlogSection.ts';
export { ILegalConsent } from './domain/ILegalConsent.ts';
export {
  IOfferBanners,
  type OfferBannersProps,
} from './domain/IOfferBanners.ts';
export { IProductOverview, type ProductCards, type ProductCardsProps } from './domain/IProductOverview.ts';
export { TiroHomeSettings } from './domain/TiroHomeSettings.ts';
export { TiroHomeCore } from './TiroHomeCore.ts';
