import type { SarvoCore } from 'sarvo_core';
import type { RepaymentSettings } from 'tiro_config';
import type { HandOverEnd } from '../../application/payment/PaymentCubit.ts';
import type { OnlineMethod } from '../../domain/payment/providers.ts';
import type { CreatedPayment } from '../../domain/payment/RepaymentTransaction.ts';

interface HandOverOrder extends CreatedPayment {
  readonly method: OnlineMethod;
  /** Where the provider sends the customer back to. */
  readonly returnAddress: string;
  readonly settings: RepaymentSettings;
  /** The lender's own staff pay in the providers' test environments. */
  readonly isInsider: boolean;
}

/** Opens a provider for a payment. */
export type HandOver = (core: SarvoCore, order: HandOverOrder) => Promise<HandOverEnd>;
