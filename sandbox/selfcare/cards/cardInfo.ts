/*
 * Turns a stored Card into the form that the card API gives its holder. The number is masked, the
 * expiry becomes a full date, and the allowed actions are worked out from the card's present state
 * on each call.
 */
import type { CardInfoDto } from 'selfcareapi/cardContracts';
import { fullNameOf } from '../../customers/Customer.ts';
import { type Caller, customer } from '../Caller.ts';
import type { Card } from './Card.ts';

/** "08/29" as its last day: "2029-08-31". */
function lastDayOf(validTo: string): string {
  const [month, year] = validTo.split('/').map(Number);
  // Date.UTC counts months from 0, so 8 means September, and day 0 is the day before its first:
  // "08/29" gives 31 August 2029. This also handles leap years and December.
  return new Date(Date.UTC(2000 + (year ?? 0), month ?? 0, 0)).toISOString().slice(0, 10);
}

/** A card as its holder may see it. */
export function cardInfo(caller: Caller, card: Card): CardInfoDto {
  const validTo = lastDayOf(card.validTo);
  // The keys are the action names sent to the client. They follow the conditions in cardRoutes, so
  // change both together.
  const actions = {
    CardActivation: card.status === 'INACTIVE' || card.isRenewed,
    CardReplacement: !card.successor && ['ACTIVE', 'BLOCKED'].includes(card.status),
    CardRenewSamePan: card.isRenewed,
    CardUnblockKYCLimitation: card.status === 'ACTIVE' && !card.isFullyKnown,
  };
  // NFD splits letters from their accents, which are then removed. The letter đ has no such split
  // and is replaced by hand: "Nguyễn Đức" becomes "NGUYEN DUC".
  return {
    cardNumber: `${card.number.slice(0, 4)}********${card.number.slice(-4)}`,
    cardEmbossName: fullNameOf(customer(caller))
      .normalize('NFD')
      .replace(/\p{M}/gu, '')
      .replaceAll('đ', 'd')
      .replaceAll('Đ', 'D')
      .toUpperCase(),
    cardTypeId: card.typeId,
    cardTypeDescr: card.isVirtual ? 'Virtual card' : 'Credit card',
    cardStatus: card.status,
    cardChipStatus: card.status === 'RENEWED' ? 'EXPIRED' : card.status,
    pcid: card.pcid,
    ecommerceAllowed: card.ecommerce === 'ON',
    fullyKYC: card.isFullyKnown,
    validTo,
    blockTypes: card.blocks,
    maxAttempts: card.isLocked,
    onlinePurchaseAllowed: card.ecommerce === 'ON',
    isVirtualCard: card.isVirtual,
    ecommerceChip: card.ecommerce,
    plastics: card.isVirtual ? [] : [{ status: card.status, validTo }],
    allowedActions: Object.entries(actions).flatMap(([name, isAllowed]) => (isAllowed ? [name] : [])),
  };
}
