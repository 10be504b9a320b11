import { useEffect, useState } from 'react';
import type { WorkflowValidationErrorResponse } from 'sarvo_dynamic_forms/workflow';
import { ErrorGuide } from 'sarvo_ui';
import type { LoanJourney } from '../application/LoanJourney.ts';

/** What the back-end found wrong with the step that the customer submitted. */
export function useRefusal({ validationErrors: { stream } }: LoanJourney): WorkflowValidationErrorResponse {
  const [refusal, setRefusal] = useState<WorkflowValidationErrorResponse>({});
  useEffect(() => {
    const subscription = stream.subscribe(setRefusal);
    return () => subscription.unsubscribe();
  }, [stream]);
  return refusal;
}

/** Leads the customer to the first of it. */
export function useRefusalGuide(journey: LoanJourney): ErrorGuide {
  const [guide] = useState(() => new ErrorGuide());
  const { validationErrors } = useRefusal(journey);
  useEffect(() => {
    if (validationErrors?.length) guide.showFirst();
  }, [guide, validationErrors]);
  return guide;
}
