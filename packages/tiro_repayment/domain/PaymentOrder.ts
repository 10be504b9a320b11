import type { Decimal } from 'decimal.js';
import type { ScreenArguments } from 'sarvo_core';
import type { RepaymentContract } from 'tiro_domain';
import type { RepaymentBank } from './methods/RepaymentBank.ts';
import type { RepaymentPaymentMethod } from './methods/RepaymentPaymentMethod.ts';
import type { RepaymentContractVirtualAccount } from './VirtualAccount.ts';

/** What the customer has decided: the contract, the amount and the way to pay. */
export interface PaymentOrder extends ScreenArguments {
  readonly contract: RepaymentContract;
  readonly amount: Decimal;
  readonly method: RepaymentPaymentMethod;
  /** For a transfer from a banking app. */
  readonly bank?: RepaymentBank | undefined;
  /** For a transfer of any kind. */
  readonly virtualAccount?: RepaymentContractVirtualAccount | undefined;
}
