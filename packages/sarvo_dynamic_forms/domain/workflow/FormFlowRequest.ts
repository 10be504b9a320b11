import type { FormPropertyValue } from './FormPropertyValue.ts';

/** Where a form stands in which workflow. The back-end names it along with the form. */
export interface WorkflowPlace {
  readonly phaseIdentification?: string | undefined;
  readonly flowIdentification?: string | undefined;
}

/** What is sent of a form. The back-end refuses it once the workflow has left the form's place. */
export interface FormFlowRequest {
  readonly place: WorkflowPlace;
  readonly formId: string;
  readonly values: readonly FormPropertyValue[];
}
