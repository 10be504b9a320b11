import type { StartChangePhoneNumberSessionResponse } from 'identityapi/changePhone';
import type { IIdentityRepository } from 'sarvo_auth';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import type { CurrentUser, ICurrentUserRepository } from 'sarvo_shared_core';
import type { ChangePhoneRepository } from 'tiro_auth/parts';
import type { IProfileRepository, PersonalInfoUpdatedResponse, UserPersonalInfo } from 'tiro_personal_core';

export const PersonalDetailsEvent = union('PersonalDetailsEvent', {
  load: () => ({}),
  reloadPersonalInfo: (updatedResponse: PersonalInfoUpdatedResponse) => ({ updatedResponse }),
  initSession: () => ({}),
  reloadPhoneNumber: (phoneNumber: string) => ({ phoneNumber }),
  reloadEmail: (email: string) => ({ email }),
  /** The session tells something else of the customer: a change may take until after they have come back here. */
  userChanged: (user: CurrentUser) => ({ user }),
});
export type PersonalDetailsEvent = CaseOf<typeof PersonalDetailsEvent>;

interface PersonalDetailsState {
  readonly isLoading: boolean;
  readonly isError: boolean;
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
  readonly phoneChange: Pick<ChangePhoneRepository, 'initSession'>;
  readonly identity: Pick<IIdentityRepository, 'userCuid' | 'refreshToken'>;
  readonly users: Pick<ICurrentUserRepository, 'getUser'>;
}

/** Gathers what is known of the customer, and takes over what they change on other screens. */
export class PersonalDetailsBloc extends Bloc<PersonalDetailsEvent, PersonalDetailsState> {
  readonly #services: PersonalDetailsServices;

  constructor(services: PersonalDetailsServices) {
    super(
      record<PersonalDetailsState>('PersonalDetailsState', {
        isLoading: false,
        isError: false,
        info: undefined,
        phoneNumber: undefined,
        response: undefined,
        cuidStr: undefined,
      }),
    );
    this.#services = services;
  }

  protected override readonly ignoredWhilePending = ['initSession'] as const;

  protected readonly handlers: Handlers<PersonalDetailsEvent> = {
    load: () => this.during('isLoading', () => this.#load(), { isError: false }),
    reloadPersonalInfo: ({ updatedResponse }) =>
      this.patch({ info: { ...updatedResponse, email: this.state.info?.email } }),
    initSession: () =>
      this.during('isLoading', async () => {
        const session = await this.#services.phoneChange.initSession();
        return session.isErr() ? { isError: true } : { response: session.value };
      }),
    reloadPhoneNumber: ({ phoneNumber }) => this.#reload({ phoneNumber }),
    reloadEmail: ({ email }) => this.patch({ info: { ...this.state.info, email } }),
    userChanged: ({ user: { email, phoneNumber } }) => {
      if (this.state.info) this.patch({ info: { ...this.state.info, email }, phoneNumber });
    },
  };

  async #load(): Promise<Partial<PersonalDetailsState>> {
    const { profile, identity, users } = this.#services;
    const [info, cuid, user] = await Promise.all([
      profile.getPersonalInfo(),
      identity.userCuid(),
      users.getUser(),
    ]);
    if (info.isErr()) return { isError: true };
    const { email, phoneNumber } = user.unwrapOr<Pick<CurrentUser, 'email' | 'phoneNumber'>>({});
    return { info: { ...info.value, email }, phoneNumber, cuidStr: cuid || undefined };
  }

  /** For what the session tells of the customer, too: without a new one the old value would come back. */
  #reload(changes: Partial<PersonalDetailsState>): Promise<void> {
    return this.during('isLoading', async () => {
      await this.#services.identity.refreshToken({ updateClaims: true });
      return changes;
    });
  }
}
