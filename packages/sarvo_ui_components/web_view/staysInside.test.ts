/*
 * Filters links through `staysInside` and checks that those it turns away reach `launchUrl`.
 */
import { KubPlatform } from 'kub_platform';
import { expect, test, vi } from 'vitest';
import { staysInside } from './staysInside.ts';

test("a page's links to calls and banks' apps leave the web view, and broken ones do no harm", () => {
  // The launch rejects, and Vitest would report a rejection that nobody handles as an error.
  const launch = vi.spyOn(KubPlatform, 'launchUrl').mockRejectedValue(new TypeError('Invalid URL'));
  const links = ['https://bank.test', 'about:blank', 'tel:19006066', 'bankapp://pay?id=1'];
  expect(links.filter((link) => staysInside(link))).toEqual(['https://bank.test', 'about:blank']);
  expect(launch.mock.calls).toEqual([['tel:19006066'], ['bankapp://pay?id=1']]);
});
