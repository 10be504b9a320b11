import type { IKubVault } from 'kub_vault';
import { token } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Failure, type Logger, toBase64 } from 'sarvo_shared_core';
import type { PaymentTransactionControllerApi } from 'selfcareapi/payments';
import type { PayooSettings } from '../../domain/bills/PayooSettings.ts';
import { readPayooAnswer } from '../../domain/bills/payooAnswer.ts';
import type { OpenPayoo } from './PayooOrder.ts';

interface PayooServices {
  readonly openPayoo: OpenPayoo;
  readonly settings: PayooSettings;
  readonly vault: IKubVault;
  readonly api: PaymentTransactionControllerApi;
  readonly logger: Logger;
}

export class PayooRepository {
  readonly #services: PayooServices;

  constructor(services: PayooServices) {
    this.#services = services;
  }

  /** Lets the customer pay at Payoo's. Gives nothing when they left without paying. */
  pay(serviceId: string) {
    const { openPayoo, settings, vault, logger } = this.#services;
    const message = 'Payoo could not be opened';
    return attempt(
      async () => {
        const secretKey = vault.get('payooSecretKeyProd') ?? '';
        const text = await openPayoo({ serviceId, secretKey, settings });
        if (!text) return undefined;
        const answer = readPayooAnswer(text);
        if (answer.hasOrder) void this.#report(text);
        return answer;
      },
      { unexpected: Failure('unexpected'), logger, message },
    );
  }

  /** The lender hears of the payment as Payoo put it. The customer needs not wait for that. */
  async #report(answer: string): Promise<void> {
    const { api, logger } = this.#services;
    try {
      const transactionData = toBase64(new TextEncoder().encode(answer));
      await api.savePaymentV2({ body: { transactionData } });
    } catch (error) {
      logger.wtf('A payment through Payoo could not be reported', error);
    }
  }
}
export const PayooRepositoryToken = token<PayooRepository>('PayooRepository');
