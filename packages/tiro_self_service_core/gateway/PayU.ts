import type { SarvoCore } from 'sarvo_core';

/** What the gateway's SDK is given, in its own words. */
export interface PayUCall {
  readonly vas_mobile_sdk_hash: string;
  readonly payment_mobile_sdk_hash: string;
  readonly paymentHash: string;
  /** With a decimal point, always. */
  readonly amount: string;
  readonly isProduction: boolean;
  readonly key: string;
  /** The contract that is paid for. */
  readonly productInfo: string;
  readonly transactionId: string;
  readonly firstName: string;
  readonly email: string;
  readonly phoneNumber: string;
  readonly successUrl: string;
  readonly failureUrl: string;
  readonly userCredential: 'default';
  readonly isNetBanking: boolean;
  readonly isDebitCard: boolean;
  readonly isUpi: boolean;
  readonly isWallet: false;
  readonly channelType: 'MOB';
}

/** Lets the customer pay. By the order's mark, they find their way back. Gives what the gateway said, and nothing where it said nothing. */
export type OpenPayU = (core: SarvoCore, call: PayUCall, mark: string) => Promise<string | undefined>;
