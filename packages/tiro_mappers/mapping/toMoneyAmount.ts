/*
 * Builds a MoneyAmount even from an absent reply, with both parts undefined.
 */
import type { MoneyAmount as Reply } from 'selfcareapi/common';
import { MoneyAmount } from 'tiro_domain';

export const toMoneyAmount = ({ value, currency }: Reply = {}): MoneyAmount => MoneyAmount(value, currency);
