import type { SarvoCore } from 'sarvo_core';
import { showToast } from 'sarvo_ui';
import { IPayooRepository } from '../../domain/bills/IPayooRepository.ts';
import { billEvent } from '../../infrastructure/transactionsEvents.ts';
import { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';
import { track } from '../track.ts';
import { showPayooConsent } from './showPayooConsent.tsx';

/** Pays a bill or phone credit at Payoo's, once the customer agrees to be led there. */
export async function payBill(core: SarvoCore, serviceId: string): Promise<void> {
  const { di, navigator } = core;
  const isAgreed = await showPayooConsent(navigator, serviceId);
  track(core, billEvent(serviceId, isAgreed ? 'agree' : 'go_back'));
  if (!isAgreed) return;

  const { top } = navigator.stack;
  const end = await di.get(IPayooRepository).pay(serviceId);
  if (end.isErr()) return showToast(L10nTiroTransactions.systemErrorMessageTitle);
  if (!end.value) return;
  track(core, billEvent(serviceId, end.value.isPaid ? 'transaction_success' : 'err_transaction_fail'));
  // In a browser, the customer may be busy with something else by now.
  if (navigator.stack.top === top) void navigator.toMainScreen();
}
