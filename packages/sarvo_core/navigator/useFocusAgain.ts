import { useContext } from 'react';
import { EntryContext } from './useEntry.ts';
import { whenOnTop } from './whenOnTop.ts';

interface Focusable {
  requestFocus(): void;
}

/** What closes takes as long, and gives the focus back where it was. */
const closing = 350;

/** Gives a field the focus, once the customer has read what stands above its page. */
export function useFocusAgain(): (field: Focusable) => Promise<void> {
  const context = useContext(EntryContext);
  return async (field) => {
    if (context === null) return field.requestFocus();
    const { navigator, entry } = context;
    // What there is to read may open only now.
    do {
      if (!(await whenOnTop(navigator, entry))) return;
      await new Promise((resolve) => setTimeout(resolve, closing));
    } while (navigator.stack.top !== entry);
    field.requestFocus();
  };
}
