import { useState } from 'react';
import { useEntry } from './useEntry.ts';

/** A screen's own state machine: made when the screen opens, closed when it leaves. */
export function useOwnBloc<B extends { close(): void }>(create: () => B): B {
  const { lease } = useEntry();
  const [bloc] = useState(() => {
    const created = create();
    lease(() => created.close());
    return created;
  });
  return bloc;
}
