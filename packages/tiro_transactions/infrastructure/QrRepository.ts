/*
 * Asks the back-end about QR orders and turns its replies, in which fields may be missing, into
 * the domain's types. Calls go through #attempt, so that failures arrive as one kind of Result.
 * Eligibility and offers both build on #whoPays, which joins the scanned link, the order and the
 * signed-in customer; getTransaction therefore has to come first, as its result is part of the
 * payment.
 */
import { Decimal } from 'decimal.js';
import type { Result } from 'neverthrow';
import type { IIdentityRepository } from 'sarvo_auth';
import { token } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Failure, type Logger } from 'sarvo_shared_core';
import type {
  KivoOfferDto,
  VnKivoPaymentApi,
  VnQrAmountDto,
  VnQrApi,
  VnQrTransactionDetailResponse,
} from 'selfcareapi/qrPayments';
import type { KivoOffer, QrAmount, QrPayment, QrTransaction } from '../domain/qr/QrPayment.ts';

interface QrServices {
  readonly transactions: VnQrApi;
  readonly eligibility: VnKivoPaymentApi;
  readonly identity: Pick<IIdentityRepository, 'userCuid'>;
  readonly logger: Logger;
}

export class QrRepository {
  readonly #services: QrServices;

  constructor(services: QrServices) {
    this.#services = services;
  }

  getTransaction(transactionId: string) {
    return this.#attempt(async () =>
      toTransaction(await this.#services.transactions.getKivoTransactionDetail({ transactionId })),
    );
  }

  checkEligibility(payment: QrPayment) {
    return this.#attempt(async () => {
      // Asked for within the attempt, so that a failure to learn who is signed in also ends up in
      // the Result.
      const body = await this.#whoPays(payment);
      const reply = await this.#services.eligibility.checkKivoPaymentEligibility({ body });
      // A reply that doesn't say so counts as not eligible, and a missing limit as 0.
      return {
        isPaymentEligible: reply.isPaymentEligible ?? false,
        availableLimit: toAmount(reply.availableLimit).amount,
      };
    });
  }

  getOffers(payment: QrPayment) {
    return this.#attempt(async () => {
      const body = { ...(await this.#whoPays(payment)), flowId: payment.transaction.transactionId };
      // A reply without offers is an empty list, not a failure.
      const { offers = [] } = await this.#services.transactions.getKivoOffers({ body });
      return offers.map(toOffer);
    });
  }

  /**
   * Both requests must describe the same payer and amount. Without a known customer, cuid is sent
   * empty and the request still goes out.
   */
  async #whoPays({ contractNumber, partnerCustomerId, sourceSystem, transaction }: QrPayment) {
    return {
      contractNumber,
      cuid: (await this.#services.identity.userCuid()) ?? '',
      partnerCustomerId,
      authenticatedUserId: sourceSystem,
      finalAmount: transaction.finalAmount,
    };
  }

  /**
   * The call includes the mapping of the reply, so a reply that can't be mapped is logged and
   * becomes "unexpected" too, instead of a rejected promise.
   */
  #attempt<T>(call: () => Promise<T>): Promise<Result<T, Failure<'unexpected'>>> {
    const { logger } = this.#services;
    return attempt(call, {
      unexpected: Failure('unexpected'),
      logger,
      message: 'Unexpected error in Qr repository',
    });
  }
}
export const QrRepositoryToken = token<QrRepository>('QrRepository');

/**
 * The outer default stands in for a missing amount, the inner ones for its missing parts: nothing
 * at all gives 0 with an empty currency.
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
 * Only a known good status is payable, so words that the back-end adds later are "invalid" until
 * they are listed here. "DENIED" with "TRANSACTION_EXPIRED" is read as "denied" and
 * "transactionexpired", hence "expired"; denied for another reason is "invalid".
 */
function stateOf({ transactionStatus, reasonCode }: VnQrTransactionDetailResponse): QrTransaction['state'] {
  const status = plain(transactionStatus);
  if (status === 'created' || status === 'offered') return 'payable';
  return status === 'denied' && plain(reasonCode) === 'transactionexpired' ? 'expired' : 'invalid';
}

/**
 * Missing numbers become 0 and a missing code an empty text, so one incomplete offer doesn't fail
 * the whole list.
 */
const toOffer = (offer: KivoOfferDto): KivoOffer => ({
  code: offer.code ?? '',
  numberOfInstallments: offer.tenor?.number ?? 0,
  interestRate: Number(offer.interestRate ?? 0),
  differenceAmount: offer.differenceAmount ?? new Decimal(0),
  monthlyInstallmentAmount: toAmount(offer.monthlyInstallmentAmount).amount,
  totalLoanAmount: toAmount(offer.totalLoanAmount).amount,
});
