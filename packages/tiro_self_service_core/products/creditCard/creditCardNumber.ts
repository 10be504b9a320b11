import { cardNumberText } from '../../cards/cardTexts.ts';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import type { RevolvingContractOverviewDetail } from '../../overview/ContractOverview.ts';
import type { ProductNumber } from '../ProductRecord.ts';
import { situationOf } from './creditCardSituation.ts';

/** The end of the card's number while the card is in use; nothing once its contract is over. */
export function creditCardNumber(contract: RevolvingContractOverviewDetail): ProductNumber | undefined {
  if (contract.contractInfo.contractStatus === 'finished') return undefined;
  const { creditCardNumber: label, creditCardNumberMasked } = L10nTiroSelfService;
  const isInUse = situationOf(contract) === 'inUse';
  const number = isInUse ? cardNumberText(contract.creditCardData?.maskedCardNumber) : creditCardNumberMasked;
  return { label, number };
}
