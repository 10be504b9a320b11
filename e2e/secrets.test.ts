import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';
import { Traces } from './Traces.ts';

test('no token, password or code of a session can be read in console, addresses, reports or stores', async () => {
  const traces = new Traces();
  const app = await openApp({ prepare: traces.follow });
  await app.page.getByRole('button').first().waitFor();
  const page = await app.restart();
  await page.getByRole('button').first().waitFor();

  // The screens so far are reported once the app has time for it.
  const getEvents = async () => {
    const requests = (await app.control('GET', 'requests')) as readonly { path: string; body: string }[];
    return requests.filter(({ path }) => path === '/analytics').map(({ body }) => JSON.parse(body));
  };
  await expect
    .poll(getEvents, { timeout: 10_000 })
    .toContainEqual(
      expect.objectContaining({ name: 'screen_view', parameters: { screenName: 'splash_screen' } }),
    );
  await traces.expectNoSecrets({ ...app, page });
});
