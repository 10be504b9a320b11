/*
 * Turns events about one contract's documents into a state that screens can watch. Listing and
 * opening each run through a `Poll`, whose reply callback patches the state and returns either the
 * delay before the next request or `undefined` to finish. Mailing is a single request, made after
 * the current user has been looked up. The three jobs keep separate statuses, so one can fail
 * without changing the status of another.
 */
import type { PdfDocument } from 'kub_pdf';
import type { Result } from 'neverthrow';
import { Bloc, type CaseOf, type Handlers, Poll, record, union } from 'sarvo_bloc';
import type { ICurrentUserRepository } from 'sarvo_shared_core';
import type { ContractualDocument } from './ContractualDocument.ts';
import type { DocumentsFailure } from './DocumentsFailure.ts';
import type { DocumentsRepository } from './documentsRepository.ts';

export const ContractualDocumentEvent = union('ContractualDocumentEvent', {
  getDocuments: () => ({}),
  showContractDetail: (contract: ContractualDocument) => ({ contract }),
  sendEmail: (contract: ContractualDocument) => ({ contract }),
});
export type ContractualDocumentEvent = CaseOf<typeof ContractualDocumentEvent>;

interface ContractualDocumentState {
  /** `waiting` while the back-end still makes them. */
  readonly getAllContractsStatus: 'idle' | 'loading' | 'loaded' | 'waiting' | 'error';
  readonly showContractDetailStatus: 'idle' | 'loading' | 'loaded' | 'error';
  /** `noAddress` where it failed for a customer whose address nobody knows. */
  readonly sendEmailStatus: 'idle' | 'sending' | 'sent' | 'noAddress' | 'error';
  readonly documents: readonly ContractualDocument[];
  /**
   * Cleared when opening fails, but not when another document starts loading, so read it together
   * with `showContractDetailStatus`.
   */
  readonly pdf: PdfDocument | undefined;
}

interface DocumentServices {
  readonly documents: DocumentsRepository;
  readonly users: Pick<ICurrentUserRepository, 'getUser'>;
  readonly contractNumber: string;
  readonly loanCode?: string | undefined;
}

/**
 * In milliseconds, like the delay below. The list has no limit of attempts: it is asked for again
 * as long as the reply is `waitingForDocuments`.
 */
const reloadDelay = 10_000;
const downloadDelay = 5_000;
/**
 * Attempts count from 1 and the 80th may still be repeated, so the 81st is the last: 80 waits of 5
 * s, or 400 s besides the time of the requests.
 */
const maxDownloadAttempts = 80;

/** The documents of one contract: their list, one of them opened, and one sent by e-mail. */
export class ContractualDocumentBloc extends Bloc<ContractualDocumentEvent, ContractualDocumentState> {
  readonly #services: DocumentServices;
  readonly #list: Poll<Result<readonly ContractualDocument[], DocumentsFailure>>;
  #download: Poll<Result<PdfDocument, DocumentsFailure>> | undefined;
  /**
   * `showContractDetail` is left out, since choosing another document has to replace the one still
   * loading.
   */
  protected override readonly ignoredWhilePending = ['getDocuments', 'sendEmail'] as const;

  constructor(services: DocumentServices) {
    super(
      record('ContractualDocumentState', {
        getAllContractsStatus: 'idle',
        showContractDetailStatus: 'idle',
        sendEmailStatus: 'idle',
        documents: [],
        pdf: undefined,
      }),
    );
    this.#services = services;
    const { documents, contractNumber, loanCode } = services;
    this.#list = new Poll(
      this,
      () => documents.getContractualDocuments(contractNumber, loanCode),
      (reply) => {
        if (reply.isOk()) {
          // A document is downloaded and mailed by its `dmsId`, so one without it could not be
          // asked for.
          const known = reply.value.filter(({ dmsId }) => dmsId !== undefined);
          this.patch({ getAllContractsStatus: 'loaded', documents: known });
          return undefined;
        }
        const isWaiting = reply.error.case === 'waitingForDocuments';
        this.patch({ getAllContractsStatus: isWaiting ? 'waiting' : 'error' });
        return isWaiting ? reloadDelay : undefined;
      },
    );
  }

  protected readonly handlers: Handlers<ContractualDocumentEvent> = {
    getDocuments: () => {
      this.patch({ getAllContractsStatus: 'loading' });
      return this.#list.start();
    },
    showContractDetail: ({ contract }) => this.#show(contract),
    sendEmail: ({ contract }) => this.#mail(contract),
  };

  #show(contract: ContractualDocument): Promise<void> {
    const { documents, contractNumber } = this.#services;
    this.patch({ showContractDetailStatus: 'loading' });
    // Ends the polling for the document chosen before, which could otherwise go on beside the new
    // one.
    this.#download?.stop();
    this.#download = new Poll(
      this,
      () => documents.downloadContractualDocument(contractNumber, contract),
      (reply, attempt) => {
        if (reply.isOk()) this.patch({ showContractDetailStatus: 'loaded', pdf: reply.value });
        else if (reply.error.case === 'noContent' && attempt <= maxDownloadAttempts) return downloadDelay;
        else this.patch({ showContractDetailStatus: 'error', pdf: undefined });
        return undefined;
      },
    );
    return this.#download.start();
  }

  async #mail(contract: ContractualDocument): Promise<void> {
    this.patch({ sendEmailStatus: 'sending' });
    const { documents, users, contractNumber } = this.#services;
    const user = await users.getUser();
    const isSent = user.isOk() && (await documents.sendEmailWithContract(contractNumber, contract)).isOk();
    // A user who could not be looked up counts as having an address, so that this failure ends as
    // `error` and not as `noAddress`.
    const hasAddress = user.isErr() || Boolean(user.value.email);
    this.patch({ sendEmailStatus: isSent ? 'sent' : hasAddress ? 'error' : 'noAddress' });
    // The outcome lasts for one transition only. Whoever reports it must follow the transitions,
    // as the state is back at `idle` at once.
    this.patch({ sendEmailStatus: 'idle' });
  }
}
