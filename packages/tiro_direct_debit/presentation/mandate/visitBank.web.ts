import type { SarvoCore } from 'sarvo_core';
import type { VisitBank } from '../../application/mandate/setUpMandate.ts';
import { DirectDebitScreens } from '../../domain/screens.ts';

/** Browsers have no SDK: a page in another tab stands in. */
export const visitBank: VisitBank<[SarvoCore]> = ({ navigator }, { eMandateId }) =>
  navigator.pushTyped(DirectDebitScreens.BankPageScreen, { arguments: { eMandateId } });
