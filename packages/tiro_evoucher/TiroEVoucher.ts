/*
 * Plugs the vouchers into the app: their routes, a finder for bought vouchers and a row of the
 * account menu. The repository and the row are imported only when asked for, which keeps them out
 * of start-up.
 */
import { ChildPackage, type ServiceLocator } from 'sarvo_core';
import { EndFindersToken } from 'sarvo_shared';
import { AccountMenuRowsToken } from 'tiro_home_core';
import { voucherRoutes } from './routes.ts';

/** Customers buy vouchers with their cards and credit lines, and find them again. */
export class TiroEVoucher extends ChildPackage {
  readonly name = 'TiroEVoucher';

  override get routes() {
    return voucherRoutes;
  }

  registerDependencies(locator: ServiceLocator): void {
    locator.get(EndFindersToken).add('voucher', {
      async list(id) {
        const { voucherRepository } = await import('./infrastructure/voucherRepository.ts');
        // Gives undefined if the purchases can't be had, an empty list if none match.
        return voucherRepository(locator).findPurchases(id);
      },
    });
    locator
      .get(AccountMenuRowsToken)
      .add(async () => (await import('./menu/accountMenuRow.ts')).accountMenuRow);
  }
}
