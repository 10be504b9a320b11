/*
 * Checks which quick actions are built, in what order, and where a tap on one leads. Each test
 * gets a fresh locator, navigator and tracking record from `openBelt`, so nothing carries over
 * between them.
 */
import { SarvoCore, ServiceLocator, sarvoRoute } from 'sarvo_core';
import { CurrentUser, IFeatureFlagRepository } from 'sarvo_shared_core';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test } from 'vitest';
import { buildActionBeltItems } from './buildActionBeltItems.ts';

const [loan, topUp, electricity] = [
  '6e1ad0a7-fe86-467e-a97e-9d8ac41a6e5a',
  'd168ff14-d852-4f01-a63e-7713d30ba66f',
  'd3bf1433-331d-4db7-a3b4-827c53223dc5',
];
const topUpFlag = 'us_29762_payment_eloads';

/**
 * `on` lists the flags that count as on. `hasBills` decides whether the navigator knows the top-up
 * screen, which is what the builder asks before it offers bills or phone credit.
 */
function openBelt(user: CurrentUser | undefined, on: readonly string[], hasBills = true) {
  const di = new ServiceLocator();
  const sent = recordTracking(di, user);
  di.registerSingleton(IFeatureFlagRepository, { isEnabledCached: () => false } as never);
  const routes = [
    ['TiroAuth', 'AuthLandingScreen'],
    ...(hasBills ? [['TiroTransactions', 'EloadsTransactionEntrypoint']] : []),
  ].map(([module = '', type = '']) => sarvoRoute({ module, type, routeName: type, child: () => null }));
  const core = new SarvoCore(di, routes);
  const build = (ids?: readonly string[]) =>
    buildActionBeltItems.build({ core, user, isOn: (flag) => on.includes(flag) }, ids);
  const screens = () => core.navigator.stack.entries.map(({ content }) => content.name);
  return { build, sent, screens };
}

test('actions keep the order of the back-end; unknown ones and those turned off leave no gap', () => {
  const { build } = openBelt(undefined, [topUpFlag]);
  const idsOf = (...ids: readonly (string | undefined)[]) =>
    build(ids.map(String)).map(({ actionId }) => actionId);
  // Electricity drops out because its flag is off, and 'unknown' because the table has no such
  // entry. Top-up stays before the loan, as it was asked for.
  expect(idsOf(topUp, 'unknown', electricity, loan)).toEqual(['Loads', 'Loan']);
  // Without identifiers the order is that of the table, so the loan comes first.
  expect(build().map(({ actionId }) => actionId)).toEqual(['Loan', 'Loads']);
});

test('where no firm can take them, bills and phone credit are not offered', () => {
  // Both flags are on, so the absent screen alone explains why just the loan is left.
  const { build } = openBelt(undefined, [topUpFlag, 'us_54086_payment_ebills_electricity_bill'], false);
  expect(build().map(({ actionId }) => actionId)).toEqual(['Loan']);
});

test.each([
  ['a guest signs in first', undefined, 'AuthLandingScreen'],
  ['a customer goes on', CurrentUser({ id: 'Lan', signOnState: 'client' }), 'EloadsTransactionEntrypoint'],
])('%s, and the tap counts either way, with whether they are signed in', async (_, user, screen) => {
  const { build, sent, screens } = openBelt(user, [topUpFlag]);
  build([String(topUp)])[0]?.onTap();
  expect(screens()).toEqual([screen]);
  // Polled, since the event may be recorded after the tap has returned.
  await expect
    .poll(() => sent.map(({ userProperty }) => userProperty.cd_signon_status))
    .toEqual([user?.signOnState ?? 'anonymous']);
});
