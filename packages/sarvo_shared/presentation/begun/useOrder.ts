import { Submission, useBloc } from 'sarvo_bloc';
import { useBackGuard, useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { type Order, type OrderEnd, once } from './once.ts';

/**
 * Sends what a screen orders: once, and so that the customer reads how it ended. What is said here is that of the
 * first drawing; what the customer changes comes with `submit`.
 */
export function useOrder<V, P, T, F extends object>(order: Order<V, P, T, F>) {
  const { di, navigator } = useSarvoCore();
  const { entry } = useEntry();
  const sending = useOwnBloc(() => new Submission(once({ di, navigator, entry }, order)));
  const { isLoading, result } = useBloc(sending);
  // Whoever left now would have to be told elsewhere.
  useBackGuard(() => !isLoading);
  return {
    submit: async (value: V): Promise<OrderEnd<T, F>> => (await sending.submit(value)) ?? { is: 'left' },
    isSending: isLoading,
    isRefused: result?.is === 'refused',
    forget: () => sending.refresh(),
  };
}
