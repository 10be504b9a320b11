import type { PdfDocument } from 'kub_pdf';
import type { Result } from 'neverthrow';
import { Cubit, copyWith, Poll, record } from 'sarvo_bloc';
import type { ContractDocumentFailure } from '../domain/signing/ContractDocument.ts';

interface Reading {
  readonly length: number;
  readonly index: number;
  /** The document at `index`, once it is there. */
  readonly pdf: PdfDocument | undefined;
  /** The customer has had it before their eyes, to its last page. */
  readonly isShown: boolean;
  readonly isError: boolean;
  /** To all of the documents. */
  readonly isAgreed: boolean;
}

const start: Reading = record('Reading', {
  length: 0,
  index: 0,
  pdf: undefined,
  isShown: false,
  isError: false,
  isAgreed: false,
});

const retryDelay = 5_000;
const mostRetries = 80;

export const isLast = ({ index, length }: Reading): boolean => index + 1 === length;

/**
 * Leads the customer through documents, one after the other. Who comes to the last one has seen them all, and only
 * there can they agree. A document that was read stays as it is: what they go back to is what they agreed to.
 */
export class DocumentReader<D> extends Cubit<Reading> {
  readonly #poll: Poll<Result<PdfDocument, ContractDocumentFailure>>;
  readonly #read = new Map<D, PdfDocument>();
  readonly #shown = new WeakSet<PdfDocument>();
  #documents: readonly D[] = [];

  constructor(fetch: (document: D) => Promise<Result<PdfDocument, ContractDocumentFailure>>) {
    super(start);
    const current = () => this.#documents[this.state.index] as D;
    this.#poll = new Poll(
      this,
      () => fetch(current()),
      (reply, attempt) => {
        if (reply.isErr() && reply.error.case === 'notReady' && attempt <= mostRetries) return retryDelay;
        if (reply.isOk()) this.#read.set(current(), reply.value);
        this.patch(reply.isOk() ? { pdf: reply.value } : { isError: true });
        return undefined;
      },
    );
  }

  /** Begins with the first of these; what the customer agreed to before no longer counts. */
  open(documents: readonly D[]): void {
    this.#documents = documents;
    this.#read.clear();
    this.emit(copyWith(start, { length: documents.length }));
    this.#load();
  }

  next(): void {
    if (this.state.isShown && !isLast(this.state)) this.#turnTo(this.state.index + 1);
  }

  previous(): void {
    if (this.state.index > 0) this.#turnTo(this.state.index - 1);
  }

  retry(): void {
    this.patch({ isError: false });
    this.#load();
  }

  /** The customer has come to the last page of a document. */
  show(pdf: PdfDocument): void {
    if (pdf !== this.state.pdf) return;
    this.#shown.add(pdf);
    this.patch({ isShown: true });
  }

  /** What came as a document is none that can be read. */
  refuse(pdf: PdfDocument): void {
    const document = this.#documents[this.state.index];
    if (pdf !== this.state.pdf || document === undefined) return;
    this.#read.delete(document);
    this.patch({ pdf: undefined, isShown: false, isError: true });
  }

  agree(isAgreed: boolean): void {
    if (this.state.isShown && isLast(this.state)) this.patch({ isAgreed });
  }

  #turnTo(index: number): void {
    this.patch({ index, pdf: undefined, isShown: false, isError: false });
    this.#load();
  }

  #load(): void {
    this.#poll.stop();
    const document = this.#documents[this.state.index];
    if (document === undefined) return;
    const known = this.#read.get(document);
    if (known) this.patch({ pdf: known, isShown: this.#shown.has(known) });
    else void this.#poll.start();
  }
}
