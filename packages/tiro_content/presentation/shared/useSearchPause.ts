import { useEffect, useState } from 'react';
import { Debouncer } from 'sarvo_shared_core';

/** For a search field: tells of the empty text at once, and of others when it has told of none for so long. */
export function useSearchPause(milliseconds: number, onSearch: (text: string) => void) {
  const [pause] = useState(() => new Debouncer(milliseconds));
  useEffect(() => () => pause.cancel(), [pause]);
  const onClear = () => {
    pause.cancel();
    onSearch('');
  };
  return {
    onSearch: (text: string) => (text === '' ? onClear() : pause.debounce(() => onSearch(text))),
    onClear,
  };
}
