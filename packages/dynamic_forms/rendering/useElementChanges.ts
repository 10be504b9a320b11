import { useMemo } from 'react';
import { merge } from 'rxjs';
import { useLatest } from 'sarvo_bloc';
import { FormElement } from '../model/FormElement.ts';

const listOf = (elements: FormElement | readonly FormElement[]) =>
  elements instanceof FormElement ? [elements] : elements;

/** Draws again when the element changes, or one of a list that an element holds. */
export function useElementChanges(elements: FormElement | readonly FormElement[]): void {
  const changes = useMemo(
    () => merge(...listOf(elements).map(({ propertyChanged }) => propertyChanged)),
    [elements],
  );
  useLatest(changes, () => listOf(elements).reduce((sum, { revision }) => sum + revision, 0));
}
