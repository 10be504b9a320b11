// What loads with the first screen about products.
import { SarvoCore, type ScreenBuilder, type ServiceLocator } from 'sarvo_core';
import { ContractRepositoryToken } from './infrastructure/ContractRepository.ts';
import { InstallmentsOverview } from './presentation/financialCards/InstallmentsOverview.tsx';
import { ContractHistoryScreen } from './presentation/history/ContractHistoryScreen.tsx';
import { useHasHistory } from './presentation/history/useHasHistory.ts';
import { InstallmentsOverviewNew } from './presentation/productCards/InstallmentsOverviewNew.tsx';
import { registerProducts } from './registerProducts.ts';

export function openProducts(locator: ServiceLocator) {
  registerProducts(locator);
  return {
    contracts: locator.get(ContractRepositoryToken),
    useHasHistory,
    InstallmentsOverview,
    InstallmentsOverviewNew,
  };
}

export const contractHistoryScreen: ScreenBuilder = () => {
  registerProducts(SarvoCore.I.di);
  return <ContractHistoryScreen />;
};
