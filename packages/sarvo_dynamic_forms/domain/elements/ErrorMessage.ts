import { element, oneOf, settable, text } from 'dynamic_forms';

/** A message about a step. Once it was shown, its type is none. */
export class ErrorMessage extends element('errorMessage', {
  text,
  type: settable(oneOf('ErrorMessageType', ['noOffers', 'validation', 'defaultValue'])),
}) {}
