import type { Result } from 'neverthrow';
import type { Logger } from 'sarvo_shared_core';
import type { EnvironmentConfigApi, TiroIdentityConfig } from 'selfcareapi/environmentConfig';
import type {
  EnvironmentConfigFailure,
  IEnvironmentConfigRepository,
} from '../domain/IEnvironmentConfigRepository.ts';
import type { ConfigurationRoot, TiroIdentityConfiguration } from '../settings/ConfigurationRoot.ts';
import { attempt } from './attempt.ts';

export class EnvironmentConfigRepository implements IEnvironmentConfigRepository {
  readonly #api: EnvironmentConfigApi;
  readonly #logger: Logger;
  readonly #seed: ConfigurationRoot;
  #loaded: Promise<Result<ConfigurationRoot, EnvironmentConfigFailure>> | undefined;
  #config: ConfigurationRoot;
}
