import type { Result } from 'neverthrow';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useEntry, useNavigator, useOwnBloc } from 'sarvo_core';
import { ProfileEditBloc } from '../../application/ProfileEditBloc.ts';
import { showUnexpectedErrorDialog } from '../showUnexpectedErrorDialog.ts';

interface ProfileEdit<V, T, F> {
  readonly initial: V;
  readonly post: (value: V) => Promise<Result<T, F>>;
  /** What the screen closes with. */
  readonly resultOf: (reply: T, saved: V) => unknown;
  /** Explains a failure; answers `false` where it has no words for it. */
  readonly explain?: (failure: F, value: V) => boolean;
}

/** Lets the customer change something, and closes the screen once it is saved. */
export function useProfileEdit<V, T, F>({ initial, post, resultOf, explain }: ProfileEdit<V, T, F>) {
  const navigator = useNavigator();
  const { close } = useEntry();
  const bloc = useOwnBloc(() => new ProfileEditBloc(initial, post));
  useBlocListener(bloc, (previous, { value, failureOrSuccess: result }) => {
    if (result === undefined || result === previous.failureOrSuccess) return;
    if (result.isOk()) close(resultOf(result.value, value));
    else if (!explain?.(result.error, value)) void showUnexpectedErrorDialog(navigator);
  });
  return {
    ...useBloc(bloc),
    change: (value: V) => bloc.change(value),
    save: () => void bloc.save(),
  };
}
