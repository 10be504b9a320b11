import { wait } from 'sarvo_bloc';
import type { SarvoCore } from 'sarvo_core';
import { type Begun, BegunStoreToken, IAppLock } from 'sarvo_shared';
import { askToLeaveIt, tellByScreen } from 'sarvo_shared/once';
import { showToast } from 'sarvo_ui';
import { trackingOf } from 'tiro_tracking';
import { PayooRepositoryToken } from '../../infrastructure/payoo/PayooRepository.ts';
import { billEvents, transactionsEvents } from '../../infrastructure/transactionsEvents.ts';
import { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';
import { billEnd } from './billEnd.ts';
import { showPayooConsent } from './showPayooConsent.tsx';

/** Pays a bill or phone credit at Payoo's, once the customer agrees to be led there. They are told how it ended. */
export async function payBill(core: SarvoCore, serviceId: string): Promise<void> {
  const store = core.di.get(BegunStoreToken);
  const { stack } = core.navigator;
  const { top } = stack;
  // Before they agree: a browser opens Payoo's page only right after a tap.
  const payment = await store.begin({
    kind: 'bill',
    subject: serviceId,
    name: nameOf(serviceId),
    isSent: false,
    shownAt: Date.now(),
    mayGoOn: (earlier) => mayPayAgain(core, earlier),
  });
  if (!payment) return;
  // A link may have led elsewhere meanwhile, or the first tap of a double one asks already.
  if (stack.top !== top) return store.forget(payment);
  const leave = tellByScreen(core, payment);
  await payAtPayoo(core, serviceId, payment);
  leave();
}

async function payAtPayoo({ di, navigator }: SarvoCore, serviceId: string, payment: Begun): Promise<void> {
  const { track } = trackingOf(di, transactionsEvents);
  const { events, category } = billEvents[serviceId] ?? {};
  const isAgreed = await showPayooConsent(navigator, serviceId);
  if (events && isAgreed !== undefined) track(isAgreed ? events.agreed : events.refused);
  if (!isAgreed) return di.get(BegunStoreToken).forget(payment);

  const { top } = navigator.stack;
  const end = await di.get(PayooRepositoryToken).pay(serviceId, payment);
  if (end.isErr()) {
    showToast(L10nTiroTransactions.systemErrorMessageTitle, { isFailure: true });
    // Chat apps' browsers say so, and then load Payoo's page in place of the app: until it is there, the payment must stay.
    return wait(60_000);
  }
  if (!end.value) return;
  if (events) track(end.value.end === 'done' ? events.paid : events.failed, {}, category);
  void di.get(IAppLock).navigateSafe(() => {
    // In a browser, the customer may be busy with something else by now.
    if (navigator.stack.top === top) void navigator.toMainScreen();
  });
}

/** What they began before may be paid, or they may be paying it in another tab. They are asked once. */
async function mayPayAgain(core: SarvoCore, earlier: Begun): Promise<boolean> {
  if (!earlier.isSent || earlier.readAt !== undefined) return true;
  const { close: button, billPayAgain: otherButton } = L10nTiroTransactions;
  // Nobody takes it for that of the new payment, which has yet to begin.
  const { title } = await billEnd(earlier);
  return (await askToLeaveIt(core, earlier, { title, button, otherButton })) === false;
}

function nameOf(serviceId: string): string {
  const { ebillsTitle, ebillsElectricity, ebillsWater, eloadTitle } = L10nTiroTransactions;
  if (serviceId === 'topup') return eloadTitle;
  return `${ebillsTitle}: ${serviceId === 'NUOC' ? ebillsWater : ebillsElectricity}`;
}
