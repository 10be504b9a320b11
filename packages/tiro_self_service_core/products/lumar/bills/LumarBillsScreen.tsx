/*
 * Loads the monthly bills of the contract it was opened with and hands them to LumarBillsView.
 * ProductPage runs the load, so the view is given bills that have already arrived.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import type { LumarRouteArguments } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { ProductPage } from '../../../page/ProductPage.tsx';
import { lumarRepository } from '../lumarRepository.ts';
import { LumarBillsView } from './LumarBillsView.tsx';

/** The monthly bills of a credit line: what is to be paid, and what was. */
export function LumarBillsScreen({ contractInfo }: LumarRouteArguments) {
  // Of the contract info just the number is used; status and flags make no difference to the
  // bills.
  const { di } = useSarvoCore();
  const { bills: title } = useL10n(L10nTiroSelfService);
  return (
    <ProductPage
      title={title}
      load={() => lumarRepository(di).getMonthlyBills(contractInfo.contractNumber)}
      screenName="LumarBillsScreen"
      testID="__lumarBillsScreen__"
    >
      {(bills) => <LumarBillsView bills={bills} />}
    </ProductPage>
  );
}
