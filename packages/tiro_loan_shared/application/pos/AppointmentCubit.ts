/*
 * Sends one appointment at a time to the repository and publishes the reply. The state goes from
 * idle to processing and back, then carrying the outcome.
 */
import type { Result } from 'neverthrow';
import { Cubit } from 'sarvo_bloc';
import type { Appointment } from '../../domain/pos/Appointment.ts';
import type {
  IPosAppointmentRepository,
  PosAppointmentFailure,
} from '../../domain/pos/IPosAppointmentRepository.ts';

interface AppointmentState {
  readonly isProcessing: boolean;
  /** What came of the last one. */
  readonly outcome?: {
    readonly appointment: Appointment;
    /**
     * A failure arrives as a value in here, next to the appointment it belongs to.
     */
    readonly reply: Result<void, PosAppointmentFailure>;
  };
}

/** Tells a shop to expect the customer, or to call. */
export class AppointmentCubit extends Cubit<AppointmentState> {
  readonly #appointments: Pick<IPosAppointmentRepository, 'make'>;

  constructor(appointments: Pick<IPosAppointmentRepository, 'make'>) {
    super({ isProcessing: false });
    this.#appointments = appointments;
  }

  async process(appointment: Appointment): Promise<void> {
    // A second tap during a call is dropped, not queued.
    if (this.state.isProcessing) return;
    // Leaves out `outcome`, so the former reply is gone while a new one is awaited.
    this.emit({ isProcessing: true });
    const reply = await this.#appointments.make(appointment);
    this.emit({ isProcessing: false, outcome: { appointment, reply } });
  }
}
