/*
 * Turns the status of a contract into words in two steps, from the status to the key of a text and
 * from the key to the text itself. The table is exported too, for callers that look up the text
 * themselves.
 */
import type { ContractStatus } from 'tiro_domain';
import type { SelfServiceText } from '../cards/CardLook.ts';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';

/**
 * The `Record` covers the whole union, so a status added to `ContractStatus` doesn't compile until
 * it has a text here.
 */
export const contractStatusTexts: Readonly<Record<ContractStatus, SelfServiceText>> = {
  inPreProcess: 'contractStatusInPreProcess',
  inProcess: 'contractStatusInProcess',
  rejected: 'contractStatusRejected',
  approved: 'contractStatusApproved',
  signed: 'contractStatusSigned',
  cancelled: 'contractStatusCancelled',
  active: 'contractStatusActive',
  paidOff: 'contractStatusPaidOff',
  finished: 'contractStatusFinished',
  writtenOff: 'contractStatusWrittenOff',
  sold: 'contractStatusSold',
  unknown: 'contractStatusUnknown',
};

/** For the details of a contract. */
export const contractStatusText = (status: ContractStatus): string =>
  L10nTiroSelfService[contractStatusTexts[status]];
