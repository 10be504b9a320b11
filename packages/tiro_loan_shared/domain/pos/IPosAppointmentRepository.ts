import type { Result } from 'neverthrow';
import { type CaseOf, union } from 'sarvo_bloc';
import type { Appointment } from './Appointment.ts';
import type { Pos, PosAppointmentType, PosSearch } from './Pos.ts';

export const PosAppointmentFailure = union('PosAppointmentFailure', {
  unexpected: () => ({}),
  networkIssue: () => ({}),
  notFound: () => ({}),
});
export type PosAppointmentFailure = CaseOf<typeof PosAppointmentFailure>;

type Reply<T> = Promise<Result<T, PosAppointmentFailure>>;

/** The shops, and who is expected there. */
export interface IPosAppointmentRepository {
  /** Shops that serve this kind of customer. */
  findPoses(search: PosSearch, type: PosAppointmentType): Reply<readonly Pos[]>;
  make(appointment: Appointment): Reply<void>;
}
