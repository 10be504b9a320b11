// What loads with the first screen about products.
import type { ServiceLocator } from 'sarvo_core';
import { InstallmentsOverview } from '../cards/first/InstallmentsOverview.tsx';
import { InstallmentsOverviewNew } from '../cards/second/InstallmentsOverviewNew.tsx';
import { introductionOf, readNotes } from '../introduction/readNotes.ts';
import { registerProducts } from '../registerProducts.ts';
import { ContractRepositoryToken } from './ContractRepository.ts';
import { useHasHistory } from './useHasHistory.ts';

export { ContractIntroScreen } from '../introduction/ContractIntroScreen.tsx';
export { ContractHistoryScreen } from './ContractHistoryScreen.tsx';

/** All introductions are shown once more. */
export async function restartIntroductions(locator: ServiceLocator): Promise<void> {
  // The two notes are removed side by side. If one removal fails, the returned promise rejects,
  // but the other removal isn't called off.
  const notes = readNotes(locator);
  await Promise.all([notes.remove(introductionOf('lumar')), notes.remove(introductionOf('vastro'))]);
}

/**
 * Registration runs first, so the repository is looked up in a locator that already has what
 * registerProducts adds. useHasHistory is handed out uncalled: it is a hook, so the caller has to
 * run it while a component renders.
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
