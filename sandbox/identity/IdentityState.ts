import { randomBytes } from 'node:crypto';
import type { Customer } from '../customers/Customer.ts';
import { customers } from '../customers/customers.ts';

export interface Account extends Customer {
  biometric: boolean;
}

/** What a token set stands for. Without an account the session is anonymous. */
export interface SignIn {
  readonly id: string;
  readonly account?: Account;
  readonly deviceId?: string;
  accessToken: string;
  accessExpiresAt: number;
  refreshToken: string;
}

export interface IdentityState {
  readonly signingKey: Buffer;
  readonly accounts: Account[];
  readonly signIns: SignIn[];
}

export const createIdentityState = (): IdentityState => ({
  signingKey: randomBytes(32),
  accounts: customers.map((customer) => ({ ...customer, biometric: false })),
  signIns: [],
});
