/*
 * Turns the back-end's card, whose fields may be missing, into one where each has a value: an
 * empty text, `false` or an empty list. `??` fills in for null and undefined alike, the defaults
 * within `plastics` for undefined only. Other values pass through as they are.
 */
import type { CardInfoDto } from 'selfcareapi/cardContracts';
import type { CardInfo } from '../domain/CardInfo.ts';

export const toCard = (dto: CardInfoDto): CardInfo => ({
  pcid: dto.pcid ?? '',
  cardNumber: dto.cardNumber ?? '',
  cardEmbossName: dto.cardEmbossName ?? '',
  cardTypeId: dto.cardTypeId ?? '',
  cardTypeDescr: dto.cardTypeDescr ?? '',
  cardStatus: dto.cardStatus ?? '',
  cardChipStatus: dto.cardChipStatus ?? '',
  validTo: dto.validTo ?? '',
  blockTypes: dto.blockTypes ?? [],
  isVirtualCard: dto.isVirtualCard ?? false,
  onlinePurchaseAllowed: dto.onlinePurchaseAllowed ?? false,
  ecommerceAllowed: dto.ecommerceAllowed ?? false,
  ecommerceChip: dto.ecommerceChip ?? '',
  lastPinChangeRequestDate: dto.lastPinChangeRequestDate ?? '',
  allowedActions: dto.allowedActions ?? [],
  maxAttempts: dto.maxAttempts ?? false,
  plastics: (dto.plastics ?? []).map(({ status = '', validTo = '' }) => ({ status, validTo })),
});
