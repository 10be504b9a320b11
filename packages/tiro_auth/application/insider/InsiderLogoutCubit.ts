import type { IIdentityRepository } from 'sarvo_auth';
import { Cubit, record, waitAtMost } from 'sarvo_bloc';
import type { ICurrentUserRepository, IFeatureFlagInitService } from 'sarvo_shared_core';

/** In milliseconds. New flags take their place whenever they come. */
const longestWaitForFlags = 2000;

interface InsiderLogoutState {
  readonly status: 'isLoading' | 'isCompletedButNeedMore' | 'isCompleted' | 'isUnexpectedError';
  /** Where the guest session can be made an insider's. */
  readonly portalUrl: string;
}

interface InsiderLogoutOptions {
  /** Of the portal for the lender's own staff. */
  readonly baseUrl: string;
  readonly currentUser: Pick<ICurrentUserRepository, 'userId' | 'isInsider'>;
  readonly identity: Pick<IIdentityRepository, 'refreshToken'>;
  readonly flags: Pick<IFeatureFlagInitService, 'onUserChanged'>;
}

/** Makes an insider of a guest again. */
export class InsiderLogoutCubit extends Cubit<InsiderLogoutState> {
  readonly #options: InsiderLogoutOptions;

  constructor(options: InsiderLogoutOptions) {
    super(record<InsiderLogoutState>('InsiderLogoutState', { status: 'isLoading', portalUrl: '' }));
    this.#options = options;
  }

  async init(): Promise<void> {
    const { baseUrl, currentUser } = this.#options;
    const userId = (await currentUser.userId()) ?? '';
    this.patch({
      status: 'isCompletedButNeedMore',
      portalUrl: `${baseUrl}?userId=${encodeURIComponent(userId)}`,
    });
  }

  /** After a visit to the portal: only new tokens tell what became of it. */
  async refreshUser(): Promise<void> {
    const { identity, flags, currentUser } = this.#options;
    this.patch({ status: 'isLoading' });
    await identity.refreshToken({ updateClaims: true });
    await waitAtMost(
      longestWaitForFlags,
      flags.onUserChanged().catch(() => undefined),
    );
    const isInsider = await currentUser.isInsider();
    this.patch({ status: isInsider ? 'isCompleted' : 'isUnexpectedError' });
  }
}
