/*
 * Runs `backToAccount` against a real navigator, with screens that render nothing, and compares
 * the stack it leaves behind.
 */
import { SarvoNavigator, type ScreenArguments, sarvoRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { expect, test } from 'vitest';
import { backToAccount } from './backToAccount.ts';

const { package: module, screen: account } = Screens.CreditCardDetailScreen;
const dashboard = (contractNumber: string) => [account, { contractNumber }] as const;
const page = (accountNumber: string) => ['page', { accountNumber }] as const;
const application = ['application', {}] as const;

// In the second row both pages of account 1 are popped down to `application`, which is no account
// page, so one is pushed. In the third the account page stays but belongs to card 2, so card 1
// gets its own above it.
test.each([
  ['below', [dashboard('1'), page('1'), page('1')], [dashboard('1')]],
  ['not below, since a link led past it', [application, page('1'), page('1')], [application, dashboard('1')]],
  ['that of another card', [dashboard('2'), page('1')], [dashboard('2'), dashboard('1')]],
])('the result of an order leads to the account: %s', (_case, before, after) => {
  const routes = ['home', account, 'page', 'application'].map((type) =>
    sarvoRoute({ module, type, routeName: type, child: () => null }),
  );
  const navigator = new SarvoNavigator(routes);
  const open = (screen: string, values: object) =>
    void navigator.pushTyped({ package: module, screen }, { arguments: values as ScreenArguments });
  open('home', {});
  for (const [screen, values] of before) open(screen, values);
  backToAccount(navigator, '1');
  // The first entry, `home`, is there in every case and is left out of the comparison.
  expect(navigator.stack.entries.slice(1).map(({ content }) => content.name)).toEqual(
    after.map(([it]) => it),
  );
  // Names alone would not tell card 1 from card 2. A pushed page also carries `fromDeepLink`,
  // which a partial match lets through.
  expect(navigator.stack.top?.content.routeArguments?.arguments).toMatchObject({ contractNumber: '1' });
});
