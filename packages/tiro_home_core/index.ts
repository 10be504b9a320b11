export { type DashboardWidgets, DashboardWidgetsToken } from './domain/DashboardWidgets.ts';
export { type HomeEvents, HomeEventsToken, isSameCustomer } from './domain/HomeEvents.ts';
export { IProductOverview, type ProductCardsProps } from './domain/IProductOverview.ts';
export { L10nTiroHome } from './l10n/L10nTiroHome.ts';
export { TiroHomeCore } from './TiroHomeCore.ts';
