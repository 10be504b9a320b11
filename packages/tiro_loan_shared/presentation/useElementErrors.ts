import type { FormElement } from 'dynamic_forms';
import { useEffect, useState } from 'react';
import { CompletedElement } from '../domain/elements/CompletedElement.ts';
import { getErrors, idsInside } from '../domain/getErrors.ts';
import { useJourney } from './JourneyFrame.tsx';

/** What the back-end found wrong with the element, by property. Steps within it tell of theirs. */
export function useElementErrors(element: FormElement): Readonly<Record<string, string>> {
  const { stream } = useJourney().validationErrors;
  const [response, setResponse] = useState({});
  useEffect(() => {
    const subscription = stream.subscribe(setResponse);
    return () => subscription.unsubscribe();
  }, [stream]);
  return getErrors(response, element.id ?? '', element instanceof CompletedElement ? idsInside(element) : []);
}
