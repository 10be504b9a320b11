/*
 * Narrows the repayment settings to browserPages and gives them a token for injection.
 */
import { token } from 'sarvo_core';
import type { RepaymentSettings } from 'tiro_config';

export type DirectDebitSettings = Pick<RepaymentSettings, 'browserPages'>;
export const DirectDebitSettingsToken = token<DirectDebitSettings>('DirectDebitSettings');
