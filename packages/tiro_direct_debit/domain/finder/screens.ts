import { type ScreenArguments, screensOf } from 'sarvo_core';
import type { BankDetailsModel } from './BankDetailsModel.ts';
import type { DirectoryEntry } from './directory.ts';

interface BankIfscResultScreenArguments extends ScreenArguments {
  /** Of what was chosen so far: a bank, one of its states, a city there. What comes next is listed; banks at first. */
  readonly codes?: readonly string[];
  /** Given where the bank is for a mandate: whether it must take those by Aadhaar. */
  readonly eMandate?: boolean;
}

interface SearchIFSCScreenArguments extends ScreenArguments {
  readonly bankCode: string;
  readonly bankName: string;
}

const screen = screensOf('TiroDirectDebit');

export const FinderScreens = {
  BankIfscSearchResultScreen: screen<BankIfscResultScreenArguments, DirectoryEntry>(
    'BankIfscSearchResultScreen',
  ),
  /** Finds a branch of this bank. */
  SearchIFSCCodeScreen: screen<SearchIFSCScreenArguments, BankDetailsModel>('SearchIFSCCodeScreen'),
  /** Finds a branch of any bank. */
  FindIfscCodeScreen: screen<undefined, BankDetailsModel>('FindIfscCodeScreen'),
};
