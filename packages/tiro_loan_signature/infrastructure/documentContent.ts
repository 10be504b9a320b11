import { PdfDocument } from 'kub_pdf';
import { attempt } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { QZDLoanSignatureApi } from 'selfcareapi/loanSignatureWorkflow';
import { ContractDocumentFailure } from '../domain/signing/ContractDocument.ts';
import type { LoanSignatureDocument } from '../domain/signing/signingElements.ts';

/** Gets the documents that a form names. */
export const documentContent =
  (api: QZDLoanSignatureApi, logger: Logger) =>
  ({ idDocument, format }: Pick<LoanSignatureDocument, 'idDocument' | 'format'>) =>
    attempt(
      async () => {
        const reply = await api.getContent({ documentId: idDocument, format }, { accepts: [200] });
        return PdfDocument.fromBytes(reply.read());
      },
      {
        unexpected: ContractDocumentFailure.unexpected(),
        logger,
        message: 'Unexpected error in EServiceDocumentDownloadRepository.getDocument',
      },
    );
