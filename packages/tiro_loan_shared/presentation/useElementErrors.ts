import type { FormElement } from 'dynamic_forms';
import { useEffect, useState } from 'react';
import type { WorkflowValidationErrorResponse } from 'sarvo_dynamic_forms/workflow';
import { CompletedElement } from '../domain/elements/CompletedElement.ts';
import { getErrors, idsInside } from '../domain/getErrors.ts';
import { useJourney } from './JourneyFrame.tsx';

/** What the back-end found wrong with the element, by property. Steps within it tell of theirs. */
export function useElementErrors(element: FormElement): Readonly<Record<string, string>> {
  const inside = element instanceof CompletedElement ? idsInside(element) : [];
  return getErrors(useRefusal(), element.id ?? '', inside);
}

/** What the back-end found wrong with the form. */
export function useRefusal(): WorkflowValidationErrorResponse {
  const { stream } = useJourney().validationErrors;
  const [response, setResponse] = useState<WorkflowValidationErrorResponse>({});
  useEffect(() => {
    const subscription = stream.subscribe(setResponse);
    return () => subscription.unsubscribe();
  }, [stream]);
  return response;
}
