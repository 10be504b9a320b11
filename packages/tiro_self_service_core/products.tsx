// What loads with the first screen about products.
import { KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { ContractRepositoryToken } from './infrastructure/ContractRepository.ts';
import { ContractIntroStorage } from './infrastructure/introduction/ContractIntroStorage.ts';
import { InstallmentsOverview } from './presentation/financialCards/InstallmentsOverview.tsx';
import { useHasHistory } from './presentation/history/useHasHistory.ts';
import { InstallmentsOverviewNew } from './presentation/productCards/InstallmentsOverviewNew.tsx';
import { registerProducts } from './registerProducts.ts';

export { ContractHistoryScreen } from './presentation/history/ContractHistoryScreen.tsx';
export { ContractIntroScreen } from './presentation/introduction/ContractIntroScreen.tsx';

/** All introductions are shown once more. */
export async function restartIntroductions(locator: ServiceLocator): Promise<void> {
  // Made on the spot from the storage provider, not looked up as a ready service.
  const storage = new ContractIntroStorage(locator.get(KubStorageProvider));
  // Both removals run side by side. If one fails the promise rejects, though the other may have
  // gone through, so a caller can't take a failure to mean that nothing changed.
  await Promise.all([storage.removeSkipInfo('lumar'), storage.removeSkipInfo('vastro')]);
}

/**
 * Registers the products before it looks up the repository, so keep that order. `useHasHistory` is
 * handed out uncalled because it is a hook, to be called while a component renders.
 */
export function openProducts(locator: ServiceLocator) {
  registerProducts(locator);
  return {
    contracts: locator.get(ContractRepositoryToken),
    useHasHistory,
    InstallmentsOverview,
    InstallmentsOverviewNew,
  };
}
