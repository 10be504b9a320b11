/*
 * Checks which screens a link opens for a guest and for a signed-in customer, and what is left to
 * do once the sign-in ends. The navigator of `linkCore` records pushes in `opened` without putting
 * them on the stack, so tests that depend on an open page place it with `stand`. Completing a
 * sign-in is played by hand: the test changes `session.isGuest` and calls `onComplete` itself.
 */
import { type PackageScreen, sarvoRoute } from 'sarvo_core';
import { beforeEach, expect, test, vi } from 'vitest';
import { linkCore } from '../testing/linkCore.ts';
import { DeeplinkModel } from './DeeplinkModel.ts';
import { openLink } from './openLink.ts';

beforeEach(() => void vi.restoreAllMocks());

const link = new DeeplinkModel('https://app.tiro.example/credit_card/manage_card');
const cards = ['TiroCards/CardDeeplinkWaitingScreen', { deeplink: link.link }];

/** Puts a page on the stack, which the spies on the navigator don't. */
function stand(
  { core }: ReturnType<typeof linkCore>,
  name: string,
  { package: module, screen: type }: PackageScreen = { package: 'M', screen: 'S' },
) {
  const route = sarvoRoute({ module, type, routeName: name, child: () => null });
  const draw = () => null;
  core.navigator.stack.push({
    kind: 'page',
    name,
    routeArguments: { route },
    isFullscreenDialog: false,
    transition: 'instant',
    draw,
  });
}

test('a guest signs in first, and then sees what the link is for', async () => {
  const app = linkCore({ isGuest: true });
  await openLink(app.core, link);
  expect(app.opened).toEqual([['TiroAuth/AuthLandingScreen']]);
  // The session changes before the callback runs, because the callback asks again whether the
  // customer is a guest.
  app.session.isGuest = false;
  await app.callbacks.onComplete?.();
  expect(app.opened.slice(1)).toEqual([['home'], cards]);
  // The callback removes itself, so a later sign-in doesn't open the same link again.
  expect(app.callbacks.onComplete).toBeUndefined();
});

test('who comes back from the sign-in as a guest finds home, and nothing that is a customer’s own', async () => {
  const app = linkCore({ isGuest: true });
  await openLink(app.core, link);
  // `isGuest` is still true here, so the callback goes home and stops before it opens the cards.
  await app.callbacks.onComplete?.();
  expect(app.opened.slice(1)).toEqual([['home']]);
});

test('a guest who follows a link to a quick action signs in and gets there', async () => {
  const app = linkCore({ isGuest: true });
  await openLink(app.core, new DeeplinkModel('https://app.tiro.example/homeaction/loan'));
  app.session.isGuest = false;
  await app.callbacks.onComplete?.();
  // Home comes twice: first to clear away the sign-in screens, then with the tab arguments that
  // the link itself asks for.
  const action = ['home', { tab: 'home', tabArguments: { messageId: 'loan' } }];
  expect(app.opened).toEqual([['TiroAuth/AuthLandingScreen'], ['home'], action]);
});

test.each([
  'contractualdocs/emi/7',
  'selfCare?contractNumber=7',
  'loan_management/7',
  'userMustChangePassword',
  'cuidPairing',
  'signContract',
  'getloan',
  'getlumarloan',
  'limitedOffer',
  'loanPending',
  'two_wheeler',
  'credit_card',
  'repayment/contract_selection',
  'setupDirectDebit',
  'bills',
  'bills/result',
  'qr',
  'pay-qr',
  'lazada',
  'vouchers',
])('what is a customer’s own is shown to nobody who has not signed in: %s', async (path) => {
  const app = linkCore({ isGuest: true });
  await openLink(app.core, new DeeplinkModel(`https://app.tiro.example/${path}`));
  // The whole list is compared, so a screen that opened before or beside the sign-in would fail
  // the test too.
  expect(app.opened).toEqual([['TiroAuth/AuthLandingScreen']]);
});

test('a guest who is at the sign-in already stays there', async () => {
  const app = linkCore({ isGuest: true, flags: ['f_85614_onboarding_v4'] });
  stand(app, 'authentication-initial');
  await openLink(app.core, link);
  expect(app.opened).toEqual([]);
  // No second sign-in is pushed, yet the callback is set: the link still opens once the sign-in
  // under way completes.
  expect(app.callbacks.onComplete).toBeDefined();
});

test('an open screen is not opened twice', async () => {
  const app = linkCore();
  await openLink(app.core, link);
  // The first call was merely recorded. Placing the destination by hand is what lets the second
  // call find it on top.
  stand(app, 'cards/management');
  await openLink(app.core, link);
  expect(app.opened).toEqual([cards]);

  stand(app, 'inbox', { package: 'TiroHomeCore', screen: 'InboxScreen' });
  await openLink(app.core, new DeeplinkModel('/inbox'));
  expect(app.opened).toEqual([cards]);
  // With another page above it the inbox is no longer on top, so the same link opens it again.
  stand(app, 'blogs');
  await openLink(app.core, new DeeplinkModel('/inbox'));
  expect(app.opened).toHaveLength(2);
});

test('a link gives way to another that waits while the app has only just opened', async () => {
  const app = linkCore({ isGuest: true });
  stand(app, 'home_screen');
  // Home stands alone, nothing was popped and a link waits in the queue. Together these make the
  // second link stop before it sets a callback or opens the sign-in, so it can't replace what the
  // waiting one will set.
  app.links.add(link);
  await openLink(app.core, new DeeplinkModel('/bills'));
  expect([app.opened, app.callbacks.onComplete]).toEqual([[], undefined]);
});
