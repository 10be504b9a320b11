import { useEffect, useState } from 'react';
import { useDependency } from 'sarvo_core';
import { type AccountMenuRow, AccountMenuRowsToken } from '../../domain/AccountMenuRows.ts';

const patience = 1000;

/**
 * What other packages add to the menu. Nothing until it is known: the menu waits for it, so that no row moves
 * from under a finger. Rows that take long come later.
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
