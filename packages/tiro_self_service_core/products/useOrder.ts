import type { Result } from 'neverthrow';
import { Submission, useBloc } from 'sarvo_bloc';
import { type SarvoCore, useBackGuard, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { ProductChangesToken } from 'tiro_domain';

type Send<A extends readonly unknown[], T, F> = (...values: A) => Promise<Result<T, F> | undefined>;

/** Sends what a screen orders of an account. `open` is asked for it as the screen opens, as `once` wants it. */
export function useOrder<A extends readonly unknown[], T, F>(open: (core: SarvoCore) => Send<A, T, F>) {
  const core = useSarvoCore();
  const order = useOwnBloc(() => {
    const send = open(core);
    return new Submission(async (...values: A) => {
      const reply = await send(...values);
      // Also where nobody knows yet what came of it: what is shown of the account may be out of date.
      if (!reply?.isErr()) core.di.get(ProductChangesToken).done.next();
      return reply;
    });
  });
  const { isLoading, result } = useBloc(order);
  // Whoever left now would not learn what came of it.
  useBackGuard(() => !isLoading);
  return {
    submit: (...values: A) => order.submit(...values),
    isSending: isLoading,
    isRefused: result?.isErr() === true,
    forget: () => order.refresh(),
  };
}
