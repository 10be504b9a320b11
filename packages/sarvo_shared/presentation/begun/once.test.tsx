import { screen } from '@testing-library/react';
import { TestDisk } from 'kub_storage/testing';
import { err, ok } from 'neverthrow';
import { type SarvoNavigator, ServiceLocator } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { Failure } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { type BegunEnd, BegunStoreToken } from '../../infrastructure/begun/BegunStore.ts';
import { testBegunStore } from '../../testing/testBegunStore.ts';
import { once } from './once.ts';

let navigator: SarvoNavigator;
beforeAll(() => Messages.setLocale('en_VN'));
beforeEach(async () => {
  navigator = await openScreen(null);
});

type Reply = 'taken' | 'lost' | 'refused';

/** A lender, and a customer who wants the same thing of him in several tabs or after restarts. */
function openAccount(knows?: () => BegunEnd | undefined, list?: () => Promise<readonly string[]>) {
  const disk = new TestDisk();
  const replies: Reply[] = [];
  const account = {
    disk,
    replies,
    customer: 'Lan',
    requests: 0,
    openTab(operation = 'withdrawal 1', hasParts = false) {
      const di = new ServiceLocator();
      const store = testBegunStore(disk, () => account.customer);
      di.registerSingleton(BegunStoreToken, store);
      return once({ di, navigator }, operation, {
        async send(..._parts: readonly string[]) {
          account.requests++;
          const reply = replies.shift() ?? 'taken';
          if (reply === 'taken') return ok('receipt');
          return err(reply === 'lost' ? Failure('unanswered') : Failure('tooMuch'));
        },
        ...(knows && { ask: async () => knows() }),
        ...(list && { list }),
        ...(hasParts && { parts: (...parts: readonly string[]) => parts }),
      });
    },
  };
  return account;
}

const button = (name: string) => screen.findByRole('button', { name });
const unknown = "We don't know yet whether it was done";

test('what got no answer is not done again while nobody knows, nor once the lender says that it was done', async () => {
  let word: BegunEnd | undefined;
  const account = openAccount(() => word);
  account.replies.push('lost');
  const lost = account.openTab()();
  await screen.findByText(unknown);
  await tap(await button('Got it'));
  expect(await lost).toBeUndefined();

  for (const text of [unknown, 'This is done already']) {
    const again = account.openTab()();
    await screen.findByText(text);
    await tap(await button('Got it'));
    expect(await again).toBeUndefined();
    word = 'done';
  }
  expect(account.requests).toBe(1);
  expect((await account.openTab()())?.isOk()).toBe(true);
});

test('a lost reply is no trouble where the lender knows what became of the request', async () => {
  const account = openAccount(() => 'done');
  account.replies.push('lost');
  expect(await account.openTab()()).toEqual(ok(undefined));
});

test('where the lender says that nothing came of a lost request, the customer reads so and can send it again', async () => {
  const account = openAccount(() => 'notDone');
  account.replies.push('lost');
  const send = account.openTab();
  const lost = send();
  await screen.findByText('Failed, please try again');
  await tap(await button('Got it'));
  expect(await lost).toBeUndefined();
  expect(await send()).toEqual(ok('receipt'));
});

test('what was done before is not taken for what got no answer, whatever the device’s clock says', async () => {
  const done = ['earlier'];
  const account = openAccount(undefined, async () => [...done]);
  account.replies.push('lost');
  const lost = account.openTab()();
  await tap(await button('Got it'));
  expect(await lost).toBeUndefined();

  done.unshift('this one');
  const again = account.openTab()();
  await screen.findByText('This is done already');
  await tap(await button('Got it'));
  expect(await again).toBeUndefined();
  expect(account.requests).toBe(1);
});

test('what was refused can be sent again at once', async () => {
  const account = openAccount();
  account.replies.push('refused');
  const send = account.openTab();
  expect((await send())?.isErr()).toBe(true);
  expect(await send()).toEqual(ok('receipt'));
});

test('where the lender can’t be asked, the customer decides, and is asked once', async () => {
  const account = openAccount();
  account.replies.push('lost');
  const lost = account.openTab()();
  await tap(await button('Got it'));
  await lost;
  const again = account.openTab()();
  await tap(await button('Do it again'));
  expect(await again).toEqual(ok('receipt'));
  expect(await account.openTab()()).toEqual(ok('receipt'));
});

test('a tab that was open before asks whether what another one has done is to be done again', async () => {
  const account = openAccount();
  const [first, second] = [account.openTab(), account.openTab()];
  await new Promise((resolve) => setTimeout(resolve, 2));
  expect(await first()).toEqual(ok('receipt'));
  const again = second();
  await screen.findByText('This is done already');
  await tap(await button('Got it'));
  expect(await again).toBeUndefined();
  expect(await first()).toEqual(ok('receipt'));
});

test('of things that were done together none is done again, and no other is taken for them', async () => {
  const account = openAccount();
  const open = () => account.openTab('repay plans', true);
  expect((await open()('shoes', 'lamp'))?.isOk()).toBe(true);
  expect((await open()('chair'))?.isOk()).toBe(true);
  const again = open()('lamp', 'table');
  await screen.findByText('This is done already');
  await tap(await button('Got it'));
  expect(await again).toBeUndefined();
});

test('each customer and each account has its own, through sign-outs', async () => {
  const account = openAccount();
  account.replies.push('lost');
  const lost = account.openTab()();
  await tap(await button('Got it'));
  await lost;
  expect(await account.openTab('withdrawal 2')()).toEqual(ok('receipt'));
  account.customer = 'Nam';
  expect(await account.openTab()()).toEqual(ok('receipt'));
  account.customer = 'Lan';
  void account.openTab()();
  await screen.findByText(unknown);
});

test('a full device does not forget before the app closes', async () => {
  const account = openAccount();
  account.disk.isFull = true;
  account.replies.push('lost');
  const send = account.openTab();
  const lost = send();
  await tap(await button('Got it'));
  await lost;
  void send();
  await tap(await button('Got it'));
  expect(account.requests).toBe(1);
});
