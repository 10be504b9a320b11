import { inTurnAcrossTabs } from 'kub_platform';
import { asListOf, asModel, asText, type KubStorageProvider } from 'kub_storage';
import { wait } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import { type Begun, SharedValue } from 'sarvo_shared';
import type { ICurrentUserRepository, Logger } from 'sarvo_shared_core';

/** What Payoo said of a payment. Once the lender has heard it, only the mark stays for a while. */
type BillReport = Pick<Begun, 'customer' | 'mark'> & { readonly answer?: string };

interface Services {
  /** One that outlives sign-outs. */
  readonly storage: Pick<KubStorageProvider, 'refresh' | 'get' | 'insert'>;
  readonly currentUser: Pick<ICurrentUserRepository, 'userId'>;
  readonly logger: Logger;
  /** Tells the lender. Gives whether there is nothing left to try. */
  readonly tell: (answer: string) => Promise<boolean>;
}

/** In milliseconds: between tries, until the customer comes back to the app. */
const pauses = [0, 10_000, 60_000];

/** More than anybody pays before the first of them is forgotten. */
const longest = 50;

/** What the lender has yet to hear of payments at Payoo's, each once. */
export class BillReports {
  readonly #services: Services;
  readonly #all: SharedValue<readonly BillReport[]>;
  readonly #inTurn = inTurnAcrossTabs('billReports sending');

  constructor(services: Services) {
    const read = asListOf(
      asModel(({ customer, mark, answer }) => ({
        customer: asText(customer),
        mark: asText(mark),
        ...(answer !== undefined && { answer: asText(answer) }),
      })),
    );
    this.#services = services;
    this.#all = new SharedValue('billReports', { ...services, read, initial: [] });
  }

  async add({ customer, mark }: Pick<Begun, 'customer' | 'mark'>, answer: string): Promise<void> {
    await this.#all.change((all) =>
      all.some((it) => it.mark === mark) ? all : [...all, { customer, mark, answer }].slice(-longest),
    );
    void this.send();
  }

  /** To be called whenever the customer comes back. */
  async send(): Promise<void> {
    for (const pause of pauses) {
      await wait(pause);
      // Browser tabs take turns, so that he hears it once.
      if (await this.#inTurn(() => this.#sendAll())) return;
    }
  }

  async #sendAll(): Promise<boolean> {
    let isOver = true;
    for (const { mark, answer, ...report } of await this.#all.get()) {
      // The next customer may have signed in since the last one went out.
      if (answer === undefined || report.customer !== (await this.#services.currentUser.userId())) continue;
      if (await this.#services.tell(answer)) {
        const heard = { ...report, mark };
        await this.#all.change((all) => all.map((it) => (it.mark === mark ? heard : it)));
      } else isOver = false;
    }
    return isOver;
  }
}

export const BillReportsToken = token<BillReports>('BillReports');
