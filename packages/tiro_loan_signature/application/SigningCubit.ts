import type { Result } from 'neverthrow';
import { Cubit, onlyLatest } from 'sarvo_bloc';
import type { ContractDocument, ContractDocumentFailure } from '../domain/signing/ContractDocument.ts';
import type { DocumentReader } from './DocumentReader.ts';
import { StepWatch, type StepWatchServices } from './StepWatch.ts';

interface Services extends StepWatchServices {
  /** The back-end's name for the step that the customer signs in. */
  readonly stepId: string;
  readonly reader: Pick<DocumentReader<ContractDocument>, 'open'>;
  readonly getDocuments: () => Promise<Result<readonly ContractDocument[], ContractDocumentFailure>>;
  /** Takes the customer's signature. Gives whether they signed. */
  readonly sign: () => Promise<boolean>;
}

type SigningProgress = 'preparing' | 'failed' | 'reading' | 'signing' | 'signed' | 'over';

const reloadDelay = 10_000;

/** Leads the customer from the documents to their signature, which is given once. */
export class SigningCubit extends Cubit<SigningProgress> {
  readonly #services: Services;
  readonly #watch: StepWatch;
  readonly #begin = onlyLatest();
  #timer: ReturnType<typeof setTimeout> | undefined;

  constructor(services: Services) {
    super('preparing');
    this.#services = services;
    this.#watch = new StepWatch(services, services.stepId, (news) => {
      if (news === 'over') this.#settle('over');
      // Who reads or signs already has their documents.
      else if (!this.#is('preparing', 'failed')) return;
      else if (news === 'documentsReady') void this.load();
      else this.#settle('failed');
    });
    void this.#watch.ask();
    void this.load();
  }

  /** Asks for the documents until the back-end has made them. */
  async load(): Promise<void> {
    this.#settle('preparing');
    await this.#getDocuments();
  }

  async #getDocuments(): Promise<void> {
    const isLatest = this.#begin();
    const reply = await this.#services.getDocuments();
    if (!isLatest() || this.isClosed) return;
    if (reply.isOk() && reply.value.length > 0) {
      this.#services.reader.open(reply.value);
      this.emit('reading');
    } else if (reply.isErr() && reply.error.case === 'notReady') {
      this.#timer = setTimeout(() => void this.load(), reloadDelay);
    } else if (reply.isErr() && reply.error.case === 'alreadySigned') {
      this.#awaitLender();
    } else {
      this.emit('failed');
    }
  }

  /** Until he notices the signature, or it turns out that it never reached him. */
  #awaitLender(): void {
    this.emit('signed');
    this.#timer = setTimeout(() => void this.#getDocuments(), reloadDelay);
  }

  /** Does nothing while the customer signs, or when they have. */
  async sign(): Promise<void> {
    if (!this.#is('reading')) return;
    this.emit('signing');
    // The answer to an earlier signature may have been lost.
    await this.#watch.ask();
    if (!this.#is('signing')) return;
    const isSigned = await this.#services.sign();
    if (!this.#is('signing')) return;
    if (!isSigned) {
      this.emit('reading');
      return;
    }
    this.#awaitLender();
    void this.#watch.ask();
  }

  /** Whether the back-end has left the step, as it does once the customer has signed. */
  async isOver(): Promise<boolean> {
    await this.#watch.ask();
    return this.state === 'over';
  }

  override close(): void {
    clearTimeout(this.#timer);
    this.#watch.close();
    super.close();
  }

  #is(...progress: readonly SigningProgress[]): boolean {
    return !this.isClosed && progress.includes(this.state);
  }

  /** Documents that are still to come no longer count. */
  #settle(progress: SigningProgress): void {
    this.#begin();
    clearTimeout(this.#timer);
    this.emit(progress);
  }
}
