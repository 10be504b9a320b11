import { useEffect, useState } from 'react';
import { useDependency } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { type AccountMenuRow, AccountMenuRowsToken } from '../../domain/AccountMenuRows.ts';

/** What other packages add to the menu; nothing until it is loaded. */
export function useAddedRows(): readonly AccountMenuRow[] {
  const registry = useDependency(AccountMenuRowsToken);
  const [rows, setRows] = useState<readonly AccountMenuRow[]>([]);
  useEffect(() => {
    const load = async () => {
      const loaded = await registry.load();
      // Their texts come with them.
      await Messages.ready();
      setRows(loaded);
    };
    void load();
  }, [registry]);
  return rows;
}
