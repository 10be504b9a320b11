// What loads with the first screen about products.
import { KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { InstallmentsOverview } from '../cards/first/InstallmentsOverview.tsx';
import { InstallmentsOverviewNew } from '../cards/second/InstallmentsOverviewNew.tsx';
import { ContractIntroStorage } from '../introduction/ContractIntroStorage.ts';
import { registerProducts } from '../registerProducts.ts';
import { ContractRepositoryToken } from './ContractRepository.ts';
import { useHasHistory } from './useHasHistory.ts';

export { ContractIntroScreen } from '../introduction/ContractIntroScreen.tsx';
export { ContractHistoryScreen } from './ContractHistoryScreen.tsx';

/** All introductions are shown once more. */
export async function restartIntroductions(locator: ServiceLocator): Promise<void> {
  const storage = new ContractIntroStorage(locator.get(KubStorageProvider));
  await Promise.all([storage.removeSkipInfo('lumar'), storage.removeSkipInfo('vastro')]);
}

export function openProducts(locator: ServiceLocator) {
  registerProducts(locator);
  return {
    contracts: locator.get(ContractRepositoryToken),
    useHasHistory,
    InstallmentsOverview,
    InstallmentsOverviewNew,
  };
}
