import type { PdfDocument } from 'kub_pdf';
import { type CaseOf, copyWith, type Handlers, record, ScheduledBloc, union } from 'sarvo_bloc';
import type { ICurrentUserRepository } from 'sarvo_shared_core';
import type { ContractualDocument } from './ContractualDocument.ts';
import type { IDocumentsRepository } from './IDocumentsRepository.ts';

export const ContractualDocumentEvent = union('ContractualDocumentEvent', {
  getDocuments: () => ({}),
  reloadDocuments: () => ({}),
  /** `attempt` counts how often the document was not ready yet. */
  showContractDetail: (contract: ContractualDocument, attempt = 0) => ({ contract, attempt }),
  sendEmail: (contract: ContractualDocument) => ({ contract }),
});
export type ContractualDocumentEvent = CaseOf<typeof ContractualDocumentEvent>;
type Of<C> = Extract<ContractualDocumentEvent, { case: C }>;

export interface ContractualDocumentState {
  /** `waiting` while the back-end still makes them. */
  readonly getAllContractsStatus: 'idle' | 'loading' | 'loaded' | 'waiting' | 'error';
  readonly showContractDetailStatus: 'idle' | 'loading' | 'loaded' | 'error';
  readonly sendEmailStatus: 'idle' | 'sending' | 'sent' | 'error';
  readonly documents: readonly ContractualDocument[];
  readonly pdf: PdfDocument | undefined;
}

interface DocumentServices {
  readonly documents: IDocumentsRepository;
  readonly users: Pick<ICurrentUserRepository, 'getUser'>;
  readonly contractNumber: string;
  readonly loanCode?: string | undefined;
}

const reloadDelay = 10_000;
const downloadDelay = 5_000;
const maxDownloadAttempts = 80;

/** The documents of one contract: their list, one of them opened, and one sent by e-mail. */
export class ContractualDocumentBloc extends ScheduledBloc<
  ContractualDocumentEvent,
  ContractualDocumentState
> {
  readonly #services: DocumentServices;
  protected override readonly onceAtATime = ['getDocuments', 'sendEmail'] as const;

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
  }

  protected readonly handlers: Handlers<ContractualDocumentEvent> = {
    getDocuments: () => {
      this.#change({ getAllContractsStatus: 'loading' });
      return this.#load();
    },
    reloadDocuments: () => this.#load(),
    showContractDetail: (event) => this.#download(event),
    sendEmail: (event) => this.#mail(event),
  };

  async #load(): Promise<void> {
    this.cancelScheduled(ContractualDocumentEvent.reloadDocuments());
    const { documents, contractNumber, loanCode } = this.#services;
    const reply = await documents.getContractualDocuments(contractNumber, loanCode);
    if (reply.isOk()) {
      const known = reply.value.filter(({ dmsId }) => dmsId !== undefined);
      this.#change({ getAllContractsStatus: 'loaded', documents: known });
    } else if (reply.error.case === 'waitingForDocuments') {
      this.addScheduled(ContractualDocumentEvent.reloadDocuments(), reloadDelay);
      this.#change({ getAllContractsStatus: 'waiting' });
    } else {
      this.#change({ getAllContractsStatus: 'error' });
    }
  }

  async #download({ contract, attempt }: Of<'showContractDetail'>): Promise<void> {
    this.#change({ showContractDetailStatus: 'loading' });
    const { documents, contractNumber } = this.#services;
    const reply = await documents.downloadContractualDocument(contractNumber, contract);
    if (reply.isOk()) {
      this.#change({ showContractDetailStatus: 'loaded', pdf: reply.value });
    } else if (reply.error.case === 'noContent' && attempt < maxDownloadAttempts) {
      const again = ContractualDocumentEvent.showContractDetail(contract, attempt + 1);
      this.addScheduled(again, downloadDelay);
    } else {
      this.#change({ showContractDetailStatus: 'error', pdf: undefined });
    }
  }

  async #mail({ contract }: Of<'sendEmail'>): Promise<void> {
    this.#change({ sendEmailStatus: 'sending' });
    const { documents, users, contractNumber } = this.#services;
    const user = await users.getUser();
    const isSent = user.isOk() && (await documents.sendEmailWithContract(contractNumber, contract)).isOk();
    this.#change({ sendEmailStatus: isSent ? 'sent' : 'error' });
    this.#change({ sendEmailStatus: 'idle' });
  }

  #change(changes: Partial<ContractualDocumentState>): void {
    this.emit(copyWith(this.state, changes));
  }
}
