/*
 * Keeps the flags in step with the start of the app and with its user. preInit loads what the last
 * run stored, and init notes the app's name for the traits. When the user changes, their traits
 * are sent and the flags fetched after that; a reset fetches too, but sends no traits.
 */
import type { IPlatformService } from 'kub_platform';
import type { Result } from 'neverthrow';
import { Platform } from 'react-native';
import type {
  FeatureFlagFailure,
  ICurrentUserRepository,
  IFeatureFlagInitService,
  IFeatureFlagRepository,
} from 'sarvo_shared_core';

interface FeatureFlagInitServiceOptions {
  readonly repository: IFeatureFlagRepository;
  /** Loads the flags of the last run. */
  readonly load: () => Promise<void>;
  readonly platform: IPlatformService;
  /** None in a build without sessions. */
  readonly currentUser: Pick<ICurrentUserRepository, 'isCurrentUserAnonymous' | 'isInsider'> | undefined;
}

export class FeatureFlagInitService implements IFeatureFlagInitService {
  readonly #options: FeatureFlagInitServiceOptions;
  #appName = '';

  constructor(options: FeatureFlagInitServiceOptions) {
    this.#options = options;
  }

  init(appName: string): void {
    this.#appName = appName;
  }

  preInit(): Promise<void> {
    return this.#options.load();
  }

  /**
   * Without a user repository the customer counts as anonymous and as no insider, so registered
   * and insider both go out as "false". init has to run first, as the app trait is the name it
   * stored.
   */
  async setUserScopeTraits(): Promise<Result<void, FeatureFlagFailure>> {
    const { repository, platform, currentUser } = this.#options;
    const isAnonymous = (await currentUser?.isCurrentUserAnonymous()) ?? true;
    const isInsider = (await currentUser?.isInsider()) ?? false;
    const { version } = await platform.getPackageInfo();
    return repository.updateTraits({
      registered: String(!isAnonymous),
      insider: String(isInsider),
      app: this.#appName,
      platform: Platform.OS,
      debug: 'false',
      version,
    });
  }

  /**
   * The traits' result is ignored, so an err, as for a customer without an id, does not hold up
   * the fetch.
   */
  async onUserChanged(): Promise<void> {
    await this.setUserScopeTraits();
    await this.#options.repository.fetchFeatureFlags();
  }

  /**
   * In the other order, the reset would put the built-in flags over those just fetched.
   */
  async reset(): Promise<void> {
    await this.#options.repository.reset();
    await this.#options.repository.fetchFeatureFlags();
  }
}
