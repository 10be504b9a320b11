import { useSarvoCore } from 'sarvo_core';
import { useOrder } from 'sarvo_shared/once';
import { showNetworkIssueDialog, showSarvoToast } from 'sarvo_ui';
import type { Appointment } from '../../domain/pos/Appointment.ts';
import { posAppointmentRepository } from '../../infrastructure/posAppointmentRepository.ts';
import { L10nTiroLoanShared as texts } from '../../l10n/L10nTiroLoanShared.ts';

interface Answers {
  readonly onMade: (appointment: Appointment) => void;
  /** Messages stand above the screen's footer. */
  readonly footerHeight: number;
}

/** Makes appointments with shops, each once, and tells the customer what went wrong. */
export function useAppointment({ onMade, footerHeight }: Answers) {
  const { di, navigator } = useSarvoCore();
  const { submit, isSending } = useOrder({
    operation: 'appointment',
    name: ({ pos }: Appointment) => `${texts.appointmentDetails}: ${pos.shopName}`,
    send: (appointment) => posAppointmentRepository(di).make(appointment),
  });
  const process = async (appointment: Appointment) => {
    const end = await submit(appointment);
    if (end.is === 'done') onMade(appointment);
    if (end.is !== 'refused') return;
    if (end.failure.case === 'networkIssue')
      void showNetworkIssueDialog(navigator, () => void process(appointment));
    else showSarvoToast({ isSuccess: false, additionalBottomMargin: footerHeight });
  };
  return { process: (appointment: Appointment) => void process(appointment), isProcessing: isSending };
}
