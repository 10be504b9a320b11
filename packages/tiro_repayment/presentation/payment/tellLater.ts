import { firstValueFrom } from 'rxjs';
import type { SarvoCore } from 'sarvo_core';
import { BegunStoreToken } from 'sarvo_shared';
import { tellEnds } from 'sarvo_shared/once';
import {
  type PaymentSettlement,
  PaymentSettlementToken,
} from '../../application/payment/PaymentSettlement.ts';
import { PaymentWait } from '../../application/payment/PaymentWait.ts';
import type { BegunPayment } from '../../domain/payment/BegunPayment.ts';

/**
 * The customer was led away before the back-end knew whether the money has arrived. It is asked on for a while, and
 * they are told. After that it is asked whenever they open or unlock the app.
 */
export async function tellLater(core: SarvoCore, payment: BegunPayment): Promise<void> {
  const store = core.di.get(BegunStoreToken);
  // Should the session or the app end before, nobody waits for another tab then.
  await store.lose(payment);
  const settlement = core.di.get(PaymentSettlementToken);
  const settle: PaymentSettlement['settle'] = async (...question) =>
    // Nobody asks in the name of the next customer.
    (await store.find(({ mark }) => mark === payment.mark))
      ? settlement.settle(...question)
      : { is: 'unclear' };
  const wait = new PaymentWait({ settle }, payment);
  // It stays as it is until the end is known, or nobody is asked any more.
  await firstValueFrom(wait.transitions);
  wait.close();
  await tellEnds(core);
}
