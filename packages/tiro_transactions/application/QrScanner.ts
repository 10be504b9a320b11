import { ok } from 'neverthrow';
import { Cubit } from 'sarvo_bloc';
import { type PaymentLink, readPaymentCode, readPaymentLink } from '../domain/qr/paymentLink.ts';
import type { QrPayment } from '../domain/qr/QrPayment.ts';
import type { QrRepository } from '../infrastructure/qrRepository.ts';
import type { PayLaterAccount } from './PayLaterAccount.ts';

export type QrProblem = 'invalid' | 'expired' | 'systemError';
/** What became of a code. `noAccount`: the customer has nothing to pay with, and did not want it. */
type ScanEnd = QrProblem | 'noAccount' | 'shown';

interface QrScannerServices {
  readonly repository: Pick<QrRepository, 'getTransaction'>;
  readonly account: Pick<PayLaterAccount, 'find' | 'findNew'>;
  /** Each waits until the customer is back at the scanner. */
  readonly openOnboarding: () => Promise<unknown>;
  readonly openSummary: (payment: QrPayment) => Promise<unknown>;
  /** Gives whether the customer tries again. */
  readonly tell: (problem: QrProblem) => Promise<boolean>;
}

/** A code not seen for so long has left the picture. */
const outOfSight = 3000;

/** Whoever tries again has time to turn the phone or to go back, before the same code says the same again. */
const timeToTurn = 1000;

/** Follows one code at a time, from the picture to the summary of its payment. */
export class QrScanner extends Cubit<'looking' | 'loading' | 'showing'> {
  readonly #services: QrScannerServices;
  /** The customer is done with it, though it may still be in the picture. */
  #done: { readonly code: string; readonly seenAt: number } | undefined;
  #triedAgainAt = Number.NEGATIVE_INFINITY;

  constructor(services: QrScannerServices) {
    super('looking');
    this.#services = services;
  }

  async read(code: string): Promise<void> {
    if (this.state !== 'looking' || performance.now() - this.#triedAgainAt < timeToTurn) return;
    const isStillThere = this.#done?.code === code && Date.now() - this.#done.seenAt < outOfSight;
    const end = isStillThere ? 'shown' : await this.#follow(readPaymentCode(code));
    if (end !== 'systemError' && end !== 'again') this.#done = { code, seenAt: Date.now() };
  }

  /** For a link that opened the app. */
  open(link: string): Promise<ScanEnd | 'again'> {
    return this.#follow(readPaymentLink(link));
  }

  /** `'again'`: the customer scans it once more. */
  async #follow(link: PaymentLink | undefined): Promise<ScanEnd | 'again'> {
    this.emit('loading');
    const end = link ? await this.#pay(link) : 'invalid';
    const triesAgain =
      end !== 'noAccount' && end !== 'shown' && (await this.#show(() => this.#services.tell(end)));
    if (end === 'systemError' && triesAgain) return this.#follow(link);
    this.emit('looking');
    if (!triesAgain) return end;
    this.#triedAgainAt = performance.now();
    return 'again';
  }

  async #pay(link: PaymentLink): Promise<ScanEnd> {
    const { repository, account, openSummary } = this.#services;
    const known = await account.find();
    const held = known.isOk() && known.value === undefined ? await this.#apply() : known;
    if (held.isErr()) return 'systemError';
    const contractNumber = held.value;
    if (contractNumber === undefined) return 'noAccount';
    const found = await repository.getTransaction(link.transactionId);
    if (found.isErr()) return 'systemError';
    const transaction = found.value;
    if (transaction.state !== 'payable') return transaction.state;
    await this.#show(() => openSummary({ ...link, transaction, contractNumber }));
    return 'shown';
  }

  async #apply(): ReturnType<PayLaterAccount['findNew']> {
    await this.#show(this.#services.openOnboarding);
    if (this.isClosed) return ok(undefined);
    this.emit('loading');
    return this.#services.account.findNew();
  }

  /** Whoever has left the scanner meanwhile is not followed. */
  async #show<T>(open: () => Promise<T>): Promise<T | undefined> {
    if (this.isClosed) return undefined;
    this.emit('showing');
    return open();
  }
}
