/*
 * Lists the package's screens as routes in two tables, one for the mandate and paper screens and
 * one for the bank code finder. Each entry ties a screen key to a route name and to a function
 * that loads the component. The components are reached only through dynamic imports, so importing
 * these tables loads none of the screen modules.
 */
import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { FinderScreens } from './domain/finder/screens.ts';
import { DirectDebitScreens } from './domain/screens.ts';

/**
 * The import runs when the function is called, not here. A module that is already loaded is
 * reused, so the screens of one group share a single load.
 */
const mandate = () => import('./presentation/mandate/screens.ts');
const finder = () => import('./presentation/finder/screens.ts');
const paper = () => import('./presentation/paper/screens.ts');

/**
 * The first key comes from the shared Screens, since other packages open that screen; the others
 * are the package's own.
 */
export const mandateRoutes: readonly SarvoRoute[] = [
  screenRoute(
    Screens.DirectDebitDetailScreen,
    { routeName: 'direct-debit-details' },
    async () => (await mandate()).DirectDebitDetailScreen,
  ),
  screenRoute(
    DirectDebitScreens.DdmSuccessScreen,
    { routeName: 'direct-debit-request-initiated' },
    async () => (await mandate()).DdmSuccessScreen,
  ),
  screenRoute(
    DirectDebitScreens.AddUpdateBankDetailsScreen,
    { routeName: 'add-update-bank-details' },
    async () => (await mandate()).AddUpdateBankDetailsScreen,
  ),
  screenRoute(
    DirectDebitScreens.UserAccountDetailScreen,
    { routeName: 'bank-account-details' },
    async () => (await mandate()).UserAccountDetailScreen,
  ),
  screenRoute(
    DirectDebitScreens.BankPageScreen,
    { routeName: 'direct-debit-bank-page' },
    async () => (await mandate()).BankPageScreen,
  ),
  screenRoute(
    DirectDebitScreens.ScanMandateScreen,
    { routeName: 'scan_mandate_screen' },
    async () => (await paper()).ScanMandateScreen,
  ),
  screenRoute(
    DirectDebitScreens.PhysicalScanMandateForm,
    { routeName: 'physical_scan_mandate_from' },
    async () => (await paper()).PhysicalScanMandateForm,
  ),
];

/**
 * The first two keys and route names both lead to FindIfscCodeScreen.
 */
export const finderRoutes: readonly SarvoRoute[] = [
  screenRoute(
    FinderScreens.SearchIFSCCodeScreen,
    { routeName: 'search_ifsc_screen' },
    async () => (await finder()).FindIfscCodeScreen,
  ),
  screenRoute(
    FinderScreens.FindIfscCodeScreen,
    { routeName: 'find_ifsc_code_screen' },
    async () => (await finder()).FindIfscCodeScreen,
  ),
  screenRoute(
    FinderScreens.BankIfscSearchResultScreen,
    { routeName: 'bank_ifsc_search_result_screen' },
    async () => (await finder()).BankIfscSearchResultScreen,
  ),
];
