/*
 * Tests how `findCardEnd` judges from the lender's data whether something asked for earlier is
 * done. The first test goes through changes and replacements of a card, with no limits to be
 * found; the second goes through limits, with no cards. Whatever can't be confirmed gives
 * `undefined`.
 */
import { ok } from 'neverthrow';
import { Temporal } from 'temporal-polyfill';
import { expect, test } from 'vitest';
import { toCard } from '../infrastructure/toCard.ts';
import { toSpendingLimits } from '../infrastructure/toSpendingLimits.ts';
import { findCardEnd, limitMark } from './findCardEnd.ts';

const active = { pcid: '12', cardStatus: 'ACTIVE', ecommerceChip: 'ON', allowedActions: ['CardReplacement'] };
const blocked = { ...active, cardStatus: 'BLOCKED', blockTypes: ['CUSTOMER'] };
/**
 * Still active, but no longer replaceable: together these tell that a replacement went through.
 */
const replaced = { ...active, allowedActions: [] };
const day = Temporal.PlainDate.from('2027-01-03');

// A replacement counts where the card is in the noted state or cancelled. The one blocked since is
// in neither, so it stays open although it can't be replaced.
test.each([
  ['blocked', { change: 'block' }, blocked, 'done'],
  ['not blocked yet', { change: 'block' }, active, undefined],
  ['activated', { change: 'activate' }, active, 'done'],
  ['still to be activated', { change: 'activate' }, { ...active, cardStatus: 'INACTIVE' }, undefined],
  ['replaced', { replaced: 'active' }, replaced, 'done'],
  ['replaced at once', { replaced: 'active' }, { ...replaced, cardStatus: 'CANCELLED' }, 'done'],
  ['not replaced', { replaced: 'active' }, active, undefined],
  ['blocked since, and not replaced', { replaced: 'active' }, { ...blocked, allowedActions: [] }, undefined],
  ['changed in a way that this app does not know', { change: 'polish' }, active, undefined],
  ['gone', { change: 'block' }, { ...blocked, pcid: '13' }, undefined],
  ['not noted with its limit', { pcid: undefined, limit: '5 until 2027-01-03' }, active, undefined],
])('who closed the app hears of a card that is %s what the lender shows', async (_, asked, card, end) => {
  const repository = { getCards: async () => ok([toCard(card)]), getSpendingLimits: async () => ok({}) };
  // `asked` comes last so that a row can take the `pcid` away, which ends the search before the
  // limit is looked at.
  const details = { contractNumber: '9', pcid: '12', ...asked };
  expect(await findCardEnd(repository, { details })).toBe(end);
});

test('a limit is done once the lender tells it for today, to the same day', async () => {
  const endOf = async (limit: string, validTo: string) => {
    const today = [
      { limitTypeId: 'ATM_DRAW_CR', activeValue: 5, isSettingLimit: true, activeLimit: { validTo } },
    ];
    const getSpendingLimits = async () => ok(toSpendingLimits(today));
    const repository = { getCards: async () => ok([]), getSpendingLimits };
    return findCardEnd(repository, { details: { pcid: '12', limit } });
  };
  const wished = { type: 'ATM_DRAW_CR', value: 5, startsOn: day, endsOn: day } as const;
  // Both sides read "ATM_DRAW_CR 5 until 2027-01-03". The first day is no part of the mark.
  expect(await endOf(limitMark(wished), '2027-01-03')).toBe('done');
  expect(await endOf(limitMark(wished), '2027-01-02')).toBeUndefined();
});
