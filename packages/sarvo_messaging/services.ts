/*
 * Declares the typed keys under which the messaging package's parts find each other. `Pick`
 * narrows three of them to the members that users may call, and the type-only imports load none of
 * the classes at run time.
 */
import { token } from 'sarvo_core';
import type { PushMessages } from './application/PushMessages.ts';
import type { PushRegistration } from './application/PushRegistration.ts';
import type { IPushDevice } from './domain/IPushDevice.ts';
import type { MessagingRepository } from './infrastructure/MessagingRepository.ts';

// What the package's own parts share.
export const PushDeviceToken = token<IPushDevice>('PushDevice');
export const PushMessagesToken = token<Pick<PushMessages, 'received' | 'tapped' | 'history'>>('PushMessages');
export const MessagingRepositoryToken =
  token<Pick<MessagingRepository, 'requestMessage' | 'reportDelivery'>>('MessagingRepository');
export const PushRegistrationToken =
  token<Pick<PushRegistration, 'start' | 'remove' | 'getState' | 'repeat'>>('PushRegistration');
