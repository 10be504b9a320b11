/*
 * Describes the self-service row of the account menu: where it stands, which feature flag it
 * names, and the screen that a tap pushes.
 */
import type { AccountMenuRow } from 'tiro_home_core';
import { L10nTiroTransactions } from 'tiro_transactions/texts';
import { SelfServiceScreens } from '../domain/screens.ts';

export const accountMenuRow: AccountMenuRow = {
  testID: '__selfServiceRow__',
  below: '__loansMenuRow__',
  title: () => L10nTiroTransactions.selfService,
  icon: 'cash_outline',
  isForGuests: true,
  featureFlag: 'tiro.profile.self-service',
  onTap: ({ navigator }) => void navigator.pushTyped(SelfServiceScreens.SelfServiceMenuScreen),
};
