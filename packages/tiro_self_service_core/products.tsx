// What loads with the first screen about products.
import type { ServiceLocator } from 'sarvo_core';
import { ContractRepositoryToken } from './infrastructure/ContractRepository.ts';
import { InstallmentsOverview } from './presentation/financialCards/InstallmentsOverview.tsx';

import { useHasHistory } from './presentation/history/useHasHistory.ts';
import { InstallmentsOverviewNew } from './presentation/productCards/InstallmentsOverviewNew.tsx';
import { registerProducts } from './registerProducts.ts';

export { ContractHistoryScreen } from './presentation/history/ContractHistoryScreen.tsx';

export function openProducts(locator: ServiceLocator) {
  registerProducts(locator);
  return {
    contracts: locator.get(ContractRepositoryToken),
    useHasHistory,
    InstallmentsOverview,
    InstallmentsOverviewNew,
  };
}
