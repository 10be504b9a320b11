/*
 * Requests a list of permissions one at a time and tells analytics of the dialog and the answer
 * for those it has labels for. The event picks the list: what the permission service names for
 * communication, or location alone. A run goes to asking, and to finished once the last request
 * has resolved, whether the customer agreed or not.
 */
import type { IPermissionsService, Permission } from 'kub_platform';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import type { SarvoTrackingService } from 'sarvo_shared_core';

export const ConsentsEvent = union('ConsentsEvent', {
  startAskingForCommunication: () => ({}),
  startAskingForLocation: () => ({}),
});
export type ConsentsEvent = CaseOf<typeof ConsentsEvent>;

interface ConsentsState {
  readonly status: 'preInit' | 'asking' | 'finished';
}

interface TrackedPermission {
  /** Label of the dialog. */
  readonly dialog: string;
  /** Category and label of what the customer answers there. */
  readonly category: string;
  readonly answer: string;
}

/**
 * A permission with no entry here, such as contacts, is still requested but sends no analytics.
 */
const trackedPermissions: Partial<Record<Permission, TrackedPermission>> = {
  location: {
    dialog: 'app_permission_location',
    category: 'onboarding_app_permission_user_location',
    answer: 'permission_user_location',
  },
  notification: {
    dialog: 'app_permission_notification',
    category: 'onboarding_app_permission_notification',
    answer: 'permission_user_notification',
  },
  sms: {
    dialog: 'app_permission_sms_message',
    category: 'onboarding_app_permission_sms_message',
    answer: 'permission_sms_message',
  },
};

const stateOf = (status: ConsentsState['status']) => record<ConsentsState>('ConsentsState', { status });

/** Asks a new customer for permissions, one after another. */
export class ConsentsBloc extends Bloc<ConsentsEvent, ConsentsState> {
  readonly #permissions: Pick<IPermissionsService, 'request' | 'getCommunicationsPermissions'>;
  readonly #tracking: SarvoTrackingService;

  constructor(
    permissions: Pick<IPermissionsService, 'request' | 'getCommunicationsPermissions'>,
    tracking: SarvoTrackingService,
  ) {
    super(stateOf('preInit'));
    this.#permissions = permissions;
    this.#tracking = tracking;
  }

  protected readonly handlers: Handlers<ConsentsEvent> = {
    startAskingForCommunication: () => this.#askFor(this.#permissions.getCommunicationsPermissions()),
    startAskingForLocation: () => this.#askFor(['location']),
  };

  async #askFor(permissions: readonly Permission[]): Promise<void> {
    this.emit(stateOf('asking'));
    // Waiting inside the loop keeps the requests from overlapping and the events in the order of
    // the dialogs. An empty list goes straight on to finished.
    for (const permission of permissions) await this.#ask(permission);
    this.emit(stateOf('finished'));
  }

  async #ask(permission: Permission): Promise<void> {
    const tracked = trackedPermissions[permission];
    // Goes out before the request, so that the impression comes ahead of the click that answers
    // it.
    if (tracked) this.#tracking.trackViewEvent({ category: 'overlay_impression', label: tracked.dialog });
    const status = await this.#permissions.request(permission);
    if (!tracked) return;
    // Only granted counts as allow. A location answered with limited is therefore sent as
    // permission_user_location_deny.
    const answer = status === 'granted' ? 'allow' : 'deny';
    this.#tracking.trackClickEvent({ category: tracked.category, label: `${tracked.answer}_${answer}` });
  }
}
