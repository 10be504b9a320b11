import type { FormElement } from 'dynamic_forms';
import { useEffect, useState } from 'react';
import { useDependency } from 'sarvo_core';
import { IValidationErrorsRepository } from 'sarvo_dynamic_forms/workflow';
import { getErrors } from '../domain/getErrors.ts';

/** What the back-end found wrong with the element and its parts, by property. */
export function useElementErrors({ id = '' }: FormElement): Readonly<Record<string, string>> {
  const { stream } = useDependency(IValidationErrorsRepository);
  const [response, setResponse] = useState({});
  useEffect(() => {
    const subscription = stream.subscribe(setResponse);
    return () => subscription.unsubscribe();
  }, [stream]);
  return getErrors(response, id);
}
