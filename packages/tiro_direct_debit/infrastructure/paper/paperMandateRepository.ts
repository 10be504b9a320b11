import { PdfDocument } from 'kub_pdf';
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Failure, fromBase64, Logger } from 'sarvo_shared_core';
import { DirectDebitApi } from 'selfcareapi/directDebit';
import type { MandateAccount } from '../../domain/mandate/Mandate.ts';

/** Mandates that customers sign by hand. */
export function paperMandateRepository(di: ServiceLocator) {
  const api = di.get(DirectDebitApi);
  const expectations = {
    unexpected: Failure('unexpected'),
    logger: di.get(Logger),
    message: 'Unexpected error in paper mandate repository',
  };
  return {
    /** The form, filled in for this account. */
    getForm: (contractNumber: string, { holderName, accountNumber, branch }: MandateAccount) =>
      attempt(async () => {
        const { content = '' } = await api.directDebitScannedMandateApplicationIdCreatePost({
          applicationId: contractNumber,
          body: {
            bankBranchCode: branch.branchCode,
            ifsc: branch.ifsc,
            micr: branch.micr,
            accountNumber,
            holderName,
            accountType: 'SAVING',
          },
        });
        if (content === '') throw new Error('The form is empty');
        return PdfDocument.fromBytes(fromBase64(content), 'DirectDebitMandateForm.pdf');
      }, expectations),

    /**
     * `photo` is the Base64 of a picture. Gives whether the lender has it. Where the reply got lost, the lender is
     * asked; sent again, a picture only takes the place of the one before.
     */
    async send(contractCode: string, photo: string): Promise<boolean> {
      const sent = await attempt(
        () =>
          api.directDebitScannedMandateContractDocumentsApplicationIdUploadsPost({
            applicationId: contractCode,
            body: { content: photo },
          }),
        expectations,
      );
      if (sent.isOk()) return true;
      const status = await attempt(
        () => api.directDebitContractsContractCodeDdmStatusGet({ contractCode }),
        expectations,
      );
      return status.isOk() && status.value.isScanMandateUploaded === 'Y';
    },
  };
}
