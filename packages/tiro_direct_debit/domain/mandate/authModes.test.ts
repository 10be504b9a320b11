/*
 * Checks which ways of proving a mandate a bank offers as failed tries add up, and whether it
 * takes mandates.
 */
import { expect, test } from 'vitest';
import { authModesOf, takesMandates } from './authModes.ts';

/**
 * 'dn' stands for debit card and net banking without eSign, '' for no mandates.
 */
const branch = (ways: string) => ({
  emandate: ways !== '',
  standingInstruction: {
    debitCard: ways.includes('d'),
    netBanking: ways.includes('n'),
    eSign: ways.includes('e'),
  },
});

test.each([
  ['dne', 0, ['SI-DC', 'SI-NB']],
  ['dne', 3, ['SI-DC', 'SI-NB', 'EMANDATE']],
  ['dn', 4, ['SI-DC', 'SI-NB', 'SCANMANDATE']],
  ['e', 0, ['EMANDATE']],
  ['', 0, []],
])('a bank with %j offers a customer who has failed %i times %j', (ways, failures, modes) => {
  expect(authModesOf(branch(ways), failures)).toEqual(modes);
  expect(takesMandates(branch(ways))).toBe(ways !== '');
});
