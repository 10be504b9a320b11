/*
 * Registers a loader under each dashboard id, so that a block is fetched only when the registry is
 * asked for it. A loader resolves to a component; where that needs props, it returns a small
 * component that already holds them. Blocks that rest on an optional service are registered only
 * if that service is present.
 */
import type { ServiceLocator } from 'sarvo_core';
import { DashboardWidgetsToken } from '../../domain/DashboardWidgets.ts';
import { dashboardIds } from '../../domain/dashboardIds.ts';
import { IBlogSection } from '../../domain/IBlogSection.ts';
import { IOfferBanners } from '../../domain/IOfferBanners.ts';
import { IProductOverview } from '../../domain/IProductOverview.ts';
import { TiroHomeSettings } from '../../domain/TiroHomeSettings.ts';
import { CountryActionBelt } from '../actionBelt/CountryActionBelt.tsx';
import { BlogSectionWithTitle } from '../banners/BlogSectionWithTitle.tsx';
import { FinancialLiteracy } from '../banners/FinancialLiteracy.tsx';
import { HeroBanner } from '../banners/HeroBanner.tsx';
import { Installments } from '../banners/Installments.tsx';
import { IncomeOfferBanner, LoanOffersBanner } from '../banners/offerBanners.tsx';
import { GamesBanner, PosLoanBanner } from '../banners/singleBanners.tsx';

/** The blocks that home brings itself. What other packages draw in them loads with the block. */
export function addHomeWidgets(locator: ServiceLocator): void {
  const widgets = locator.get(DashboardWidgetsToken);
  widgets.add(dashboardIds.heroBanner, async () => HeroBanner);
  widgets.add(dashboardIds.gamesBanner, async () => GamesBanner);
  widgets.add(dashboardIds.posLoanBanner, async () => PosLoanBanner);
  // The builder is awaited before the component exists, so the belt never has to draw without it.
  widgets.add(dashboardIds.actionBelt, async () => {
    const itemsBuilder = await locator.get(TiroHomeSettings).loadActionBeltItemsBuilder();
    return () => <CountryActionBelt itemsBuilder={itemsBuilder} />;
  });

  // Looked up once, as this function runs: a service registered later adds no block, so those
  // registrations have to come first.
  const products = locator.getIfRegistered(IProductOverview);
  if (products) {
    widgets.add(dashboardIds.installments, async () => {
      const cards = await products.loadCards();
      return () => <Installments {...cards} />;
    });
  }
  const offers = locator.getIfRegistered(IOfferBanners);
  if (offers) {
    // This loader and the next each call `loadBanners` and take one component from the result, so
    // either block can be loaded without the other.
    widgets.add(dashboardIds.incomeOffer, async () => {
      const { IncomeOffer } = await offers.loadBanners();
      return () => <IncomeOfferBanner IncomeOffer={IncomeOffer} />;
    });
    widgets.add(dashboardIds.loanOffers, async () => {
      const { OfferBanners } = await offers.loadBanners();
      return () => <LoanOffersBanner OfferBanners={OfferBanners} />;
    });
  }
  const blog = locator.getIfRegistered(IBlogSection);
  if (blog) {
    // Two arrows on purpose: the outer one is the loader, the inner one the component it resolves
    // to. With only one, the registry would receive an element instead of a component.
    widgets.add(dashboardIds.financialLiteracy, async () => () => <FinancialLiteracy bloc={blog.bloc} />);
    widgets.add(dashboardIds.blogSection, async () => {
      const BlogSection = await blog.loadBlogSection();
      return () => <BlogSectionWithTitle BlogSection={BlogSection} />;
    });
  }
}
