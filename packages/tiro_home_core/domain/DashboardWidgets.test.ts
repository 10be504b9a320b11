import { expect, test, vi } from 'vitest';
import { DashboardWidgets } from './DashboardWidgets.ts';

test('a block loads once, and again only when that failed', async () => {
  const widgets = new DashboardWidgets();
  const Block = () => null;
  const load = vi.fn(async () => Block);
  load.mockRejectedValueOnce(new Error('No connection'));
  widgets.add('block', load);
  expect(await widgets.load('block')).toBeUndefined();
  expect(await Promise.all([widgets.load('block'), widgets.load('block')])).toEqual([Block, Block]);
  expect(load).toHaveBeenCalledTimes(2);
  expect(await widgets.load('unknown')).toBeUndefined();
});
