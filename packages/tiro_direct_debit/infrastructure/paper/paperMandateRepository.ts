import { PdfDocument } from 'kub_pdf';
import { err, ok, type Result } from 'neverthrow';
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
  const hasPicture = async (contractCode: string) => {
    const ask = () => api.directDebitContractsContractCodeDdmStatusGet({ contractCode });
    const answer = (await attempt(ask, expectations)).unwrapOr(undefined)?.isScanMandateUploaded;
    return answer === undefined ? undefined : answer === 'Y';
  };
  return {
    /** Whether the lender has a signed form. Nothing where he doesn't say. */
    hasPicture,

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
     * `photo` is the Base64 of a picture. Where the reply got lost, the lender only says whether he has any: it is this
     * one if there was none before, of which `onFirst` hears. Otherwise it failed. Sent again, a picture takes the place
     * of the one before.
     */
    async send(
      contractCode: string,
      photo: string,
      onFirst: () => Promise<unknown> = async () => {},
    ): Promise<Result<void, Failure<'unexpected'>>> {
      const before = await hasPicture(contractCode);
      if (before === false) await onFirst();
      const sent = await attempt(
        () =>
          api.directDebitScannedMandateContractDocumentsApplicationIdUploadsPost({
            applicationId: contractCode,
            body: { content: photo },
          }),
        expectations,
      );
      const isSent = sent.isOk() || (before === false && (await hasPicture(contractCode)) === true);
      return isSent ? ok(undefined) : err(expectations.unexpected);
    },
  };
}
