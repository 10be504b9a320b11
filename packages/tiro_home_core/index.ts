export { type AccountMenuRow, AccountMenuRowsToken } from './domain/AccountMenuRows.ts';
export type { ActionBeltItemsBuilder } from './domain/ActionBeltItemConfig.ts';
export { DashboardWidgetsToken } from './domain/DashboardWidgets.ts';
export { HomeEvents, HomeEventsToken } from './domain/HomeEvents.ts';
export { type BlogSectionProps, type BlogSectionState, IBlogSection } from './domain/IBlogSection.ts';
export { ILegalConsent } from './domain/ILegalConsent.ts';
export {
  IOfferBanners,
  type OfferBannersProps,
} from './domain/IOfferBanners.ts';
export { IProductOverview, type ProductCardsProps } from './domain/IProductOverview.ts';
export { TiroHomeSettings } from './domain/TiroHomeSettings.ts';
export { TiroHomeCore } from './TiroHomeCore.ts';
