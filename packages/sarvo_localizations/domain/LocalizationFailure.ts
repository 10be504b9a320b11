/*
 * Gives each reason for having no texts its own case of one union.
 */
import { type CaseOf, union } from 'sarvo_bloc';

export const LocalizationFailure = union('LocalizationFailure', {
  notModified: () => ({}),
  notFound: () => ({}),
  unexpected: () => ({}),
  parseError: () => ({}),
});
export type LocalizationFailure = CaseOf<typeof LocalizationFailure>;
