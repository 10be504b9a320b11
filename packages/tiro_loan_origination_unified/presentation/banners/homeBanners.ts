// What home draws of offers, in one file to load.
export { incomeOfferOf } from './IncomeOffer.tsx';
export { offerBannersOf } from './OfferBanners.tsx';
