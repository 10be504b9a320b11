import { useDependency } from 'sarvo_core';
import { useSubscription } from 'sarvo_ui';
import { type Load, type LoadedContent, useLoaded } from 'sarvo_ui_components';
import { ContractRepositoryToken } from '../overview/ContractRepository.ts';

/** What the back-end says of a contract. It loads anew when something has happened to the customer's contracts. */
export function useProductContent<T>(load: Load<T>): LoadedContent<T> {
  const { refresh, ...content } = useLoaded(load);
  useSubscription(useDependency(ContractRepositoryToken).refreshed, refresh);
  return content;
}
