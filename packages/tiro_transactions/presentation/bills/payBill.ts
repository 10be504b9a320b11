import type { SarvoCore } from 'sarvo_core';
import { showToast } from 'sarvo_ui';
import { trackingOf } from 'tiro_tracking';
import { PayooRepositoryToken } from '../../infrastructure/payoo/PayooRepository.ts';
import { billEvents, transactionsEvents } from '../../infrastructure/transactionsEvents.ts';
import { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';
import { showPayooConsent } from './showPayooConsent.tsx';

/** Pays a bill or phone credit at Payoo's, once the customer agrees to be led there. */
export async function payBill(core: SarvoCore, serviceId: string): Promise<void> {
  const { di, navigator } = core;
  const { track } = trackingOf(di, transactionsEvents);
  const { events, category } = billEvents[serviceId] ?? {};
  const isAgreed = await showPayooConsent(navigator, serviceId);
  if (events) track(isAgreed ? events.agreed : events.refused);
  if (!isAgreed) return;

  const { top } = navigator.stack;
  const end = await di.get(PayooRepositoryToken).pay(serviceId);
  if (end.isErr()) return showToast(L10nTiroTransactions.systemErrorMessageTitle, { isFailure: true });
  if (!end.value) return;
  if (events) track(end.value.isPaid ? events.paid : events.failed, {}, category);
  // In a browser, the customer may be busy with something else by now.
  if (navigator.stack.top === top) void navigator.toMainScreen();
}
