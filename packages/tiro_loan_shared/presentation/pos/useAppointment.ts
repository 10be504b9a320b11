import { Submission, useBloc } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { showNetworkIssueDialog, showSarvoToast } from 'sarvo_ui';
import type { Appointment } from '../../domain/pos/Appointment.ts';
import { posAppointmentRepository } from '../../infrastructure/posAppointmentRepository.ts';

interface Answers {
  readonly onMade: (appointment: Appointment) => void;
  /** Messages stand above the screen's footer. */
  readonly footerHeight: number;
}

/** Makes appointments with shops, and tells the customer what went wrong. */
export function useAppointment({ onMade, footerHeight }: Answers) {
  const { di, navigator } = useSarvoCore();
  const appointments = useOwnBloc(
    () => new Submission((appointment: Appointment) => posAppointmentRepository(di).make(appointment)),
  );
  const process = async (appointment: Appointment) => {
    const reply = await appointments.submit(appointment);
    if (reply === undefined) return;
    if (reply.isOk()) onMade(appointment);
    else if (reply.error.case === 'networkIssue')
      void showNetworkIssueDialog(navigator, () => void process(appointment));
    else showSarvoToast({ isSuccess: false, additionalBottomMargin: footerHeight });
  };
  return {
    process: (appointment: Appointment) => void process(appointment),
    isProcessing: useBloc(appointments, ({ isLoading }) => isLoading),
  };
}
