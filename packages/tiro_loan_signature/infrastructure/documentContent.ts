import { PdfDocument } from 'kub_pdf';
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';
import { QZDLoanSignatureApi } from 'selfcareapi/loanSignatureWorkflow';
import { ContractDocumentFailure } from '../domain/signing/ContractDocument.ts';
import type { LoanSignatureDocument } from '../domain/signing/signingElements.ts';

/** Gets the documents that a form names. */
export const documentContent =
  (di: ServiceLocator) =>
  ({ idDocument, format }: Pick<LoanSignatureDocument, 'idDocument' | 'format'>) =>
    attempt(
      async () => {
        const reply = await di
          .get(QZDLoanSignatureApi)
          .getContent({ documentId: idDocument, format }, { accepts: [200] });
        return PdfDocument.fromBytes(reply.read());
      },
      {
        unexpected: ContractDocumentFailure.unexpected(),
        logger: di.get(Logger),
        message: 'Unexpected error in EServiceDocumentDownloadRepository.getDocument',
      },
    );
