import { useSarvoCore } from 'sarvo_core';
import { useOrder } from 'sarvo_shared/once';
import { toIsoText } from 'sarvo_shared_core';
import { showNetworkIssueDialog, showSarvoToast } from 'sarvo_ui';
import type { Appointment } from '../../domain/pos/Appointment.ts';
import { posInfoOf } from '../../domain/pos/Pos.ts';
import { posAppointmentRepository } from '../../infrastructure/posAppointmentRepository.ts';
import { L10nTiroLoanShared as texts } from '../../l10n/L10nTiroLoanShared.ts';

/**
 * Makes appointments with shops, each once, and tells the customer what went wrong. `applicationCode`: what they visit
 * the shop for; empty for calls. `retry`: what "try again" does after a lost connection.
 */
export function useAppointment(applicationCode: string, onMade: () => void) {
  const { di, navigator } = useSarvoCore();
  const { submit, isSending } = useOrder({
    kind: 'appointment',
    subject: applicationCode,
    // Nobody visits two shops for one application.
    ...(applicationCode && { parts: () => [applicationCode] }),
    name: ({ pos }: Appointment) => `${texts.appointmentDetails}: ${pos.shopName}`,
    // The application goes on with it.
    details: ({ pos, ...it }) => ({
      shopCode: pos.shopCode,
      shopInfo: posInfoOf(pos),
      ...('dateTime' in it && it.dateTime && { time: toIsoText(it.dateTime) }),
    }),
    send: (appointment) => posAppointmentRepository(di).make(appointment),
  });
  const process = async (
    appointment: Appointment,
    retry: () => void = () => void process(appointment),
  ): Promise<void> => {
    const end = await submit(appointment);
    if (end.is === 'done') onMade();
    if (end.is !== 'refused') return;
    if (end.failure.case === 'networkIssue') void showNetworkIssueDialog(navigator, retry);
    else showSarvoToast({ isSuccess: false });
  };
  return { process, isProcessing: isSending };
}
