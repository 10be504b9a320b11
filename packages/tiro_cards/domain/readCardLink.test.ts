/*
 * Checks which target and contract number readCardLink takes from plain, relative, wrapped and
 * incomplete links.
 */
import { expect, test } from 'vitest';
import { readCardLink } from './readCardLink.ts';

/**
 * Encoded, so that its own query stays inside af_dp. The link around it names contract 1, yet 7
 * must win.
 */
const wrapped = encodeURIComponent('https://app.example/credit_card/manage_card/7?utm_source=x');

test.each([
  ['https://app.example/credit_card/manage_card/42', 'manage 42'],
  ['https://app.example/credit_card/loyalty_dashboard/42', 'loyalty 42'],
  ['/credit_card/manage_card/42?utm_source=a/b#top', 'manage 42'],
  [`https://go.example/credit_card/loyalty_dashboard/1?af_dp=${wrapped}&pid=mail`, 'manage 7'],
  ['https://app.example/credit_card/manage_card', 'manage undefined'],
  ['https://app.example/credit_card/manage_card//42', 'manage undefined'],
  ['https://app.example/credit_card', 'loyalty undefined'],
])('%s leads to %s', (link, expected) => {
  const { target, contractNumber } = readCardLink(link);
  expect(`${target} ${contractNumber}`).toBe(expected);
});
