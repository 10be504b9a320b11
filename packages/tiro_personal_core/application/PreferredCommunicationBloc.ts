import type { Result } from 'neverthrow';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import type { LoadingState } from 'sarvo_shared_core';
import type { IProfileRepository } from '../domain/IProfileRepository.ts';
import type { PersonalInfoUpdatedResponse, PreferredCommunication } from '../domain/UserPersonalInfo.ts';
import type { ProfilePropertiesRepository } from '../infrastructure/profilePropertiesRepository.ts';

export type CommunicationGroup = 'customerService' | 'promotions';
export const communicationTypes = ['call', 'sms', 'email'] as const;
export type CommunicationType = (typeof communicationTypes)[number];

export const PreferredCommunicationEvent = union('PreferredCommunicationEvent', {
  initialize: () => ({}),
  toggle: (group: CommunicationGroup, type: CommunicationType) => ({ group, type }),
});
export type PreferredCommunicationEvent = CaseOf<typeof PreferredCommunicationEvent>;

interface PreferredCommunicationState {
  readonly loadingState: LoadingState;
  readonly customerService: PreferredCommunication | undefined;
  readonly promotions: PreferredCommunication | undefined;
}

/** By which channels the lender may turn to the customer. Every switch is saved at once. */
export class PreferredCommunicationBloc extends Bloc<
  PreferredCommunicationEvent,
  PreferredCommunicationState
> {
  readonly #profile: IProfileRepository;
  readonly #properties: Pick<ProfilePropertiesRepository, 'updatePreferredCommunication'>;
  readonly #onLastKept: () => void;

  constructor(
    profile: IProfileRepository,
    properties: Pick<ProfilePropertiesRepository, 'updatePreferredCommunication'>,
    onLastKept: () => void,
  ) {
    super(
      record<PreferredCommunicationState>('PreferredCommunicationState', {
        loadingState: 'isInitial',
        customerService: undefined,
        promotions: undefined,
      }),
    );
    this.#profile = profile;
    this.#properties = properties;
    this.#onLastKept = onLastKept;
  }

  protected readonly handlers: Handlers<PreferredCommunicationEvent> = {
    initialize: async () => {
      this.patch({ loadingState: 'isInitial' });
      this.#show(await this.#profile.getPersonalInfo());
    },
    toggle: async ({ group, type }) => {
      const channels = this.state[group];
      if (channels?.[type] === undefined) return;
      const changed = { ...channels, [type]: !channels[type] };
      // Customer service must reach the customer somehow.
      const isReachable = communicationTypes.some((it) => changed[it]);
      if (group === 'customerService' && !isReachable) return this.#onLastKept();
      // The switch moves at once, and back after a failure.
      this.patch({ loadingState: 'isLoading', [group]: changed });
      const profile = await this.#properties.updatePreferredCommunication({ [group]: changed });
      this.#show(profile, { [group]: channels });
    },
  };

  #show(
    profile: Result<PersonalInfoUpdatedResponse, unknown>,
    otherwise: Partial<PreferredCommunicationState> = {},
  ): void {
    const loaded = profile.map((it) => ({
      loadingState: 'isCompleted' as const,
      customerService: it.preferredCommunicationCustomerService,
      promotions: it.preferredCommunicationPromotions,
    }));
    this.patch(loaded.unwrapOr({ ...otherwise, loadingState: 'isUnexpectedError' }));
  }
}
