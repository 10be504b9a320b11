import { FormElement, getFormElementIterator } from 'dynamic_forms';
import type { LocalizedString, WorkflowValidationErrorResponse } from 'sarvo_dynamic_forms/workflow';
import type { CompletedElement } from './elements/CompletedElement.ts';
import { formLanguage } from './formLanguage.ts';

/**
 * What the back-end found wrong with an element, by property, in the app's language. `inside`: the ids of
 * elements in it that are looked at as well. Their properties come with the id: "contactData3.phone".
 */
export function getErrors(
  { validationErrors = [] }: WorkflowValidationErrorResponse,
  elementId: string,
  inside: readonly string[] = [],
): Readonly<Record<string, string>> {
  if (!elementId) return {};
  // An id may begin with another one: "contactData1" is no part of "contactData10".
  const ids = [elementId, ...inside].sort((a, b) => b.length - a.length);
  return Object.fromEntries(
    validationErrors.flatMap(({ componentId, componentPropertyName, errorMessage = [] }) => {
      const id = ids.find((it) => componentId?.includes(it));
      if (id === undefined || !componentPropertyName) return [];
      const name = id === elementId ? componentPropertyName : `${id}.${componentPropertyName}`;
      return [[name, asLocalizedString(errorMessage)]];
    }),
  );
}

/** What the customer completes on one screen, such as the people in a list. */
export const idsInside = (part: CompletedElement): readonly string[] =>
  [...getFormElementIterator(FormElement, part)].flatMap(({ id }) => (id && id !== part.id ? [id] : []));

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
