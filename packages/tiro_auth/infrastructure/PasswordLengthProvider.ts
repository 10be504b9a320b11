import type { ICurrentUserRepository } from 'sarvo_shared_core';
import type { IEnvironmentConfigRepository, RemoteConfigRepository } from 'tiro_config';

interface Sources {
  readonly currentUser: Pick<ICurrentUserRepository, 'getCurrentUserPasswordLength'>;
  readonly remote: Pick<RemoteConfigRepository, 'getIntValueByKey'>;
  readonly environment: Pick<IEnvironmentConfigRepository, 'config'>;
}

/** As many as at the last sign-in on this device, else as many as the back-end wants. */
export class PasswordLengthProvider {
  readonly #sources: Sources;

  constructor(sources: Sources) {
    this.#sources = sources;
  }

  async getPasswordLength(): Promise<number> {
    const { currentUser, remote, environment } = this.#sources;
    const stored = (await currentUser.getCurrentUserPasswordLength()).unwrapOr(undefined);
    return (
      stored ??
      (remote.getIntValueByKey('pin_length').unwrapOr(0) || environment.config.tiroIdentity.passwordLength)
    );
  }
}
