/*
 * Runs closeWithOwn on a real navigator: four pages and a dialog are stacked, the card is closed,
 * and the route types left over are compared.
 */
import { SarvoNavigator, sarvoRoute } from 'sarvo_core';
import { expect, test } from 'vitest';
import { closeWithOwn } from './closeWithOwn.ts';

const route = (type: string) => sarvoRoute({ module: 'Test', type, routeName: type, child: () => null });

test('a card leaves with the list of places that it opened, but never takes the lock with it', () => {
  const types = ['Home', 'IdCardScreen', 'AddressSearch', 'LockScreen'];
  const navigator = new SarvoNavigator(types.map(route));
  const open = (screen: string) => void navigator.pushFromPackage({ package: 'Test', screen });
  open('Home');
  open('IdCardScreen');
  // Has to be read now, as each later push puts another entry on top.
  const card = navigator.stack.top;
  void navigator.showDialog(() => null, { name: 'date-picker' });
  open('AddressSearch');
  open('LockScreen');
  if (card) closeWithOwn(navigator, card);
  expect(navigator.stack.entries.map(({ content }) => content.routeArguments?.route.type)).toEqual([
    'Home',
    'LockScreen',
  ]);
});
