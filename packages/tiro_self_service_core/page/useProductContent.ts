import type { Observable } from 'rxjs';
import { useDependency } from 'sarvo_core';
import { useComeBack } from 'sarvo_shared';
import { useSubscription } from 'sarvo_ui';
import { type Load, type LoadedContent, useLoaded } from 'sarvo_ui_components';
import { ContractRepositoryToken } from '../overview/ContractRepository.ts';

interface Occasions {
  /** Also when the customer comes back to the page: somebody else may have paid. */
  readonly isPaying?: boolean | undefined;
  readonly changes?: Observable<unknown> | undefined;
}

/** What the back-end says of a contract. It loads anew when something has happened to the customer's contracts. */
export function useProductContent<T>(
  load: Load<T>,
  { isPaying = false, changes }: Occasions = {},
): LoadedContent<T> {
  const { refresh, ...content } = useLoaded(load);
  useSubscription(useDependency(ContractRepositoryToken).refreshed, refresh);
  useSubscription(changes, refresh);
  useComeBack(() => isPaying && refresh());
  return content;
}
