/*
 * Loads three rows twice, first offline and then online. One fails while loading, one when its
 * title is read, and the third works throughout.
 */
import { expect, test } from 'vitest';
import { type AccountMenuRow, AccountMenuRows } from './AccountMenuRows.ts';

test("a package whose row or its texts can't be loaded leaves the others in the menu, and is asked again", async () => {
  const row: AccountMenuRow = {
    testID: 'row',
    below: '__settingsRow__',
    title: () => 'Cards',
    icon: 'card_outline',
    onTap: () => {},
  };
  const rows = new AccountMenuRows();
  let isOffline = true;
  rows.add(async () => {
    if (isOffline) throw new Error('offline');
    return { ...row, testID: 'first' };
  });
  const title = () => {
    // The row itself loads, so this failure shows only when the title is called.
    if (isOffline) throw new Error('The texts are not loaded yet');
    return 'Loans';
  };
  rows.add(async () => ({ ...row, testID: 'second', title }));
  rows.add(async () => row);
  expect((await rows.load()).map(({ testID }) => testID)).toEqual(['row']);
  isOffline = false;
  // The rows that failed are back in the order of adding, not at the end.
  expect((await rows.load()).map(({ testID }) => testID)).toEqual(['first', 'second', 'row']);
});
