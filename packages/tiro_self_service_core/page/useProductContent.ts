import { useDependency } from 'sarvo_core';
import { useComeBack } from 'sarvo_shared';
import { useSubscription } from 'sarvo_ui';
import { type Load, type LoadedContent, useLoaded } from 'sarvo_ui_components';
import { ContractRepositoryToken } from '../overview/ContractRepository.ts';

/**
 * What the back-end says of a contract. It loads anew when something has happened to the customer's contracts. For who
 * `isPaying`, also when they come back to the page: somebody else may have paid.
 */
export function useProductContent<T>(load: Load<T>, isPaying = false): LoadedContent<T> {
  const { refresh, ...content } = useLoaded(load);
  useSubscription(useDependency(ContractRepositoryToken).refreshed, refresh);
  useComeBack(() => isPaying && refresh());
  return content;
}
