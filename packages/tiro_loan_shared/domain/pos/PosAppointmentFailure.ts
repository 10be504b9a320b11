/*
 * Names the ways in which a request about shops can fail, as cases without data.
 */
import { type CaseOf, union } from 'sarvo_bloc';

export const PosAppointmentFailure = union('PosAppointmentFailure', {
  unexpected: () => ({}),
  networkIssue: () => ({}),
  notFound: () => ({}),
});
export type PosAppointmentFailure = CaseOf<typeof PosAppointmentFailure>;
