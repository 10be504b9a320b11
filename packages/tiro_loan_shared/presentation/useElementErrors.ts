import type { FormElement } from 'dynamic_forms';
import { CompletedElement } from '../domain/elements/CompletedElement.ts';
import { getErrors, idsInside } from '../domain/getErrors.ts';
import { useJourney } from './JourneyFrame.tsx';
import { useRefusal } from './useRefusal.ts';

/** What the back-end found wrong with the element, by property. Steps within it tell of theirs. */
export function useElementErrors(element: FormElement): Readonly<Record<string, string>> {
  const inside = element instanceof CompletedElement ? idsInside(element) : [];
  return getErrors(useRefusal(useJourney()), element.id ?? '', inside);
}
