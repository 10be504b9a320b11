/*
 * Fetches a scanned order, whether a customer may pay it by instalments, and the offers for it,
 * and turns the replies into the domain's own types. Each request runs inside ask, which hands it
 * to attempt with one failure, 'unexpected', and the logger. The mappers below fill in what a
 * reply leaves out, so that callers get complete objects.
 */
import { Decimal } from 'decimal.js';
import { IIdentityRepository } from 'sarvo_auth';
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Failure, Logger } from 'sarvo_shared_core';
import {
  type KivoOfferDto,
  VnKivoPaymentApi,
  type VnQrAmountDto,
  VnQrApi,
  type VnQrTransactionDetailResponse,
} from 'selfcareapi/qrPayments';
import type { KivoOffer, QrAmount, QrPayment, QrTransaction } from '../domain/qr/QrPayment.ts';

/** Orders that are scanned in shops. */
export function qrRepository(di: ServiceLocator) {
  const api = di.get(VnQrApi);
  const ask = <T>(call: () => Promise<T>) =>
    attempt(call, {
      unexpected: Failure('unexpected'),
      logger: di.get(Logger),
      message: 'Unexpected error in Qr repository',
    });
  // Both requests about a payment share this body. It is awaited inside ask, so a failing look-up
  // of the cuid is handled just like a failing request.
  const whoPays = async ({ contractNumber, partnerCustomerId, sourceSystem, transaction }: QrPayment) => ({
    contractNumber,
    cuid: (await di.get(IIdentityRepository).userCuid()) ?? '',
    partnerCustomerId,
    authenticatedUserId: sourceSystem,
    finalAmount: transaction.finalAmount,
  });
  return {
    getTransaction: (transactionId: string) =>
      ask(async () => toTransaction(await api.getKivoTransactionDetail({ transactionId }))),

    checkEligibility: (payment: QrPayment) =>
      ask(async () => {
        const body = await whoPays(payment);
        const reply = await di.get(VnKivoPaymentApi).checkKivoPaymentEligibility({ body });
        return {
          isPaymentEligible: reply.isPaymentEligible ?? false,
          availableLimit: toAmount(reply.availableLimit).amount,
        };
      }),

    getOffers: (payment: QrPayment) =>
      ask(async () => {
        const body = { ...(await whoPays(payment)), flowId: payment.transaction.transactionId };
        // A reply without offers counts as an empty list.
        const { offers = [] } = await api.getKivoOffers({ body });
        return offers.map(toOffer);
      }),
  };
}
export type QrRepository = ReturnType<typeof qrRepository>;

/**
 * The defaults stand in for undefined only, not for null. A missing amount becomes 0, so callers
 * can read .amount without a check.
 */
const toAmount = ({ amount = new Decimal(0), currency = '' }: VnQrAmountDto = {}): QrAmount => ({
  amount,
  currency,
});

function toTransaction(reply: VnQrTransactionDetailResponse): QrTransaction {
  return {
    transactionId: reply.transactionId ?? '',
    state: stateOf(reply),
    merchantName: reply.merchantName ?? '',
    originalFinalAmount: toAmount(reply.originalFinalAmount),
    finalAmount: toAmount(reply.finalAmount),
  };
}

/** The back-end writes its words in more than one way. */
const plain = (word = '') => word.replaceAll('_', '').toLowerCase();

/**
 * Words are compared without underscores and case: 'DENIED' with 'TRANSACTION_EXPIRED' becomes
 * 'denied' and 'transactionexpired', which gives 'expired'. Denied for another reason, or an
 * unknown status, is 'invalid'.
 */
function stateOf({ transactionStatus, reasonCode }: VnQrTransactionDetailResponse): QrTransaction['state'] {
  const status = plain(transactionStatus);
  if (status === 'created' || status === 'offered') return 'payable';
  return status === 'denied' && plain(reasonCode) === 'transactionexpired' ? 'expired' : 'invalid';
}

const toOffer = (offer: KivoOfferDto): KivoOffer => ({
  code: offer.code ?? '',
  numberOfInstallments: offer.tenor?.number ?? 0,
  interestRate: Number(offer.interestRate ?? 0),
  differenceAmount: offer.differenceAmount ?? new Decimal(0),
  monthlyInstallmentAmount: toAmount(offer.monthlyInstallmentAmount).amount,
  totalLoanAmount: toAmount(offer.totalLoanAmount).amount,
});
