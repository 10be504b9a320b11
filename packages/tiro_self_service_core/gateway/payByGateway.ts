import type { Decimal } from 'decimal.js';
import { err, ok, type Result } from 'neverthrow';
import type { SarvoCore } from 'sarvo_core';
import { attempt, type Unanswered } from 'sarvo_http';
import { IAppLock } from 'sarvo_shared';
import type { MayOpen } from 'sarvo_shared/once';
import { Failure, fromBase64, Logger } from 'sarvo_shared_core';
import { type PaymentResponse, PaymentsApi } from 'selfcareapi/payments';
import type { GatewayOrder } from './GatewayOrder.ts';
import type { OpenPayU } from './PayU.ts';
import { payerOf } from './payerOf.ts';

/** `notOpened`: nothing can have been paid. `declined`: the gateway said that it was not. */
type GatewayFailure = Failure<'notOpened'> | Failure<'declined', string>;

interface PaymentPlace {
  readonly core: SarvoCore;
  readonly openPayU: OpenPayU;
  readonly mayOpen: MayOpen;
  readonly mark: string;
}

/** Pays through the gateway, whose word is the only one about it. Both ends tell the payment's number. */
export async function payByGateway(
  { core, openPayU, mayOpen, mark }: PaymentPlace,
  order: GatewayOrder,
): Promise<Result<string, GatewayFailure | Unanswered>> {
  const { di } = core;
  const { amount, contractIds, currency, mode } = order;
  const failures = {
    unexpected: Failure('notOpened'),
    logger: di.get(Logger),
    message: 'Unexpected platform error in installment repository',
  };
  const opening = await attempt(async () => {
    const body = {
      contractId: contractIds,
      method: 'PAYU',
      channel: 'MOB',
      value: { currency, amount },
    };
    const reply = await di.get(PaymentsApi).paymentsPost({ body });
    return readOpening(reply.read());
  }, failures);
  if (opening.isErr()) return err(opening.error);

  // It would cover what a link or a message has opened meanwhile.
  if (!(await mayOpen())) return err(failures.unexpected);

  const { transactionId } = opening.value;
  const lockAgain = di.get(IAppLock).holdOpen();
  const call = async () =>
    openPayU(
      core,
      {
        ...opening.value,
        ...(await payerOf(di)),
        amount: wireAmount(amount),
        productInfo: contractIds[0] ?? '',
        userCredential: 'default',
        isNetBanking: mode === 'netBanking',
        isDebitCard: mode === 'debitCard',
        isUpi: mode === 'upi',
        isWallet: false,
        channelType: 'MOB',
      },
      mark,
    );
  const answer = await attempt(call, failures);
  lockAgain();
  if (answer.isErr()) return err(answer.error);
  if (answer.value === 'Success') return ok(transactionId);
  // Whoever left the gateway may have paid before.
  return err(answer.value ? Failure('declined', transactionId) : Failure('unanswered'));
}

/** The gateway refuses an amount without a decimal point. */
const wireAmount = (amount: Decimal): string => (amount.isInteger() ? amount.toFixed(1) : amount.toFixed());

/** Without any of this the gateway can't be opened. */
function readOpening({ hashDetails, payUDetails = [], redirectUrls }: PaymentResponse) {
  const need = (value: string | undefined, name: string) => {
    if (!value) throw new Error(`The reply opens no payment: ${name}`);
    return value;
  };
  const [{ txnId, key } = {}] = payUDetails;
  const merchant = fromBase64(need(key, 'key'));
  return {
    transactionId: need(txnId, 'txnId'),
    key: new TextDecoder('utf-8', { fatal: true }).decode(merchant),
    vas_mobile_sdk_hash: need(hashDetails?.vasMobileSdkHash, 'vasMobileSdkHash'),
    payment_mobile_sdk_hash: need(hashDetails?.paymentMobileSdkHash, 'paymentMobileSdkHash'),
    paymentHash: need(hashDetails?.paymentHash, 'paymentHash'),
    successUrl: need(redirectUrls?.approvedRedirect, 'approvedRedirect'),
    failureUrl: need(redirectUrls?.cancelledRedirect, 'cancelledRedirect'),
  };
}
