/*
 * Listens to three streams and tells analytics and crash reports who the user is. Authorization
 * and flag changes make it read the current user again, while the identity stream hands over the
 * user itself; all three end in #bind. When the app becomes authorized, #onSignedIn follows: it
 * passes on the analytics client id and loads the environment config.
 */
import type { IIdentityRepository } from 'sarvo_auth';
import { token } from 'sarvo_core';
import {
  type CurrentUser,
  type EventTrackingService,
  type ICurrentUserRepository,
  type IFeatureFlagRepository,
  isInsider,
} from 'sarvo_shared_core';
import type { IEnvironmentConfigRepository } from 'tiro_config';
import type { CrashReports } from './CrashReports.ts';
import type { GaClientIdRepository } from './gaClientIdRepository.ts';

interface UserAuthorizationRepositoryOptions {
  readonly identity: IIdentityRepository;
  readonly currentUser: ICurrentUserRepository;
  readonly environment: IEnvironmentConfigRepository;
  readonly flags: IFeatureFlagRepository;
  readonly crashReports: Pick<CrashReports, 'updateUserIdentifier' | 'updateGaClientId'>;
  readonly analytics: Pick<EventTrackingService, 'setUser'>;
  readonly profile: GaClientIdRepository;
}

/** Keeps analytics and crash reports told whose app it is, and loads what a signed-in customer needs. */
export class UserAuthorizationRepository {
  readonly #options: UserAuthorizationRepositoryOptions;

  constructor(options: UserAuthorizationRepositoryOptions) {
    this.#options = options;
  }

  /** To be called once. */
  init(): void {
    // The subscriptions are not kept, so a second call would add another set and report each
    // change twice.
    const { identity, currentUser, flags } = this.#options;
    const bindCurrent = async () => this.#bind(await currentUser.getCurrentUser());
    identity.authorizedStream.subscribe(async (isAuthorized) => {
      // Awaited first, so that the user is bound before the work of the sign-in begins.
      await bindCurrent();
      if (isAuthorized) await this.#onSignedIn();
    });
    identity.streamIdentity().subscribe((user) => this.#bind(user));
    flags.changes.subscribe(bindCurrent);
  }

  async #onSignedIn(): Promise<void> {
    const { profile, crashReports, environment } = this.#options;
    const gaClientId = await profile.getGaClientId();
    // Crash reports get the id even when there is none, while the profile is updated only with a
    // real one.
    crashReports.updateGaClientId(gaClientId);
    if (gaClientId) await profile.updateGaClientId(gaClientId);
    await environment.getEnvironmentConfig();
  }

  async #bind(user: CurrentUser | undefined): Promise<void> {
    const { identity, analytics, crashReports } = this.#options;
    // Without a user the identity repository is not asked; the flags are false and the id is
    // empty.
    if (!user) return analytics.setUser({ isExistingUser: false, isInsider: false, userId: '' });
    const userId = user.id ?? '';
    // Comes before the awaits below, so crash reports know the user while the identity lookups
    // still run.
    crashReports.updateUserIdentifier(userId);
    analytics.setUser({
      isExistingUser: await identity.isExistingUser(),
      isInsider: isInsider(user),
      userId,
      cuid: await identity.userCuid(),
      phoneNumber: user.phoneNumber,
    });
  }
}
export const UserAuthorizationRepositoryToken = token<UserAuthorizationRepository>(
  'UserAuthorizationRepository',
);
