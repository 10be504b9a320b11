import type { IKubVault } from 'kub_vault';
import type { Result } from 'neverthrow';
import { err, ok } from 'neverthrow';
import { token } from 'sarvo_core';
import { attempt, HttpError } from 'sarvo_http';
import type { Begun, BegunEnd, BegunStore } from 'sarvo_shared';
import { Failure, type Logger, toBase64 } from 'sarvo_shared_core';
import type { PaymentTransactionControllerApi } from 'selfcareapi/payments';
import type { PayooSettings } from '../../domain/bills/PayooSettings.ts';
import { type PayooAnswer, readPayooAnswer } from '../../domain/bills/payooAnswer.ts';
import type { BillReports } from './BillReports.ts';
import { keepAnswer } from './keepAnswer.ts';
import type { OpenPayoo } from './PayooOrder.ts';

interface PayooServices {
  readonly openPayoo: OpenPayoo;
  /** In milliseconds. For so long, the customer may still be paying although the app was loaded anew. */
  readonly longestAbsence: number;
  readonly settings: PayooSettings;
  readonly vault: IKubVault;
  readonly api: PaymentTransactionControllerApi;
  readonly begun: Pick<BegunStore, 'send' | 'lose' | 'forget'>;
  readonly reports: Pick<BillReports, 'add'>;
  readonly logger: Logger;
}

/** By these, nothing changes when it is sent again: it can't be read, or is known already. */
const finalRefusals: readonly (number | undefined)[] = [400, 409, 422];

export class PayooRepository {
  readonly #services: PayooServices;

  constructor(services: PayooServices) {
    this.#services = services;
  }

  /** Lets the customer pay at Payoo's. Gives nothing when they left without paying, or nobody knows. */
  async pay(
    serviceId: string,
    payment: Pick<Begun, 'mark'>,
  ): Promise<Result<PayooAnswer | undefined, Failure<'unexpected'>>> {
    const { openPayoo, settings, vault, begun, logger } = this.#services;
    const { mark } = payment;
    let isOpened = false;
    const onOpened = () => {
      isOpened = true;
      void begun.send(payment);
    };
    const answer = await attempt(
      async () => {
        const secretKey = vault.get('payooSecretKeyProd') ?? '';
        return (await openPayoo({ serviceId, secretKey, settings, mark, onOpened })) ?? '';
      },
      { unexpected: Failure('unexpected'), logger, message: 'Payoo could not be opened, or broke off' },
    );
    if (answer.isErr() && isOpened) {
      await begun.lose(payment);
      return ok(undefined);
    }
    if (answer.isErr()) return err(answer.error);
    await keepAnswer(begun, payment, answer.value);
    return ok(answer.value ? readPayooAnswer(answer.value) : undefined);
  }

  /** How a payment ended, by Payoo's word. From here on, the lender is told of it until he knows. */
  async findEnd(payment: Begun): Promise<BegunEnd | 'open' | undefined> {
    const { reports, longestAbsence } = this.#services;
    const { answer } = payment.details;
    if (typeof answer !== 'string') return Date.now() - payment.at < longestAbsence ? 'open' : undefined;
    const { end, hasOrder } = readPayooAnswer(answer);
    if (hasOrder) await reports.add(payment, answer);
    return end;
  }

  /** The lender hears of a payment exactly what Payoo said. Gives whether there is nothing left to try. */
  async tellLender(answer: string): Promise<boolean> {
    const { api, logger } = this.#services;
    try {
      await api.savePaymentV2({ body: { transactionData: toBase64(new TextEncoder().encode(answer)) } });
      return true;
    } catch (error) {
      logger.wtf('A payment through Payoo could not be reported', error);
      return error instanceof HttpError && finalRefusals.includes(error.status);
    }
  }
}

export const PayooRepositoryToken = token<PayooRepository>('PayooRepository');
