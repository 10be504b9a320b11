// What home draws of offers, in one file to load.
export { IncomeBanner } from './IncomeBanner.tsx';
export { offerBannersOf } from './OfferBanners.tsx';
