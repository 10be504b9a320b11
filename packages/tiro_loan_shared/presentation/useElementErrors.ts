import type { FormElement } from 'dynamic_forms';
import { useEffect, useState } from 'react';
import { useDependency } from 'sarvo_core';
import { IValidationErrorsRepository } from 'sarvo_dynamic_forms/workflow';
import { CompletedElement } from '../domain/elements/CompletedElement.ts';
import { getErrors, idsInside } from '../domain/getErrors.ts';

/** What the back-end found wrong with the element, by property. Steps within it tell of theirs. */
export function useElementErrors(element: FormElement): Readonly<Record<string, string>> {
  const { stream } = useDependency(IValidationErrorsRepository);
  const [response, setResponse] = useState({});
  useEffect(() => {
    const subscription = stream.subscribe(setResponse);
    return () => subscription.unsubscribe();
  }, [stream]);
  return getErrors(response, element.id ?? '', element instanceof CompletedElement ? idsInside(element) : []);
}
