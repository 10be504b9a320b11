/*
 * Offers the bank validation screens to the app as a child package. Reading `routes` gives a table
 * of screen types, paths and loaders, and a screen's code is fetched when its loader is called.
 * Six of the screens share one module, while the bank name picker is loaded on its own.
 */
import { ChildPackage, type SarvoRoute, screenRoute } from 'sarvo_core';
import { SelectBankNameScreenType } from './domain/Bank.ts';
import { BankValidationScreens } from './domain/screens.ts';

// Each `import()` costs the start the addresses of its files: one for all.
const screens = () => import('./screens.ts');

/** The bank to which a loan is paid out, and whether the account there is the customer's. */
export class TiroBankValidation extends ChildPackage {
  /**
   * The same text that `domain/screens.ts` and `domain/Bank.ts` give to their screen types.
   */
  readonly name = 'TiroBankValidation';

  /**
   * Builds a new array with each read, so two reads are never the same object.
   */
  override get routes(): readonly SarvoRoute[] {
    return [
      screenRoute(
        BankValidationScreens.BankValidationScreen,
        { routeName: 'bank-validation' },
        async () => (await screens()).BankValidationScreen,
      ),
      screenRoute(
        BankValidationScreens.BankAnalysisScreen,
        { routeName: 'bank_validation_request' },
        async () => (await screens()).BankAnalysisScreen,
      ),
      screenRoute(
        BankValidationScreens.BankValidationWebViewScreen,
        { routeName: 'bank-validation-web-view' },
        async () => (await screens()).BankValidationWebViewScreen,
      ),
      screenRoute(
        BankValidationScreens.ErrorScreen,
        { routeName: 'error_screen' },
        async () => (await screens()).ErrorScreen,
      ),
      screenRoute(
        BankValidationScreens.BankValidationManualEntryScreen,
        { routeName: 'bank_validation_manual_entry_screen' },
        async () => (await screens()).BankValidationManualEntryScreen,
      ),
      screenRoute(
        BankValidationScreens.SelectBankScreen,
        { routeName: 'loan_origination_select_bank' },
        async () => (await screens()).SelectBankScreen,
      ),
      screenRoute(
        SelectBankNameScreenType,
        { routeName: 'select_bank_name_screen' },
        async () => (await import('./presentation/SelectBankNameScreen.tsx')).SelectBankNameScreen,
      ),
    ];
  }

  /**
   * Registers nothing: `bankValidation` builds its repository from the locator at each call.
   */
  registerDependencies(): void {}
}
