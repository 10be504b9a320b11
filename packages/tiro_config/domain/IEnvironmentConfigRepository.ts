import type { Result } from 'neverthrow';
import { type CaseOf, union } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import type { ConfigurationRoot } from '../settings/ConfigurationRoot.ts';

export const EnvironmentConfigFailure = union('EnvironmentConfigFailure', { unexpected: () => ({}) });
export type EnvironmentConfigFailure = CaseOf<typeof EnvironmentConfigFailure>;

/** The rules that passwords, PINs and e-mail addresses follow. */
export interface IEnvironmentConfigRepository {
  /** The back-end's, once it is loaded; the market's own until then. */
  readonly config: ConfigurationRoot;
  /** Asks the back-end, until it has answered once. */
  getEnvironmentConfig(): Promise<Result<ConfigurationRoot, EnvironmentConfigFailure>>;
}
export const IEnvironmentConfigRepository = token<IEnvironmentConfigRepository>(
  'IEnvironmentConfigRepository',
);
