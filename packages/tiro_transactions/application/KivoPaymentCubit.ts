/*
 * Loads in two steps whether an order can be paid later: first eligibility, then the offers, which
 * are asked for only if the customer is eligible. Each step emits a state, and a failure in either
 * ends in `failed`.
 */
import { Cubit } from 'sarvo_bloc';
import type { KivoOffer, KivoPaymentEligibility, QrPayment } from '../domain/qr/QrPayment.ts';
import type { QrRepository } from '../infrastructure/qrRepository.ts';

export interface KivoPaymentState {
  readonly step: 'loading' | 'failed' | 'ready';
  readonly eligibility?: KivoPaymentEligibility;
  readonly offers: readonly KivoOffer[];
  readonly selectedOffer?: KivoOffer | undefined;
}

/** Whether an order can be paid later, and how. */
export class KivoPaymentCubit extends Cubit<KivoPaymentState> {
  readonly #repository: Pick<QrRepository, 'checkEligibility' | 'getOffers'>;

  constructor(repository: Pick<QrRepository, 'checkEligibility' | 'getOffers'>) {
    super({ step: 'loading', offers: [] });
    this.#repository = repository;
  }

  async load(payment: QrPayment): Promise<void> {
    this.emit({ step: 'loading', offers: [] });
    const checked = await this.#repository.checkEligibility(payment);
    if (checked.isErr()) return this.emit({ ...this.state, step: 'failed' });
    const eligibility = checked.value;
    // A refusal is an answer, not a failure: the step is `ready`, with no offers.
    if (!eligibility.isPaymentEligible) return this.emit({ ...this.state, step: 'ready', eligibility });
    // The step is still `loading` here, but the eligibility can already be shown, and it survives
    // if the offers fail.
    this.emit({ ...this.state, eligibility });
    const found = await this.#repository.getOffers(payment);
    if (found.isErr()) return this.emit({ ...this.state, step: 'failed' });
    const offers = found.value;
    // The first offer is preselected; with an empty list the selection is `undefined`.
    this.emit({ step: 'ready', eligibility, offers, selectedOffer: offers[0] });
  }

  select(selectedOffer: KivoOffer): void {
    this.emit({ ...this.state, selectedOffer });
  }
}
