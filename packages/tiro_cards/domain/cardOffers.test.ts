/*
 * Tests what holders are offered for a card and which next steps they get, by its status, block
 * reason, kind and allowed actions. Each card goes through `toCard` first, so the rows are written
 * as the back-end's data.
 */
import type { CardInfoDto } from 'selfcareapi/cardContracts';
import { expect, test } from 'vitest';
import { toCard } from '../infrastructure/toCard.ts';
import { nextStepsOf, offersOf } from './cardOffers.ts';

const offered = (dto: CardInfoDto, areFlagsOn = true) => {
  // The kind is N2 unless a row names its own.
  const card = toCard({ cardTypeId: 'N2', ...dto });
  const isEnabled = () => areFlagsOn;
  // Joined into text, the lists are compared in their order too, and an empty one is ''.
  return [offersOf(card, isEnabled).join(' '), nextStepsOf(card, isEnabled).join(' ')];
};

const active = { cardStatus: 'ACTIVE' };
const blocked = (reason: string) => ({ cardStatus: 'BLOCKED', blockTypes: [reason] });
/**
 * The cancelled card has these as well, and still gets nothing.
 */
const actions = ['CardActivation', 'CardRenewSamePan', 'CardUnblockKYCLimitation'];

test.each<[string, CardInfoDto, string, string]>([
  ['in use', active, 'reveal changePin switchEcommerce block setLimits replace', ''],
  ['virtual', { ...active, isVirtualCard: true }, 'reveal switchEcommerce block setLimits replace', ''],
  [
    'renewed, its successor on its way',
    { ...active, allowedActions: actions },
    'useAbroad reveal changePin switchEcommerce block setLimits replace',
    'activate trackDelivery',
  ],
  ['expired', { cardStatus: 'RENEWED' }, '', 'activate'],
  ['new', { cardStatus: 'INACTIVE' }, '', 'activate trackDelivery'],
  ['new, of a kind that nobody follows', { cardStatus: 'INACTIVE', cardTypeId: 'N1' }, '', 'activate'],
  ['blocked by its holder', blocked('CUSTOMER'), 'reveal changePin switchEcommerce unblock setLimits', ''],
  ['lost', blocked('LOST'), 'replace', ''],
  ['misused', blocked('FRAUD'), '', 'callService'],
  ['cancelled', { cardStatus: 'CANCELLED', allowedActions: actions }, '', ''],
])('what holders can do with a card that is %s', (_, dto, offers, steps) => {
  expect(offered(dto)).toEqual([offers, steps]);
});

test('payments on the internet can be switched whatever the flags say', () => {
  // With all flags off, the renewed card above keeps just these two of its offers and steps.
  expect(offered({ ...active, allowedActions: actions }, false)).toEqual(['switchEcommerce', 'activate']);
});
