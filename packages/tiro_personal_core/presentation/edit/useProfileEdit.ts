import type { Result } from 'neverthrow';
import { useState } from 'react';
import { Submission, useBloc } from 'sarvo_bloc';
import { useEntry, useNavigator, useOwnBloc } from 'sarvo_core';
import { useIsChanged, useUnsaved } from 'sarvo_ui';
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
  const [value, change] = useState(initial);
  const edits = useOwnBloc(() => new Submission(post));
  const isLoading = useBloc(edits, (state) => state.isLoading);
  useUnsaved(useIsChanged(value));
  const save = async (edited: V) => {
    const saved = await edits.submit(edited);
    if (!saved) return;
    if (saved.isOk()) close(resultOf(saved.value, edited));
    else if (!explain?.(saved.error, edited)) void showUnexpectedErrorDialog(navigator);
  };
  return { value, isLoading, change, save: (edited: V) => void save(edited) };
}
