import { changeOf, type ValueChange } from 'dynamic_forms';
import type { Subscription } from 'rxjs';
import { Cubit, inTurn, record } from 'sarvo_bloc';
import { WorkflowFailure } from 'sarvo_dynamic_forms/workflow';
import { Debouncer } from 'sarvo_shared_core';
import { getErrors, type LoanJourney } from 'tiro_loan_shared/forms';
import { choicesOf, termsOf } from '../domain/offers/offerChoices.ts';
import { ProductOfferDetail, ProductOfferDetailCash } from '../domain/offers/ProductOffer.ts';

interface Problem {
  readonly isNetworkIssue: boolean;
  /** The back-end could not work out what the customer chose. */
  readonly isProcessError: boolean;
  /** The back-end's own words, if it gave any. */
  readonly message: string | undefined;
}

export interface ProductOfferDetailState {
  /** The customer is typing or dragging the amount, and the form does not have it yet. */
  readonly isEditingInput: boolean;
  /** The figures on screen are not those of what the customer chose. */
  readonly isCalculating: boolean;
  readonly isConfirming: boolean;
  /** A service that the customer was offered is being added. The offer goes on by itself then. */
  readonly isAdding: boolean;
  /** The customer agrees to the services. */
  readonly vasTerms: boolean;
  /** Whether the customer meets the conditions of the critical illness insurance. */
  readonly ciQuestionsAnswer: boolean | undefined;
  readonly problem: Problem | undefined;
  /** The offer on screen is another than the one that the customer wanted to accept, and they have yet to read so. */
  readonly hasChanged: boolean;
}

type Failure = WorkflowFailure | { readonly case: 'processError' };

interface Submitted {
  /** The form as it was. */
  readonly before: string;
  readonly reply: Awaited<ReturnType<LoanJourney['submit']>>;
}

/**
 * Has the back-end calculate what the customer chooses. The form always holds the customer's choices, and
 * the offer can only be confirmed while the figures beside them are theirs: what is on screen is what is signed.
 */
export class ProductOfferDetailCubit extends Cubit<ProductOfferDetailState> {
  readonly #journey: LoanJourney;
  readonly #elementId: string;
  readonly #debouncer = new Debouncer(1500);
  /** One call at a time, so that replies come in the order of what was asked. */
  readonly #inTurn = inTurn();
  /** Forms that the back-end has calculated, by the choices that they are for. */
  readonly #calculated = new Map<string, string>();
  readonly #forms: Subscription;
  /** What the customer chose since the call under way was sent. */
  #later: ValueChange[] | undefined;

  constructor(journey: LoanJourney, elementId: string) {
    super(
      record('ProductOfferDetailState', {
        isEditingInput: false,
        isCalculating: false,
        isConfirming: false,
        isAdding: false,
        vasTerms: false,
        ciQuestionsAnswer: undefined,
        problem: undefined,
        hasChanged: false,
      }),
    );
    this.#journey = journey;
    this.#elementId = elementId;
    this.#forms = journey.forms.formChanged.subscribe(() => this.#keepCalculated());
    this.#keepCalculated();
  }

  /** Once somebody listens. */
  start(): void {
    this.#fitAmount();
    this.#showFigures();
  }

  /** Changes the offer or its services. */
  choose(changes: readonly ValueChange[]): void {
    if (!this.state.isConfirming) this.#apply(changes);
  }

  setIsEditingInput(isEditingInput: boolean): void {
    this.patch({ isEditingInput });
  }

  setVasTerms(vasTerms: boolean): void {
    this.patch({ vasTerms });
  }

  setCiQuestionsAnswer(ciQuestionsAnswer: boolean): void {
    this.patch({ ciQuestionsAnswer });
  }

  /** Accepts the offer as it is on screen. */
  async confirm(): Promise<void> {
    const { isEditingInput, isCalculating, isConfirming } = this.state;
    if (isEditingInput || isCalculating || isConfirming) return;
    const { forms } = this.#journey;
    const seen = forms.content;
    this.patch({ isConfirming: true, problem: undefined, hasChanged: false });
    await this.#inTurn(async () => {
      // A reply that was still under way may have brought another offer.
      const isSame = forms.content === seen && !this.state.isCalculating;
      const failure = isSame ? await this.#accept() : undefined;
      this.patch({ isConfirming: false });
      if (failure) this.#fail(failure);
    });
  }

  /**
   * Only what was changed here goes out, and the offer may have been changed elsewhere since: the lender says first
   * what would be accepted.
   */
  async #accept(): Promise<Failure | undefined> {
    const seen = this.#offer && termsOf(this.#offer);
    const failure = this.#load(await this.#submit(false));
    if (failure) return failure;
    if (this.#offer && termsOf(this.#offer) !== seen) {
      // One that has expired says so itself.
      this.patch({ hasChanged: !this.#offer.expiredOffer });
      return undefined;
    }
    return this.#load(await this.#submit(true));
  }

  /** Takes a service that the customer was offered together with its instalment, and with that confirms the offer. */
  confirmWith(service: ValueChange, instalment: number | undefined): Promise<void> {
    return this.during('isAdding', async () => {
      this.choose([service]);
      await this.send();
      const offer = this.#offer;
      // Cards have no instalment that could be another.
      const isAsTold =
        offer instanceof ProductOfferDetailCash
          ? offer.totalMontlyInstallment === instalment
          : offer !== undefined;
      if (isAsTold && this.state.problem === undefined) await this.confirm();
      return {};
    });
  }

  /** The customer chooses no more: what the lender has yet to hear of goes out now. */
  async send(): Promise<void> {
    this.#debouncer.cancel();
    await this.#calculate();
  }

  /** Does once more what failed for want of a connection. */
  async retry(): Promise<void> {
    if (this.state.isCalculating) await this.#calculate();
    else if (this.state.problem) await this.confirm();
  }

  /** Back to the last offer that was calculated. */
  revert(): void {
    const { forms } = this.#journey;
    if (!this.isClosed && this.#offer) forms.restore(forms.content);
    this.patch({ isCalculating: false, problem: undefined });
  }

  override close(): void {
    this.#debouncer.cancel();
    this.#forms.unsubscribe();
    super.close();
  }

  get #offer(): ProductOfferDetail | undefined {
    const element = this.#journey.forms.formElementMap.get(this.#elementId);
    return element instanceof ProductOfferDetail ? element : undefined;
  }

  #apply(changes: readonly ValueChange[]): void {
    const { forms } = this.#journey;
    this.#later?.push(...changes);
    for (const change of changes) forms.changeValue(change);
    if (changes.length > 0) this.#fitAmount();
    this.#showFigures();
  }

  /** The screen shows no amount outside of the bounds, so the form must not hold one. */
  #fitAmount(): void {
    const offer = this.#offer;
    if (!(offer instanceof ProductOfferDetailCash)) return;
    const amount = Math.max(offer.minAmount, Math.min(offer.maxAmount, offer.amount));
    if (amount !== offer.amount) this.#journey.forms.changeValue(changeOf(offer, 'amount', amount));
  }

  /** At once where they are known, else once the customer has stopped choosing and the back-end has calculated them. */
  #showFigures(): void {
    const { forms } = this.#journey;
    this.#debouncer.cancel();
    if (this.#offer === undefined) return;
    const known = this.#calculated.get(choicesOf(this.#offer));
    if (known === undefined) this.#debouncer.debounce(() => void this.#calculate());
    else if (known !== forms.content) forms.restore(known);
    this.patch({ isCalculating: known === undefined, problem: undefined });
  }

  #calculate(): Promise<void> {
    return this.#inTurn(async () => {
      if (this.isClosed || !this.state.isCalculating) return;
      this.patch({ problem: undefined });
      const later: ValueChange[] = [];
      this.#later = later;
      const failure = this.#load(await this.#submit(false));
      this.#later = undefined;
      // Whatever became of the call, the customer has moved on.
      if (later.length > 0 || failure === undefined) this.#apply(later);
      else this.#fail(failure);
    });
  }

  /** Sends what the back-end does not have. */
  async #submit(isContinue: boolean): Promise<Submitted> {
    const { forms } = this.#journey;
    const before = forms.content;
    forms.changeValue({ elementId: this.#elementId, propertyName: 'isContinue', value: isContinue });
    return { before, reply: await this.#journey.submit(true) };
  }

  /** Takes what came back, in one go with what follows. */
  #load({ before, reply }: Submitted): Failure | undefined {
    // The application has left the step, or the customer the application.
    if (this.isClosed || this.#offer === undefined) return WorkflowFailure.differentPhase();
    if (reply.isErr()) return reply.error;
    const { forms } = this.#journey;
    if (!this.#journey.show(reply.value)) return WorkflowFailure.unexpected();
    if (this.#offer?.processError) {
      forms.restore(before);
      return { case: 'processError' };
    }
    return undefined;
  }

  /** Whoever loaded the form. One that still has changes of the customer's is none that was calculated. */
  #keepCalculated(): void {
    const { forms } = this.#journey;
    if (this.#offer === undefined || this.#offer.processError) return;
    if (forms.getPropertiesForSave(true).length > 0) return;
    this.#calculated.set(choicesOf(this.#offer), forms.content);
  }

  #fail(failure: Failure): void {
    const isNetworkIssue = failure.case === 'networkIssue';
    if (!isNetworkIssue) this.revert();
    // The application starts anew by itself.
    if (failure.case === 'differentPhase') return;
    const errors =
      failure.case === 'validationsError' ? getErrors(failure.validationErrorResponse, this.#elementId) : {};
    const isProcessError = failure.case === 'processError';
    this.patch({ problem: { isNetworkIssue, isProcessError, message: Object.values(errors)[0] } });
  }
}
