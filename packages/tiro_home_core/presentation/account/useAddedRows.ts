import { useEffect, useState } from 'react';
import { useDependency } from 'sarvo_core';
import { type AccountMenuRow, AccountMenuRowsToken } from '../../domain/AccountMenuRows.ts';

/** Longer than the code of a row takes, unless the connection hangs. */
const patience = 10_000;

/**
 * What other packages add to the menu. Nothing until it is known: the menu waits for it, so that no row moves
 * from under a finger. Rows that hang come later.
 */
export function useAddedRows(): readonly AccountMenuRow[] | undefined {
  const registry = useDependency(AccountMenuRowsToken);
  const [rows, setRows] = useState<readonly AccountMenuRow[]>();
  useEffect(() => {
    const timer = setTimeout(() => setRows((known) => known ?? []), patience);
    void registry.load().then(setRows);
    return () => clearTimeout(timer);
  }, [registry]);
  return rows;
}
