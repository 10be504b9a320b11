/*
 * Ties three repayment screens to their route names and to loaders that fetch each component on
 * demand. The loaders share one dynamic import, so a visit to one screen brings in the module that
 * holds all three.
 */
import type { SarvoRoute } from 'sarvo_core';
import { RepaymentEntries } from 'tiro_domain';
import { RepaymentScreens } from './domain/screens.ts';
import { repaymentRoute } from './repaymentRoute.ts';

/**
 * Kept as a function so that building the table imports nothing; calls after the first get the
 * module already loaded.
 */
const main = () => import('./presentation/main/screens.ts');

/** The single screen of repayment, and those that it opens to choose something. */
export const mainRoutes: readonly SarvoRoute[] = [
  repaymentRoute(
    RepaymentEntries.RepaymentMainScreen,
    { routeName: 'repayment_main_screen', bussinesRouteName: 'repayment_for_own_main_screen' },
    async () => (await main()).RepaymentMainScreen,
  ),
  repaymentRoute(
    RepaymentScreens.RepaymentBankingAppScreen,
    { routeName: 'repayment_banking_app_screen', bussinesRouteName: 'repayment_for_own_mobile_banking_apps' },
    async () => (await main()).RepaymentBankingAppScreen,
  ),
  repaymentRoute(
    RepaymentScreens.RepaymentPromotionDetailScreen,
    { routeName: 'repayment_promotion_detail_screen', bussinesRouteName: '' },
    async () => (await main()).RepaymentPromotionDetailScreen,
  ),
];
