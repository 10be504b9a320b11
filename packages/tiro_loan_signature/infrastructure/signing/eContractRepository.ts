/*
 * Serves three needs of a contract that is to be signed: the list of its documents, the bytes of
 * one of them, and the codes that sign it. Both reads go through `ask`, which turns a failed call
 * into a `ContractDocumentFailure`. What the list gives is what `getDocument` takes, and its
 * `documentType` decides which endpoint is asked. Signing goes past `ask` and hands its three
 * calls to `SignatureCodes`.
 */
import { PdfDocument } from 'kub_pdf';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, byStatus } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';
import { VnLoanSignatureApi } from 'selfcareapi';
import { type ContractDocument, ContractDocumentFailure } from '../../domain/signing/ContractDocument.ts';
import { SignatureCodes } from '../SignatureCodes.ts';
import type { GivenSignature } from './GivenSignature.ts';

/** What the customer signs, and their signature by code. */
export function eContractRepository(di: ServiceLocator) {
  const api = di.get(VnLoanSignatureApi);
  const logger = di.get(Logger);
  const unexpected = ContractDocumentFailure.unexpected();
  // The status that means "not ready" belongs to the call: 202 for the list, 204 for a document. A
  // 204 to the list is therefore `unexpected`, and so is a 202 to a document.
  const ask = <T>(operation: string, notReadyStatus: number, call: () => Promise<T>) =>
    attempt<T, ContractDocumentFailure>(call, {
      unexpected,
      onHttpError: byStatus({ [notReadyStatus]: ContractDocumentFailure.notReady() }, unexpected),
      logger,
      message: `Unexpected error in EContractRepository.${operation}`,
    });
  return {
    /** Templates come first. */
    getSignatureDocuments: (applicationId: string) =>
      ask<readonly ContractDocument[]>('getSignatureDocuments', 202, async () => {
        // Only 200 is accepted, so that a 202 comes out as an HTTP error and reaches `byStatus`
        // instead of passing for an empty list. A list that is absent from the reply counts as
        // empty.
        const { templates = [], contractualDocuments = [] } = await api.applicationsSignatureDocumentsV2(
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
      }),

    getDocument: ({ documentType, id }: ContractDocument) =>
      ask('getDocument', 204, async () => {
        if (documentType === 'template')
          return PdfDocument.fromBytes(await api.templatesContentV1({ templateCode: id }));
        const reply = await api.documentsContent({ documentId: id }, { accepts: [200] });
        return PdfDocument.fromBytes(reply.read());
      }),

    codes(applicationCode: string, signature: GivenSignature, isSigned: () => Promise<boolean>) {
      const body = { applicationCode };
      return new SignatureCodes(
        {
          request: () => api.econtractSignRequestV2({ body }),
          regenerate: () => api.econtractRegenerateV2({ body }),
          verify: (otp) => api.econtractSignVerifyV2({ body: { ...body, otp } }),
          isSigned,
          signature,
        },
        logger,
      );
    },
  };
}
