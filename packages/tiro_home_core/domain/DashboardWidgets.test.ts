/*
 * Covers how DashboardWidgets keeps what it has loaded, forgets what failed, and waits for a
 * block's texts before handing the block out.
 */
import { accessor, locales } from 'sarvo_l10n';
import { expect, test, vi } from 'vitest';
import { DashboardWidgets } from './DashboardWidgets.ts';

test('a block loads once, and again only when that failed', async () => {
  const widgets = new DashboardWidgets();
  const Block = () => null;
  const load = vi.fn(async () => Block);
  // Holds for the first call alone; later ones give the block.
  load.mockRejectedValueOnce(new Error('No connection'));
  widgets.add('block', load);
  expect(await widgets.load('block')).toBeUndefined();
  // Asked for twice at the same time, the block comes from one shared load.
  expect(await Promise.all([widgets.load('block'), widgets.load('block')])).toEqual([Block, Block]);
  // The failed one and the shared one.
  expect(load).toHaveBeenCalledTimes(2);
  expect(await widgets.load('unknown')).toBeUndefined();
});

test('a block can read its texts at once', async () => {
  const widgets = new DashboardWidgets();
  widgets.add('block', async () => {
    const load = async () => ({ default: { title: 'Letters' } });
    // Registered during the load, as in a package that is imported late.
    const texts = accessor<{ readonly title: string }>({
      package: 'late',
      operations: [],
      catalogues: Object.fromEntries(locales.map((locale) => [locale, load])) as Record<
        (typeof locales)[number],
        typeof load
      >,
    });
    return () => texts.title;
  });
  const Block = (await widgets.load('block')) as () => string;
  // Read straight after the load, with no further wait for the texts.
  expect(Block()).toBe('Letters');
});
