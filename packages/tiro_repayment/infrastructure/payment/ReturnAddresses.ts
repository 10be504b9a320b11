import type { RepaymentSettings } from 'tiro_config';
import type { OnlineMethod } from '../../domain/payment/providers.ts';

/** Where each provider sends customers who are done. */
export type ReturnAddresses = Readonly<Record<OnlineMethod, string>> & {
  /** What MoMo calls this kind of app. */
  readonly momoClient: string;
};

/** Those that are not agreed with the provider beforehand hold the payment's mark, so that nobody else can write them. */
export type WaysBack = (settings: RepaymentSettings, isInsider: boolean, mark: string) => ReturnAddresses;
