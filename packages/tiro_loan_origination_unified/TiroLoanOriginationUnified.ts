/*
 * Plugs the loan application into the app with its routes, the offer banners for home and an entry
 * in the developer tools. The banners are made on first use around a single OfferBannerBloc, which
 * trackAgain and the loaded components share. The repository and the components are imported
 * dynamically, so that registering the package doesn't load them.
 */
import { err } from 'neverthrow';
import { IIdentityRepository } from 'sarvo_auth';
import { ChildPackage, loadLater, SarvoCore, type SarvoRoute, type ServiceLocator } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { DevToolsItemsToken } from 'sarvo_shared';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { HomeEventsToken, IOfferBanners } from 'tiro_home_core';
import { OfferBannerBloc } from './application/OfferBannerBloc.ts';
import { OfferBannerFailure } from './domain/banners/OfferBannerData.ts';
import { LoanScreens } from './domain/LoanScreens.ts';
import { loanOriginationRoutes } from './routes.ts';

/** The application for a loan, from the offer to the contract. */
export class TiroLoanOriginationUnified extends ChildPackage {
  readonly name = 'TiroLoanOriginationUnified';

  override get routes(): readonly SarvoRoute[] {
    return loanOriginationRoutes;
  }

  registerDependencies(locator: ServiceLocator): void {
    locator.registerLazySingleton(IOfferBanners, () => offerBannersOn(locator));
    // Unlike the banners, this token is resolved at once, so it must be registered before this
    // method runs.
    locator.get(DevToolsItemsToken).appendAll([
      {
        title: 'Unified Loan Journey',
        onTap: () => void SarvoCore.I.navigator.pushTyped(LoanScreens.LoanUnifiedDemoScreen),
      },
    ]);
  }
}

/** The loans that home offers. What draws them loads with home. */
function offerBannersOn(locator: ServiceLocator): IOfferBanners {
  const bloc = new OfferBannerBloc({
    events: locator.get(HomeEventsToken),
    flags: locator.get(IFeatureFlagRepository),
    offers: loadLater(
      async () => (await import('./infrastructure/offerBannerRepository.ts')).offerBannerRepository(locator),
      err(OfferBannerFailure.unexpected()),
    ),
    // The identity repository is looked up at each refresh, whereas events and flags are resolved
    // as the bloc is made.
    refreshClaims: () => locator.get(IIdentityRepository).refreshToken({ updateClaims: true }),
  });
  return {
    trackAgain: () => bloc.trackAgain(),
    async loadBanners() {
      const { incomeOfferOf, offerBannersOf } = await import('./presentation/banners/homeBanners.ts');
      // Awaited before the components are handed over, so that home doesn't draw them ahead of
      // their texts.
      await Messages.ready();
      return { IncomeOffer: incomeOfferOf(bloc), OfferBanners: offerBannersOf(bloc) };
    },
  };
}
