import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { Failure } from 'sarvo_shared_core';
import type { ConfigurationRoot } from '../settings/ConfigurationRoot.ts';

/** The rules that passwords, PINs and e-mail addresses follow. */
export interface IEnvironmentConfigRepository {
  /** The back-end's, once it is loaded; the market's own until then. */
  readonly config: ConfigurationRoot;
  /** Asks the back-end, until it has answered once. */
  getEnvironmentConfig(): Promise<Result<ConfigurationRoot, Failure<'unexpected'>>>;
}
export const IEnvironmentConfigRepository = token<IEnvironmentConfigRepository>(
  'IEnvironmentConfigRepository',
);
