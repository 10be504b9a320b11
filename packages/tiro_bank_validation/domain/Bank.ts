import { type ScreenArguments, screenType } from 'sarvo_core';

/** What the customer has at the bank. */
export type BankType = 'account' | 'card';

export interface BankInfoModel {
  readonly bankName: string;
  readonly bankCode: string;
  readonly bankBranchSyncCode: string | undefined;
}

interface SelectBankNameScreenArguments extends ScreenArguments {
  readonly bankType: BankType;
}

/** Gives the bank that the customer chooses. */
export const SelectBankNameScreenType = screenType<SelectBankNameScreenArguments, BankInfoModel>(
  'TiroBankValidation',
  'SelectBankNameScreen',
);
