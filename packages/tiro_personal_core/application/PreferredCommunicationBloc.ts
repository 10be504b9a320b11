/*
 * Shows a customer's contact channels in two groups and saves each switch as it is flipped,
 * putting the new value in the state before the back-end has answered. Loads and saves go through
 * one queue, while the toggles themselves overlap. A reply that still belongs to the loaded
 * customer updates the last known back-end values and the set of unsaved groups, but only the
 * latest toggle's reply is shown. A load has to succeed first, because a toggle does nothing while
 * its group is undefined.
 */
import type { Result } from 'neverthrow';
import { Bloc, type CaseOf, type Handlers, inTurn, onlyLatest, record, union } from 'sarvo_bloc';
import type { ICurrentUserRepository, LoadingState } from 'sarvo_shared_core';
import type { IProfileRepository } from '../domain/IProfileRepository.ts';
import type { PersonalInfoUpdatedResponse, PreferredCommunication } from '../domain/UserPersonalInfo.ts';
import type { ProfilePropertiesRepository } from '../infrastructure/profilePropertiesRepository.ts';

/**
 * These names double as keys of the state and of the update request, which lets toggle write {
 * [group]: changed } to both.
 */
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

interface PreferredCommunicationServices {
  readonly profile: IProfileRepository;
  readonly properties: Pick<ProfilePropertiesRepository, 'updatePreferredCommunication'>;
  readonly currentUser: Pick<ICurrentUserRepository, 'userId'>;
  /** Customer service keeps its last channel. */
  readonly onLastKept: () => void;
  /** A change was not saved, and the customer has left the page. */
  readonly onLost: () => void;
}

/** By which channels the lender may turn to the customer. Every switch is saved at once. */
export class PreferredCommunicationBloc extends Bloc<
  PreferredCommunicationEvent,
  PreferredCommunicationState
> {
  readonly #services: PreferredCommunicationServices;
  /** A switch moves while the one before is being saved; the back-end gets them one by one. */
  protected override readonly isConcurrent = true;
  readonly #inTurn = inTurn();
  readonly #begin = onlyLatest();
  /** Those whose latest change was not saved. A change has all channels of its group. */
  readonly #unsaved = new Set<CommunicationGroup>();
  /** What the lender last told of both groups. */
  #held: Partial<PreferredCommunicationState> = {};
  /**
   * Whose channels are loaded. Waiting saves and late replies are dropped once the current user id
   * differs from it.
   */
  #customer: string | undefined;

  constructor(services: PreferredCommunicationServices) {
    super(
      record<PreferredCommunicationState>('PreferredCommunicationState', {
        loadingState: 'isInitial',
        customerService: undefined,
        promotions: undefined,
      }),
    );
    this.#services = services;
  }

  protected readonly handlers: Handlers<PreferredCommunicationEvent> = {
    initialize: async () => {
      const { profile, currentUser } = this.#services;
      this.patch({ loadingState: 'isInitial' });
      this.#customer = await currentUser.userId();
      // Queued behind the saves under way, so the profile is read after they have ended and their
      // marks can be cleared.
      const reply = await this.#inTurn(() => profile.getPersonalInfo());
      this.#unsaved.clear();
      this.patch(this.#take(reply));
    },
    toggle: async ({ group, type }) => {
      const { properties, currentUser, onLastKept, onLost } = this.#services;
      // Nothing is awaited from here to the patch, so a quick second toggle reads the result of
      // the first. With only call and sms on, switching off sms and then call stops at the second,
      // as call is by then the last one.
      const channels = this.state[group];
      // An absent channel cannot be switched, unlike one that is false.
      if (channels?.[type] === undefined) return;
      const changed = { ...channels, [type]: !channels[type] };
      // Customer service must reach the customer somehow.
      const isReachable = communicationTypes.some((it) => changed[it]);
      if (group === 'customerService' && !isReachable) return onLastKept();
      const isLatest = this.#begin();
      this.patch({ loadingState: 'isLoading', [group]: changed });
      const isHere = async () => (await currentUser.userId()) === this.#customer;
      // The user is checked when the turn comes, not when the switch is flipped, as it may change
      // during the wait. A mismatch gives false instead of a Result, which the next check catches.
      const reply = await this.#inTurn(
        async () => (await isHere()) && properties.updatePreferredCommunication({ [group]: changed }),
      );
      if (!reply || !(await isHere())) return;
      // A later success makes up for an earlier failure in the same group, but not for one in the
      // other. The mark must be set before #take, which reads the size of the set.
      if (reply.isOk()) this.#unsaved.delete(group);
      else this.#unsaved.add(group);
      // Runs for an outdated reply too, because it also stores the back-end's values in #held.
      const changes = this.#take(reply);
      // An older reply would undo a newer switch in the state, so the patch and onLost are left to
      // the latest toggle.
      if (!isLatest()) return;
      this.patch(changes);
      if (this.isClosed && this.#unsaved.size > 0) onLost();
    },
  };

  /**
   * Refreshes #held from a good reply and leaves it alone after a failed one, so that patching the
   * result rolls the switches back. After a failed first load #held is still empty and only the
   * loading state changes. A good reply also gives isUnexpectedError while a group is marked, as
   * when promotions failed and customerService was saved next.
   */
  #take(reply: Result<PersonalInfoUpdatedResponse, unknown>): Partial<PreferredCommunicationState> {
    if (reply.isOk()) {
      const { preferredCommunicationCustomerService, preferredCommunicationPromotions } = reply.value;
      this.#held = {
        customerService: preferredCommunicationCustomerService,
        promotions: preferredCommunicationPromotions,
      };
    }
    const isSaved = reply.isOk() && this.#unsaved.size === 0;
    return { ...this.#held, loadingState: isSaved ? 'isCompleted' : 'isUnexpectedError' };
  }
}
