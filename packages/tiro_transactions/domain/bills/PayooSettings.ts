/*
 * Narrows the repayment settings to the three that paying at Payoo's needs.
 */
import { token } from 'sarvo_core';
import type { RepaymentSettings } from 'tiro_config';

export type PayooSettings = Pick<RepaymentSettings, 'payooMerchantId' | 'payooIsDev' | 'browserPages'>;
export const PayooSettingsToken = token<PayooSettings>('PayooSettings');
