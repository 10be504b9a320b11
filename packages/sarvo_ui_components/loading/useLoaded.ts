import type { Result } from 'neverthrow';
import { useEffect, useEffectEvent } from 'react';
import { type Loaded, Loader, useBloc } from 'sarvo_bloc';
import { useOwnBloc } from 'sarvo_core';
import { Messages, useL10n } from 'sarvo_l10n';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';
import { useTabShown } from '../scaffold/TabContext.ts';

export interface LoadedContent<T> extends Loaded<T> {
  readonly reload: () => void;
}

/**
 * `isQuiet`: nobody on the screen has asked for it, nor hears of its failure. `show` is for what comes before the rest,
 * while the page is still empty.
 */
export type Load<T> = (isQuiet: boolean, show: (part: T) => void) => PromiseLike<Result<T, unknown>>;

/** Content of the back-end, which answers in the app's language: another language, or another `subject`, loads anew. */
export function useLoaded<T>(
  request: Load<T>,
  subject = '',
): LoadedContent<T> & {
  /** For what nobody on the screen has asked for: if it fails, what is shown stays. */
  readonly refresh: () => void;
} {
  const loader = useOwnBloc(() => new Loader<T>());
  const reload = () => void loader.load((show) => request(false, show));
  useReload(reload, subject);
  useTabShown(() => loader.state.isError && reload());
  return { ...useBloc(loader), reload, refresh: () => void loader.load((show) => request(true, show), true) };
}

/** Runs it now, and whenever the app's language or `subject` is another. */
export function useReload(reload: () => void, subject = ''): void {
  useL10n(L10nSarvoUiComponents);
  const asked = `${Messages.locale} ${subject}`;
  const onAsked = useEffectEvent((_asked: string) => reload());
  useEffect(() => onAsked(asked), [asked]);
}
