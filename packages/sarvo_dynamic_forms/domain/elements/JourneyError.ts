/*
 * Describes the form element for a journey's failure: its kind, from a fixed list, and a
 * `terminate` flag that can be set.
 */
import { boolean, element, oneOf, settable } from 'dynamic_forms';

/** The end of a journey that failed. */
export class JourneyError extends element('error', {
  errorType: oneOf('ErrorType', [
    'cancellation',
    'rejection',
    'manualDeduplication',
    'cir17Rejection',
    'inactivity',
    'signingDisabled',
    'vastroBundle',
  ]),
  terminate: settable(boolean),
}) {}
/**
 * Follows the list above, so a new kind is added only there.
 */
export type ErrorType = NonNullable<JourneyError['errorType']>;
