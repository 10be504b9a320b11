/*
 * Checks what a package's event table turns into once it is sent, with the events recorded through
 * the service locator. One test covers how gaps in categories and labels are filled, the other
 * which dimensions go along.
 */
import { ServiceLocator } from 'sarvo_core';
import { expect, test } from 'vitest';
import { eventTable } from '../domain/eventTable.ts';
import { recordTracking } from '../testing.ts';
import { trackingOf } from './trackingOf.ts';

function recording() {
  const di = new ServiceLocator();
  return { di, sent: recordTracking(di) };
}

test('events say what was done where, and fill what only the screen knows', () => {
  const { di, sent } = recording();
  const { track } = trackingOf(
    di,
    eventTable({
      'loan_origination_{vas}': { loanOriginationVasSelect: ['select', 'vas_selected'] },
      loan_origination_offer_menu: { loanOriginationOfferMenuViewDetailsClick: 'view_details_{offer}' },
    }),
  );
  track('loanOriginationVasSelect', { vas: 'ppi' });
  track('loanOriginationOfferMenuViewDetailsClick', { offer: 'cash_loan' });
  // Without a value the gap goes together with the underscore before it: `view_details_{offer}`
  // becomes `view_details`.
  track('loanOriginationOfferMenuViewDetailsClick');
  expect(sent.map(({ properties, event }) => [...Object.values(properties), event])).toEqual([
    ['loan_origination_ppi', 'select', 'vas_selected', 'loanOriginationVasSelect'],
    [
      'loan_origination_offer_menu',
      'click',
      'view_details_cash_loan',
      'loanOriginationOfferMenuViewDetailsClick',
    ],
    ['loan_origination_offer_menu', 'click', 'view_details', 'loanOriginationOfferMenuViewDetailsClick'],
  ]);
});

test('events tell of the customer and the contract, and leave the journey to those that belong to one', async () => {
  const { di, sent } = recording();
  // The third entry replaces the key as the name of the event that is sent.
  const rows = { vastro_dashboard: { trackVastroRepay: ['click', 'repay', 'vastroEvents'] } } as const;
  const vastro = trackingOf(di, eventTable(rows, { tells: ['Prop_user_type'] }), {
    cd_contract_number: '42',
  });
  vastro.track('trackVastroRepay');
  vastro.trackScreen('vastro_dashboard');
  // `tells` needs a look-up, so these two arrive later. Waiting for them keeps the journey event,
  // which is sent at once, in third place.
  await expect.poll(() => sent).toHaveLength(2);
  trackingOf(di, eventTable(rows, { isOfJourney: true })).track('trackVastroRepay');

  const told = { Prop_journey_type: 'TIRO', Prop_user_type: 'new_user', cd_contract_number: '42' };
  expect(sent).toMatchObject([
    { event: 'vastroEvents', userProperty: told },
    { name: 'screen_view', userProperty: told },
    { event: 'vastroEvents' },
  ]);
  // The looser match above would let extra dimensions pass, so emptiness is checked apart.
  expect(sent[2]?.userProperty).toEqual({});
});
