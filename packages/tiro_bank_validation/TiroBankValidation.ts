import { ChildPackage, type SarvoRoute, screenRoute } from 'sarvo_core';
import { SelectBankNameScreenType } from './domain/Bank.ts';

/** The bank to which a loan is paid out, and whether the account there is the customer's. */
export class TiroBankValidation extends ChildPackage {
  readonly name = 'TiroBankValidation';

  override get routes(): readonly SarvoRoute[] {
    return [
      screenRoute(
        SelectBankNameScreenType,
        { routeName: 'select_bank_name_screen' },
        async () => (await import('./presentation/SelectBankNameScreen.tsx')).SelectBankNameScreen,
      ),
    ];
  }

  registerDependencies(): void {}
}
