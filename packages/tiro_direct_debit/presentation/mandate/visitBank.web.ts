import type { SarvoCore } from 'sarvo_core';
import type { BankVisit } from '../../application/mandate/setUpMandate.ts';
import { DirectDebitScreens } from '../../domain/screens.ts';

/** Browsers have no SDK: a page in another tab stands in. */
export const visitBank = async ({ navigator }: SarvoCore, { eMandateId }: BankVisit): Promise<boolean> =>
  (await navigator.pushTyped(DirectDebitScreens.BankPageScreen, { arguments: { eMandateId } })) === true;
