import { wait } from 'sarvo_bloc';
import type { SarvoCore } from 'sarvo_core';
import { BegunStoreToken } from 'sarvo_shared';
import { tellEnds } from 'sarvo_shared/once';
import { PaymentSettlementToken } from '../../application/payment/PaymentSettlement.ts';
import type { BegunPayment } from '../../domain/payment/BegunPayment.ts';

const interval = 10_000;
const mostQuestions = 3;

/**
 * The customer was led away before the back-end knew whether the money has arrived. It is asked on for a while, and
 * they are told. After that it is asked whenever they open or unlock the app.
 */
export async function tellLater(core: SarvoCore, payment: BegunPayment): Promise<void> {
  const settlement = core.di.get(PaymentSettlementToken);
  // Should the session or the app end before, nobody waits for another tab then.
  await core.di.get(BegunStoreToken).learn(payment, { isLost: true });
  for (let question = 1; question <= mostQuestions; question++) {
    await wait(interval);
    const { is } = await settlement.settle(payment, { says: 'unclear' });
    if (is !== 'unclear') break;
  }
  await tellEnds(core);
}
