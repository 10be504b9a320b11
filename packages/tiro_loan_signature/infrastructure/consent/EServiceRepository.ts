import { PdfDocument } from 'kub_pdf';
import { err, ok, type Result } from 'neverthrow';
import type { FormFile } from 'sarvo_api';
import { attempt } from 'sarvo_http';
import { fromBase64, type IFeatureFlagRepository, type Logger } from 'sarvo_shared_core';
import type { VnLoanSignatureApi } from 'selfcareapi';
import { type ContractDocument, ContractDocumentFailure } from '../../domain/signing/ContractDocument.ts';
import { SignatureCodes } from '../SignatureCodes.ts';

interface Services {
  readonly api: VnLoanSignatureApi;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  readonly logger: Logger;
}

type Answer<T> = Promise<Result<T, ContractDocumentFailure>>;

/** Comes before the others. */
const firstType = 'EFORM_FPT';

/** The consent to the lender's electronic services, which a customer signs by hand once. */
export class EServiceRepository {
  readonly #services: Services;

  constructor(services: Services) {
    this.#services = services;
  }

  /** What the customer has yet to consent to. Only the back-end's word counts for a consent. */
  async getCheck(applicationCode: string): Answer<readonly ContractDocument[]> {
    const documents = await this.#attempt('getCheck', async () => {
      const reply = await this.#services.api.econsentCheckV2({ body: { applicationCode } });
      if (reply.status === 204) return undefined;
      const { templates } = reply.read();
      if (templates === undefined) throw new TypeError('The reply has no templates');
      return templates
        .toSorted((a, b) => Number(b.type === firstType) - Number(a.type === firstType))
        .map(({ templateId = '' }) => ({ documentType: 'template' as const, id: templateId }));
    });
    return documents.andThen((it) => (it ? ok(it) : err(ContractDocumentFailure.alreadySigned())));
  }

  async hasConsented(applicationCode: string): Promise<boolean> {
    const missing = await this.getCheck(applicationCode);
    return missing.isErr() && missing.error.case === 'alreadySigned';
  }

  getTemplate({ id }: ContractDocument): Answer<PdfDocument> {
    return this.#attempt('getTemplate', async () =>
      PdfDocument.fromBytes(await this.#services.api.templatesContentV1({ templateCode: id })),
    );
  }

  /** `signature`: the picture of it, as a data address. */
  codes(signature: string, isSigned: () => Promise<boolean>): SignatureCodes {
    const { api, flags, logger } = this.#services;
    return new SignatureCodes(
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
    );
  }

  sendEmail(email: string): Answer<void> {
    return this.#attempt('sendEmail', async () => {
      await this.#services.api.econsentSendEmailV2({ body: { email } });
    });
  }

  #attempt<T>(operation: string, call: () => Promise<T>): Answer<T> {
    return attempt(call, {
      unexpected: ContractDocumentFailure.unexpected(),
      logger: this.#services.logger,
      message: `Unexpected error in EServiceRepository.${operation}`,
    });
  }
}

const pictureFile = (dataAddress: string): FormFile => ({
  name: 'sign.png',
  type: 'image/png',
  content: fromBase64(dataAddress.replace(/^.*,/s, '')),
});
