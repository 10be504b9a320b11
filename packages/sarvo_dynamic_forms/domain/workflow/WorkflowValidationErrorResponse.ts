export interface LocalizedString {
  readonly languageCode?: string | undefined;
  readonly text?: string | undefined;
}

interface ValidationError {
  /** The id of an element, perhaps with more around it. */
  readonly componentId?: string | undefined;
  readonly componentPropertyName?: string | undefined;
  /** The same message in several languages. */
  readonly errorMessage?: readonly LocalizedString[] | undefined;
}

/** Why the back-end refused what was entered. Without a list there is nothing to complain of. */
export interface WorkflowValidationErrorResponse {
  readonly validationErrors?: readonly ValidationError[] | undefined;
}
