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

export const isInsider = ({ accessLevel }: CurrentUser): boolean => accessLevel?.toLowerCase() === 'insider';
