import { inTurnAcrossTabs } from 'kub_platform';
import type { IKubVault } from 'kub_vault';
import type { Result } from 'neverthrow';
import { err, ok } from 'neverthrow';
import { wait } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import { attempt, HttpError } from 'sarvo_http';
import type { Begun, BegunEnd, BegunStore } from 'sarvo_shared';
import { Failure, type Logger, toBase64 } from 'sarvo_shared_core';
import type { PaymentTransactionControllerApi } from 'selfcareapi/payments';
import type { PayooSettings } from '../../domain/bills/PayooSettings.ts';
import { type PayooAnswer, readPayooAnswer } from '../../domain/bills/payooAnswer.ts';
import { keepAnswer } from './keepAnswer.ts';
import type { OpenPayoo } from './PayooOrder.ts';

interface PayooServices {
  readonly openPayoo: OpenPayoo;
  /** In milliseconds. For so long, the customer may still be paying although the app was loaded anew. */
  readonly longestAbsence: number;
  readonly settings: PayooSettings;
  readonly vault: IKubVault;
  readonly api: PaymentTransactionControllerApi;
  readonly begun: Pick<BegunStore, 'begin' | 'find' | 'learn' | 'end' | 'forget'>;
  readonly logger: Logger;
}

/** In milliseconds: between tries to tell the lender, until the customer comes back to the app. */
const pauses = [0, 10_000, 60_000];

/** By these, nothing changes when it is sent again: it can't be read, or is known already. */
const finalRefusals: readonly (number | undefined)[] = [400, 409, 422];

export class PayooRepository {
  readonly #services: PayooServices;
  readonly #inTurn = inTurnAcrossTabs('billReports');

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
      void begun.learn(payment, { isOpened });
    };
    const answer = await attempt(
      async () => {
        const secretKey = vault.get('payooSecretKeyProd') ?? '';
        return (await openPayoo({ serviceId, secretKey, settings, mark, onOpened })) ?? '';
      },
      { unexpected: Failure('unexpected'), logger, message: 'Payoo could not be opened, or broke off' },
    );
    if (answer.isErr() && isOpened) {
      await begun.learn(payment, { isLost: true });
      return ok(undefined);
    }
    await keepAnswer(begun, payment, answer.unwrapOr(''));
    if (answer.isErr()) return err(answer.error);
    return ok(answer.value ? readPayooAnswer(answer.value) : undefined);
  }

  /** How a payment ended, by Payoo's word. From here on, the lender is told of it until he knows. */
  async findEnd(payment: Begun): Promise<BegunEnd | 'unknown' | undefined> {
    const { begun, longestAbsence } = this.#services;
    const { answer, isOpened } = payment.details;
    if (typeof answer === 'string') {
      const { isPaid, hasOrder } = readPayooAnswer(answer);
      if (hasOrder) {
        const report = await begun.begin({
          operation: `billReport ${payment.mark}`,
          details: { answer },
          shownAt: 0,
          mayGoOn: async () => false,
        });
        if (report) void this.report(report);
      }
      return isPaid ? 'done' : 'notDone';
    }
    if (isOpened) return Date.now() - payment.at < longestAbsence ? undefined : 'unknown';
    // As the app wrote it once where it was closed before Payoo opened.
    await begun.forget(payment);
    return undefined;
  }

  /** The lender hears of a payment exactly what Payoo said. */
  async report(report: Begun): Promise<void> {
    const { begun } = this.#services;
    for (const pause of pauses) {
      await wait(pause);
      // Browser tabs take turns, so that he hears it once.
      const isOver = await this.#inTurn(async () => {
        const isOpen = await begun.find(({ mark, end }) => mark === report.mark && end === undefined);
        return !isOpen || this.#send(report);
      });
      if (isOver) return;
    }
  }

  /** Gives whether there is nothing left to try. */
  async #send(report: Begun): Promise<boolean> {
    const { begun, api, logger } = this.#services;
    try {
      const transactionData = toBase64(new TextEncoder().encode(String(report.details.answer)));
      await api.savePaymentV2({ body: { transactionData } });
      await begun.end(report, 'done');
      return true;
    } catch (error) {
      logger.wtf('A payment through Payoo could not be reported', error);
      const isFinal = error instanceof HttpError && finalRefusals.includes(error.status);
      if (isFinal) await begun.end(report, 'notDone');
      return isFinal;
    }
  }
}

export const PayooRepositoryToken = token<PayooRepository>('PayooRepository');
