import type { Result } from 'neverthrow';
import { useState } from 'react';
import { useEntry, useNavigator } from 'sarvo_core';
import { useOrder } from 'sarvo_shared/once';
import { useIsChanged, useUnsaved } from 'sarvo_ui';
import { showUnexpectedErrorDialog } from '../showUnexpectedErrorDialog.ts';

interface ProfileEdit<V, T, F> {
  /** What is changed, in the customer's words. */
  readonly name: string;
  readonly initial: V;
  readonly post: (value: V) => Promise<Result<T, F>>;
  /** What the screen closes with. */
  readonly resultOf: (reply: T | undefined, saved: V) => unknown;
  /** Explains a failure; answers `false` where it has no words for it. */
  readonly explain?: (failure: F, value: V) => boolean;
}

/** Lets the customer change something, and closes the screen once it is saved. */
export function useProfileEdit<V, T, F extends object>(edit: ProfileEdit<V, T, F>) {
  const { name, initial, post, resultOf, explain } = edit;
  const navigator = useNavigator();
  const { close } = useEntry();
  const [value, change] = useState(initial);
  const { submit, isSending } = useOrder({
    kind: 'profile',
    mayRepeat: true,
    name: () => name,
    send: post,
  });
  // What is on its way is told wherever the customer is by then.
  useUnsaved(useIsChanged(value) && !isSending);
  const save = async (edited: V) => {
    const end = await submit(edited);
    if (end.is === 'done') close(resultOf(end.reply, edited));
    else if (end.is === 'refused' && !explain?.(end.failure, edited))
      void showUnexpectedErrorDialog(navigator);
  };
  return { value, isLoading: isSending, change, save: (edited: V) => void save(edited) };
}
