import type { StartChangePhoneNumberSessionResponse } from 'identityapi/changePhone';
import type { IIdentityRepository } from 'sarvo_auth';
import type { IChangePhoneRepository } from 'sarvo_auth/recovery';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import type { CurrentUser, ICurrentUserRepository, LoadingState } from 'sarvo_shared_core';
import type { IProfileRepository, PersonalInfoUpdatedResponse, UserPersonalInfo } from 'tiro_personal_core';

export const PersonalDetailsEvent = union('PersonalDetailsEvent', {
  load: () => ({}),
  reloadPersonalInfo: (updatedResponse: PersonalInfoUpdatedResponse) => ({ updatedResponse }),
  initSession: () => ({}),
  reloadPhoneNumber: (phoneNumber: string) => ({ phoneNumber }),
  reloadEmail: (email: string) => ({ email }),
});
export type PersonalDetailsEvent = CaseOf<typeof PersonalDetailsEvent>;

export interface PersonalDetailsState {
  readonly state: LoadingState;
  /** None until it has been loaded. */
  readonly info: UserPersonalInfo | undefined;
  readonly phoneNumber: string | undefined;
  /** The change of the phone number that was begun last. */
  readonly response: StartChangePhoneNumberSessionResponse | undefined;
  /** None for those who have no product yet, and may still change who they are. */
  readonly cuidStr: string | undefined;
}

interface PersonalDetailsServices {
  readonly profile: IProfileRepository;
  readonly phoneChange: Pick<IChangePhoneRepository, 'initSession'>;
  readonly identity: Pick<IIdentityRepository, 'userCuid' | 'refreshToken'>;
  readonly users: Pick<ICurrentUserRepository, 'getUser'>;
}

/** Gathers what is known of the customer, and takes over what they change on other screens. */
export class PersonalDetailsBloc extends Bloc<PersonalDetailsEvent, PersonalDetailsState> {
  readonly #services: PersonalDetailsServices;

  constructor(services: PersonalDetailsServices) {
    super(
      record<PersonalDetailsState>('PersonalDetailsState', {
        state: 'isInitial',
        info: undefined,
        phoneNumber: undefined,
        response: undefined,
        cuidStr: undefined,
      }),
    );
    this.#services = services;
  }

  protected override readonly onceAtATime = ['initSession'] as const;

  protected readonly handlers: Handlers<PersonalDetailsEvent> = {
    load: async () => {
      const { profile, identity, users } = this.#services;
      this.patch({ state: 'isLoading' });
      const [info, cuid, user] = await Promise.all([
        profile.getPersonalInfo(),
        identity.userCuid(),
        users.getUser(),
      ]);
      if (info.isErr()) return this.patch({ state: 'isUnexpectedError' });
      const { email, phoneNumber } = user.unwrapOr<Pick<CurrentUser, 'email' | 'phoneNumber'>>({});
      this.patch({
        state: 'isCompleted',
        info: { ...info.value, email },
        phoneNumber,
        cuidStr: cuid || undefined,
      });
    },
    reloadPersonalInfo: ({ updatedResponse }) =>
      this.patch({ info: { ...updatedResponse, email: this.state.info?.email } }),
    initSession: async () => {
      this.patch({ state: 'isLoading' });
      const session = await this.#services.phoneChange.initSession();
      if (session.isErr()) this.patch({ state: 'isUnexpectedError' });
      else this.patch({ state: 'isCompleted', response: session.value });
    },
    reloadPhoneNumber: ({ phoneNumber }) => this.#reload({ phoneNumber }),
    reloadEmail: ({ email }) => this.#reload({ info: { ...this.state.info, email } }),
  };

  /** For what the session tells of the customer, too: without a new one the old value would come back. */
  async #reload(changes: Partial<PersonalDetailsState>): Promise<void> {
    this.patch({ state: 'isLoading' });
    await this.#services.identity.refreshToken({ updateClaims: true });
    this.patch({ state: 'isCompleted', ...changes });
  }
}
