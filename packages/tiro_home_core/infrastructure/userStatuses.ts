import type { SignOnStatus } from 'sarvo_shared_core';
import type { UserStatusEnum } from 'selfcareapi/widgets';

/** The customer's status as the back-end calls it. */
export const userStatuses: Readonly<Record<SignOnStatus, UserStatusEnum>> = {
  anonymous: 'guest',
  registered: 'registered',
  client: 'client',
};
