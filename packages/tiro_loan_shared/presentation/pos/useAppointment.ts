import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { showNetworkIssueDialog, showSarvoToast } from 'sarvo_ui';
import { AppointmentCubit } from '../../application/pos/AppointmentCubit.ts';
import type { Appointment } from '../../domain/pos/Appointment.ts';
import { posAppointments } from '../../infrastructure/PosAppointmentRepository.ts';

interface Answers {
  readonly onMade: (appointment: Appointment) => void;
  /** Messages stand above the screen's footer. */
  readonly footerHeight: number;
}

/** Makes appointments with shops, and tells the customer what went wrong. */
export function useAppointment({ onMade, footerHeight }: Answers) {
  const { di, navigator } = useSarvoCore();
  const appointments = useOwnBloc(() => new AppointmentCubit(posAppointments(di)));
  const process = (appointment: Appointment) => void appointments.process(appointment);
  useBlocListener(appointments, (_, { outcome }) => {
    if (!outcome) return;
    const { appointment, reply } = outcome;
    if (reply.isOk()) onMade(appointment);
    else if (reply.error.case === 'networkIssue')
      void showNetworkIssueDialog(navigator, () => process(appointment));
    else showSarvoToast({ isSuccess: false, additionalBottomMargin: footerHeight });
  });
  return { process, isProcessing: useBloc(appointments, (state) => state.isProcessing) };
}
