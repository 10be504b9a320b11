import { useCallback, useSyncExternalStore } from 'react';
import { merge } from 'rxjs';
import { FormElement } from '../model/FormElement.ts';

const listOf = (elements: FormElement | readonly FormElement[]) =>
  elements instanceof FormElement ? [elements] : elements;

/** Draws again when the element changes, or one of a list that an element holds. */
export function useElementChanges(elements: FormElement | readonly FormElement[]): void {
  const subscribe = useCallback(
    (onChange: () => void) => {
      const changes = listOf(elements).map(({ propertyChanged }) => propertyChanged);
      const subscription = merge(...changes).subscribe(onChange);
      return () => subscription.unsubscribe();
    },
    [elements],
  );
  useSyncExternalStore(subscribe, () => listOf(elements).reduce((sum, { revision }) => sum + revision, 0));
}
