import type { Observable } from 'rxjs';
import { token } from 'sarvo_core';
import type { CurrentUser } from 'sarvo_shared_core';
import type { IVindarPairingRepository } from '../pairing/IVindarPairingRepository.ts';
import type { ITiroSignUpRepository } from '../signUp/ITiroSignUpRepository.ts';
import type { IUserRepository } from '../user/IUserRepository.ts';
import type { IConnectUserRepository } from './IConnectUserRepository.ts';

/** The session, as all other packages see it. */
export interface IIdentityRepository
  extends IUserRepository,
    Omit<IConnectUserRepository, 'startSession'>,
    ITiroSignUpRepository,
    IVindarPairingRepository {
  /** True when a customer unlocks the app or finishes a registration, false when one signs out. Nothing is replayed. */
  readonly authorizedStream: Observable<boolean>;
  /** Told at every change; nothing is replayed. */
  readonly userIdStream: Observable<string | undefined>;
  /** The customer now and at every change. */
  streamIdentity(): Observable<CurrentUser | undefined>;
  /** Sees whether another browser tab has signed somebody in or out, which this one may have slept through. */
  refreshIdentity(): Promise<void>;
  setAppLocked(isLocked: boolean): Promise<void>;
  /** Now and whenever it is said. Signing in and out unlock the app. Each browser tab has a lock of its own. */
  appLockedStream(): Observable<boolean>;
  /** Whether the last sign-in is recent enough for the app to be unlocked. */
  isLastLoginInValidDateRange(): Promise<boolean>;
  /** By the access token. */
  isUserInsider(): Promise<boolean>;
  /** Ends `authorizedStream`. */
  close(): void;
}
export const IIdentityRepository = token<IIdentityRepository>('IIdentityRepository');
