/*
 * Creates the typed token that stands for the repayment settings.
 */
import { token } from 'sarvo_core';
import type { RepaymentSettings } from 'tiro_config';

export const RepaymentSettingsToken = token<RepaymentSettings>('RepaymentSettings');
