import { token } from 'sarvo_core';
import type { RepaymentPaymentMethod } from './methods/RepaymentPaymentMethod.ts';

/** What repayment remembers on the device until the customer signs out. Nothing of it ever fails. */
export interface IRepaymentStorage {
  getPreviousPaymentMethod(): Promise<RepaymentPaymentMethod | undefined>;
  setPreviousPaymentMethod(method: RepaymentPaymentMethod): Promise<void>;
  /** The `shortName` of a bank. */
  getPreviousMobileBankingAppShortName(): Promise<string | undefined>;
  /** None forgets it. */
  setPreviousMobileBankingAppShortName(shortName: string | undefined): Promise<void>;
  /** Whether the customer has read, for this contract, what a promise to pay is. */
  getPromiseToPayIntroIsShown(contractNumber: string): Promise<boolean>;
  setPromiseToPayIntroIsShown(contractNumber: string): Promise<void>;
}
export const IRepaymentStorage = token<IRepaymentStorage>('IRepaymentStorage');
