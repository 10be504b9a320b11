import { type CaseOf, record, union } from 'sarvo_bloc';
import type { DeeplinkModel } from 'tiro_domain';

export interface DeeplinkResolverState {
  /** The link to open now. */
  readonly deeplink: DeeplinkModel | undefined;
  /** A link arrived that nobody can read. */
  readonly isError: boolean;
}

export const initialDeeplinkResolverState: DeeplinkResolverState = record('DeeplinkResolverState', {
  deeplink: undefined,
  isError: false,
});

export const DeeplinkResolverEvent = union('DeeplinkResolverEvent', {
  init: () => ({}),
  /** Whether screens may be opened: the home screen is there, and the lock screen is not. */
  isListening: (listening: boolean) => ({ listening }),
  openDeeplink: (deeplink: DeeplinkModel) => ({ deeplink }),
  proceed: (deeplink: DeeplinkModel) => ({ deeplink }),
  error: (errorMessage: string | undefined) => ({ errorMessage }),
});
export type DeeplinkResolverEvent = CaseOf<typeof DeeplinkResolverEvent>;
