import { useEffect, useState } from 'react';
import { useDependency } from 'sarvo_core';
import { type AccountMenuRow, AccountMenuRowsToken } from '../../domain/AccountMenuRows.ts';

/** What other packages add to the menu; nothing until it is loaded. */
export function useAddedRows(): readonly AccountMenuRow[] {
  const registry = useDependency(AccountMenuRowsToken);
  const [rows, setRows] = useState<readonly AccountMenuRow[]>([]);
  useEffect(() => {
    void registry.load().then(setRows);
  }, [registry]);
  return rows;
}
