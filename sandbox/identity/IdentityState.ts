import { randomBytes } from 'node:crypto';
import { type Customer, genderOf } from '../customers/Customer.ts';
import { customers } from '../customers/customers.ts';
import type { Journey } from './journeys.ts';
import type { SignIn } from './signIns.ts';

type Channels = { readonly call?: boolean; readonly sms?: boolean; readonly email?: boolean };

interface Profile {
  gender?: 'male' | 'female';
  /** How the customer wants to be reached. */
  customerService: Channels;
  promotions: Channels;
}

export type Account = { -readonly [K in keyof Customer]: Customer[K] } & {
  biometric: boolean;
  readonly oldPasswords: string[];
  readonly devices: Set<string>;
  /** Since the last right password or lock. */
  wrongPasswords: number;
  /** Since the last right password; the third lasts. */
  locks: number;
  lockedUntil?: number;
  readonly profile: Profile;
  mustChangeUsername: boolean;
  mustChangePassword: boolean;
  mustChangeSecondIdentifier: boolean;
  /** Nobody finds this customer by what they prove at first, only by documents. */
  mustShowDocuments: boolean;
};

export interface IdentityState {
  readonly signingKey: Buffer;
  readonly accounts: Account[];
  readonly signIns: SignIn[];
  /** Access tokens that a test let run out before their time. */
  readonly expiredTokens: Set<string>;
  readonly journeys: Map<string, Journey>;
}

export const toAccount = (customer: Customer): Account => ({
  ...structuredClone(customer),
  biometric: false,
  oldPasswords: [],
  devices: new Set(),
  wrongPasswords: 0,
  locks: 0,
  profile: {
    gender: customer.secondIds.idCard ? genderOf(customer.secondIds.idCard) : undefined,
    customerService: { call: true, sms: true, email: false },
    promotions: { call: false, sms: false, email: false },
  },
  mustChangeUsername: false,
  mustChangePassword: false,
  mustChangeSecondIdentifier: false,
  mustShowDocuments: false,
});

export const createIdentityState = (): IdentityState => ({
  signingKey: randomBytes(32),
  accounts: customers.map(toAccount),
  signIns: [],
  expiredTokens: new Set(),
  journeys: new Map(),
});
