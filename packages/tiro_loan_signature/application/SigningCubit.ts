import type { Result } from 'neverthrow';
import { Cubit, Poll } from 'sarvo_bloc';
import type { ContractDocument, ContractDocumentFailure } from '../domain/signing/ContractDocument.ts';
import type { DocumentReader } from './DocumentReader.ts';
import { endsStep, type StepNews, StepWatch, type StepWatchServices } from './StepWatch.ts';

type Documents = Result<readonly ContractDocument[], ContractDocumentFailure>;

interface Services extends StepWatchServices {
  /** The back-end's name for the step that the customer signs in. */
  readonly stepId: string;
  /** Whether it is the contract that is signed here. */
  readonly isContract: boolean;
  readonly reader: Pick<DocumentReader<ContractDocument>, 'open'>;
  readonly getDocuments: () => Promise<Documents>;
  /** Takes the customer's signature. Gives whether they signed. */
  readonly sign: () => Promise<boolean>;
}

type SigningProgress =
  | 'preparing'
  | 'failed'
  | 'reading'
  | 'signing'
  | 'signed'
  /** The customer has signed, or there is nothing to sign, and the back-end has probably gone on. */
  | 'presumed'
  | 'over'
  /** The back-end could not complete the signature. */
  | 'refused';

const reloadDelay = 10_000;

/** Leads the customer from the documents to their signature, which is given once. */
export class SigningCubit extends Cubit<SigningProgress> {
  readonly #services: Services;
  readonly #watch: StepWatch;
  #isElsewhere = false;
  readonly #documents = new Poll(
    this,
    async () => {
      const reply = await this.#services.getDocuments();
      // That they are there again may also mean that the lender has noted the signature.
      if (this.#is('signed') && reply.isOk()) await this.#watch.ask();
      return reply;
    },
    (reply) => this.#take(reply),
  );

  constructor(services: Services) {
    super('preparing');
    this.#services = services;
    this.#watch = new StepWatch(this, services, services.stepId, (news) => {
      const end = this.#endBy(news);
      if (end) this.#settle(end);
      // Who reads or signs already has their documents.
      else if (!this.#is('preparing', 'failed')) return;
      else if (news === 'documentsReady') void this.load();
      else if (news === 'documentsFailed') this.#settle('failed');
    });
    // A consent ends by any other step, and the back-end may take a moment to come to this one.
    void (services.isContract ? this.#watch.ask() : this.#watch.askLater());
    void this.load();
  }

  /** Asks for the documents until the back-end has made them. */
  async load(): Promise<void> {
    this.emit('preparing');
    await this.#documents.start();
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
    this.emit('signed');
    this.#isElsewhere = false;
    void this.#documents.start(reloadDelay);
    void this.#watch.ask();
  }

  /** Whether the back-end was seen in the step, and so can say that it has left it. */
  get isStepSeen(): boolean {
    return this.#watch.isSeen;
  }

  /** Whether the back-end has left the step, as it does once the customer has signed. */
  async isOver(): Promise<boolean> {
    await this.#watch.ask();
    return this.state === 'over';
  }

  /** Gives when to ask again: until the lender notes the signature, or turns out never to have got it. */
  #take(reply: Documents): number | undefined {
    const reason = reply.isErr() ? reply.error.case : undefined;
    if (reason === 'notReady' || reason === 'alreadySigned') {
      this.emit(reason === 'notReady' ? 'preparing' : 'signed');
      return reloadDelay;
    }
    const documents = reply.unwrapOr([]);
    if (documents.length > 0) this.#services.reader.open(documents);
    this.emit(documents.length > 0 ? 'reading' : 'failed');
    return undefined;
  }

  #endBy(news: StepNews): SigningProgress | undefined {
    if (!this.#services.isContract) return endsStep(news) ? 'over' : undefined;
    if (news === 'elsewhere' && this.#is('signed', 'failed')) {
      // Right after the signature, it may not have gone on yet.
      if (this.#isElsewhere) return 'presumed';
      this.#isElsewhere = true;
    }
    if (news === 'failed') return 'refused';
    return news === 'over' ? 'over' : undefined;
  }

  #is(...progress: readonly SigningProgress[]): boolean {
    return !this.isClosed && progress.includes(this.state);
  }

  /** Documents that are still to come no longer count. */
  #settle(progress: SigningProgress): void {
    this.#documents.stop();
    this.emit(progress);
  }
}
