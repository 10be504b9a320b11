import { PdfDocument } from 'kub_pdf';
import type { Result } from 'neverthrow';
import { attempt, byStatus } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { VnLoanSignatureApi } from 'selfcareapi';
import { type ContractDocument, ContractDocumentFailure } from '../../domain/signing/ContractDocument.ts';
import { SignatureCodes } from '../SignatureCodes.ts';
import type { GivenSignature } from './GivenSignature.ts';

type Answer<T> = Promise<Result<T, ContractDocumentFailure>>;

const notReadyAt = (status: number) =>
  byStatus<ContractDocumentFailure>(
    { [status]: ContractDocumentFailure.notReady() },
    ContractDocumentFailure.unexpected(),
  );

/** What the customer signs, and their signature by code. */
export class EContractRepository {
  readonly #api: VnLoanSignatureApi;
  readonly #logger: Logger;

  constructor(api: VnLoanSignatureApi, logger: Logger) {
    this.#api = api;
    this.#logger = logger;
  }

  /** Templates come first. */
  getSignatureDocuments(applicationId: string): Answer<readonly ContractDocument[]> {
    return this.#attempt('getSignatureDocuments', 202, async () => {
      const { templates = [], contractualDocuments = [] } = await this.#api.applicationsSignatureDocumentsV2(
        { applicationId },
        { accepts: [200] },
      );
      return [
        ...templates.map(({ templateId = '' }) => ({ documentType: 'template' as const, id: templateId })),
        ...contractualDocuments.map(({ printoutExternalId = '' }) => ({
          documentType: 'document' as const,
          id: printoutExternalId,
        })),
      ];
    });
  }

  getDocument({ documentType, id }: ContractDocument): Answer<PdfDocument> {
    return this.#attempt('getDocument', 204, async () => {
      if (documentType === 'template')
        return PdfDocument.fromBytes(await this.#api.templatesContentV1({ templateCode: id }));
      const reply = await this.#api.documentsContent({ documentId: id }, { accepts: [200] });
      return PdfDocument.fromBytes(reply.read());
    });
  }

  codes(
    applicationCode: string,
    signature: GivenSignature,
    isSigned: () => Promise<boolean>,
  ): SignatureCodes {
    const { econtractSignRequestV2, econtractRegenerateV2, econtractSignVerifyV2 } = this.#api;
    const body = { applicationCode };
    return new SignatureCodes(
      {
        request: () => econtractSignRequestV2({ body }),
        regenerate: () => econtractRegenerateV2({ body }),
        verify: (otp) => econtractSignVerifyV2({ body: { ...body, otp } }),
        isSigned,
        signature,
      },
      this.#logger,
    );
  }

  #attempt<T>(operation: string, notReadyStatus: number, call: () => Promise<T>): Answer<T> {
    return attempt(call, {
      unexpected: ContractDocumentFailure.unexpected(),
      onHttpError: notReadyAt(notReadyStatus),
      logger: this.#logger,
      message: `Unexpected error in EContractRepository.${operation}`,
    });
  }
}
