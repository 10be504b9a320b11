// @vitest-environment happy-dom

import { expect, test, vi } from 'vitest';
import { saveFile } from './saveFile.web.ts';

test('a double tap saves one copy, also where that is there at once, and a later one another', async () => {
  // A new response for each call, since a body can be read only once.
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('%PDF'));
  // The clock stands still, so the second save falls within the double tap although the first has
  // ended.
  const clock = vi.spyOn(performance, 'now').mockReturnValue(0);
  const click = vi.spyOn(HTMLAnchorElement.prototype, 'click').mockReturnValue();
  const form = { path: 'blob:1', name: 'form.pdf' };
  expect([await saveFile(form), await saveFile(form)]).toEqual([true, true]);
  expect(click).toHaveBeenCalledTimes(1);
  clock.mockReturnValue(1000);
  await saveFile(form);
  expect(click).toHaveBeenCalledTimes(2);
  vi.restoreAllMocks();
});
