/*
 * Replaces the app's files on a host while a customer is using them, and checks that the app moves
 * on to the new version. `deploy` makes the old files answer 404, so its place in each test
 * decides which step is the first to miss one.
 */
import type { Page } from 'playwright-core';
import { inject, test } from 'vitest';
import { openHomeOf, unlock } from './openHome.ts';
import { openHost } from './openHost.ts';
import { leadToGateway, openDial } from './payAtGateway.ts';
import { press } from './press.ts';

/**
 * `openHost` puts this word into the file names of the next version. Scripts are never visible, so
 * being attached has to do.
 */
const isNewVersion = (page: Page) =>
  page.locator('script[src*="next"]').first().waitFor({ state: 'attached' });

test('whoever is signed in goes on in the version that came meanwhile, at the first page that is gone', async () => {
  const host = await openHost(inject('appUrl'));
  // An absolute address takes the place of the app's usual one, as `new URL` ignores its base
  // then.
  const { page } = await openHomeOf('one cash loan', { path: host.url });
  host.deploy();
  await press(page, /3402210045/);
  await isNewVersion(page);
  await unlock(page);
  // The first tap ended in loading the new version, so the contract is opened again.
  await press(page, /3402210045/);
  await page.getByRole('button', { name: 'Thanh toán', exact: true }).waitFor();
  host.close();
});

test('a part of a page that is gone comes with the new version, once the customer asks for it again', async () => {
  const host = await openHost(inject('appUrl'));
  const { page } = await openHomeOf('one cash loan', { path: host.url });
  await page.getByTestId('__homeScreenAppBarInboxButton__').click();
  const message = page.getByRole('button', { name: /^Sắp đến hạn/ });
  await message.waitFor();
  host.deploy();
  await message.click();
  // The new version is loaded by this press, not by the failure itself.
  await press(page, 'Thử lại');
  await isNewVersion(page);
  host.close();
});

test('whoever was at the bank meanwhile reads in the new version that they have paid', async () => {
  const host = await openHost(inject('appUrl'));
  const { page } = await openHomeOf('the products of India', { path: host.url });
  await openDial(page, /6500022106001/);
  const gateway = await leadToGateway(page);
  // The gateway is already open, so the app meets the new version only after the payment.
  host.deploy();
  await press(gateway, 'Thanh toán');
  await isNewVersion(page);
  await unlock(page);
  const end = page.getByTestId('__orderEnd__');
  await end
    .getByText(/Thanh toán/)
    .first()
    .waitFor();
  host.close();
});
