import { PdfDocument } from 'kub_pdf';
import { err, ok, type Result } from 'neverthrow';
import type { FormFile } from 'sarvo_api';
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { fromBase64, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { VnLoanSignatureApi } from 'selfcareapi';
import { type ContractDocument, ContractDocumentFailure } from '../../domain/signing/ContractDocument.ts';
import { SignatureCodes } from '../SignatureCodes.ts';

/** Comes before the others. */
const firstType = 'EFORM_FPT';

/** The consent to the lender's electronic services, which a customer signs by hand once. */
export function eServiceRepository(di: ServiceLocator) {
  const api = di.get(VnLoanSignatureApi);
  const flags = di.get(IFeatureFlagRepository);
  const logger = di.get(Logger);
  const ask = <T>(operation: string, call: () => Promise<T>) =>
    attempt(call, {
      unexpected: ContractDocumentFailure.unexpected(),
      logger,
      message: `Unexpected error in EServiceRepository.${operation}`,
    });

  /** What the customer has yet to consent to. Only the back-end's word counts for a consent. */
  async function getCheck(
    applicationCode: string,
  ): Promise<Result<readonly ContractDocument[], ContractDocumentFailure>> {
    const documents = await ask('getCheck', async () => {
      const reply = await api.econsentCheckV2({ body: { applicationCode } });
      if (reply.status === 204) return undefined;
      const { templates } = reply.read();
      if (templates === undefined) throw new TypeError('The reply has no templates');
      return templates
        .toSorted((a, b) => Number(b.type === firstType) - Number(a.type === firstType))
        .map(({ templateId = '' }) => ({ documentType: 'template' as const, id: templateId }));
    });
    return documents.andThen((it) => (it ? ok(it) : err(ContractDocumentFailure.alreadySigned())));
  }

  return {
    getCheck,

    async hasConsented(applicationCode: string) {
      const missing = await getCheck(applicationCode);
      return missing.isErr() && missing.error.case === 'alreadySigned';
    },

    getTemplate: ({ id }: ContractDocument) =>
      ask('getTemplate', async () =>
        PdfDocument.fromBytes(await api.templatesContentV1({ templateCode: id })),
      ),

    /** `signature`: the picture of it, as a data address. */
    codes: (signature: string, isSigned: () => Promise<boolean>) =>
      new SignatureCodes(
        {
          request: () =>
            flags.isEnabledCached('us_55792_eservice_waf')
              ? api.econsentSignRequestV3({ signature: pictureFile(signature) })
              : api.econsentSignRequestV2({ body: { signature } }),
          regenerate: () => api.econsentRegenerateV2(),
          verify: (otp) => api.econsentSignVerifyV2({ body: { otp } }),
          isSigned,
        },
        logger,
      ),

    sendEmail: (email: string) =>
      ask('sendEmail', async () => {
        await api.econsentSendEmailV2({ body: { email } });
      }),
  };
}

const pictureFile = (dataAddress: string): FormFile => ({
  name: 'sign.png',
  type: 'image/png',
  content: fromBase64(dataAddress.replace(/^.*,/s, '')),
});
