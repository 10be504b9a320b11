import { useEffect, useState } from 'react';
import { useSarvoCore } from 'sarvo_core';
import { readNotes } from './readNotes.ts';

/** Something that the customer is told until they have read and closed it: `useNote(noteOf('…', contractNumber))`. */
export function useNote(note: string) {
  const { di } = useSarvoCore();
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    void readNotes(di)
      .has(note)
      .then((isRead) => setIsOpen(!isRead));
  }, [di, note]);
  const close = () => {
    setIsOpen(false);
    void readNotes(di).add(note);
  };
  return { isOpen, close };
}
