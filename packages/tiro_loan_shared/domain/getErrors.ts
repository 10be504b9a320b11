import type { LocalizedString, WorkflowValidationErrorResponse } from 'sarvo_dynamic_forms/workflow';
import { formLanguage } from './formLanguage.ts';

/** What the back-end found wrong with an element and its parts, by property, in the app's language. */
export function getErrors(
  { validationErrors = [] }: WorkflowValidationErrorResponse,
  elementId: string,
): Readonly<Record<string, string>> {
  if (!elementId) return {};
  return Object.fromEntries(
    validationErrors.flatMap(({ componentId, componentPropertyName, errorMessage = [] }) =>
      componentPropertyName && componentId?.includes(elementId)
        ? [[componentPropertyName, asLocalizedString(errorMessage)]]
        : [],
    ),
  );
}

/** For the customer to be told, wherever in the form it is. */
export const firstErrorOf = ({
  validationErrors = [],
}: WorkflowValidationErrorResponse): string | undefined =>
  validationErrors
    .map(({ errorMessage = [] }) => asLocalizedString(errorMessage))
    .find((text) => text !== '');

function asLocalizedString(messages: readonly LocalizedString[]): string {
  const { languageCode } = formLanguage();
  return messages.find((it) => it.languageCode === languageCode)?.text ?? messages[0]?.text ?? '';
}
