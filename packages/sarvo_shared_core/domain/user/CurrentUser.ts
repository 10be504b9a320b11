import { record } from 'sarvo_bloc';

/** Nobody in particular; a customer without a product; one who has or had products. */
export const signOnStatuses = ['anonymous', 'registered', 'client'] as const;
export type SignOnStatus = (typeof signOnStatuses)[number];

/** Whose session it is, as the identity service tells it. */
export interface CurrentUser {
  readonly id?: string | undefined;
  readonly firstName?: string | undefined;
  readonly middleName?: string | undefined;
  readonly lastName?: string | undefined;
  readonly phoneNumber?: string | undefined;
  readonly nickname?: string | undefined;
  readonly email?: string | undefined;
  readonly signOnState?: SignOnStatus | undefined;
  /** "insider" for the lender's own staff. */
  readonly accessLevel?: string | undefined;
  readonly username?: string | undefined;
  /** Whether the customer unlocks the app by fingerprint or face. */
  readonly biometric?: boolean | undefined;
}

export const CurrentUser = (fields: CurrentUser): CurrentUser => record('CurrentUser', fields);

/** Whether somebody looks at the app without an account. While nobody is known yet, ask `ICurrentUserRepository`. */
export const isGuest = ({ signOnState = 'anonymous' }: CurrentUser): boolean => signOnState === 'anonymous';

/** Guests have none, though they have an `id`. */
export const customerIdOf = (user: CurrentUser | undefined): string | undefined =>
  user && !isGuest(user) ? user.id : undefined;

/** A new e-mail address or phone number makes nobody a different customer. */
export function isSameCustomer(one: CurrentUser | undefined, other: CurrentUser | undefined): boolean {
  return one?.id === other?.id && one?.signOnState === other?.signOnState;
}

export const isInsider = ({ accessLevel }: CurrentUser): boolean => accessLevel?.toLowerCase() === 'insider';
