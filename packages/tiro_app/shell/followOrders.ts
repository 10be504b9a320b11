import { filter } from 'rxjs';
import type { SarvoCore } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { BegunStoreToken, balanceChanges, IAppLock, IPushMessages, watchLifecycle } from 'sarvo_shared';
import { Screens } from 'tiro_domain';
import { signatureNews } from 'tiro_loan_shared';
import { BillReportsToken } from 'tiro_transactions';

/** What came of the customer's orders that they have not read. The lender hears of bills what he has yet to hear. */
export async function tellOrders(core: SarvoCore): Promise<void> {
  void core.di.getIfRegistered(BillReportsToken)?.send();
  const { tellEnds } = await import('sarvo_shared/once');
  await Messages.ready();
  await tellEnds(core);
}

/** Whoever comes back reads how their orders ended that the app could not tell them of before. */
export function followOrders(core: SarvoCore): void {
  const { di, navigator } = core;
  di.get(IAppLock)
    .transitions.pipe(filter(({ previous, next }) => previous.locked && !next.locked))
    .subscribe(() => void tellOrders(core));
  // Another tab that waited for an answer may have been closed.
  watchLifecycle({ onResumed: () => void tellOrders(core) });
  // A payment may have arrived that nobody asks about any more.
  balanceChanges(di).subscribe(() => void tellOrders(core));
  di.get(IPushMessages)
    .received.pipe(filter((message) => signatureNews(message) === 'failed'))
    .subscribe(() => void tellFailedSignatures(core));
  // After a start or a sign-in.
  navigator.stack.observers.add({
    didPush(entry) {
      const route = entry.content.routeArguments?.route;
      if (route?.type === Screens.MainScreen.screen) void tellOrders(core);
    },
  });
}

/** The lender had taken them, and could not complete them. The contract's own page may be closed by then. */
async function tellFailedSignatures(core: SarvoCore): Promise<void> {
  const store = core.di.get(BegunStoreToken);
  const taken = await store.findAll(({ kind, end }) => kind === 'signature' && end === 'pending');
  for (const signature of taken) await store.end(signature, 'notDone');
  await tellOrders(core);
}
