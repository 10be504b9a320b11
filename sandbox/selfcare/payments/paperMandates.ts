/*
 * Covers mandates on paper in two steps: the first call stores the account and returns a form as
 * PDF, the second takes the picture of the signed form. Both use the world's paperMandates, keyed
 * by the application id as text, and isSignedOnPaper reads the same map by contract number.
 */
import type { BankDetailsRequest } from 'selfcareapi/directDebit';
import { malformed, refusal } from '../../replies.ts';
import type { World } from '../../World.ts';
import type { Caller } from '../Caller.ts';
import { pdf } from '../contracts/pdf.ts';
import { requireBranch } from './indianBanks.ts';

/** A form that was filled in, and the picture of it with the customer's signature. */
export interface PaperMandate {
  readonly account: BankDetailsRequest;
  /**
   * Absent until a picture is uploaded, which is what tells a signed form from one merely printed.
   */
  signed?: string;
}

interface Application {
  readonly applicationId: string | number;
}

/**
 * False both for a contract without a form and for a form not yet signed.
 */
export const isSignedOnPaper = ({ selfcare }: World, contractNumber: string) =>
  selfcare.paperMandates.get(contractNumber)?.signed !== undefined;

/** How pictures begin, in Base64: as JPEG or as PNG. */
const isPicture = (content: string) => /^(\/9j\/|iVBORw0KGgo)/.test(content);

export const paperMandateAnswers = {
  directDebitScannedMandateApplicationIdCreatePost(
    { applicationId, body }: Application & { readonly body: BankDetailsRequest },
    { world }: Caller,
  ) {
    const { holderName = '', accountNumber = '', ifsc = '' } = body;
    if (!holderName || !accountNumber || !ifsc) throw malformed('a mandate needs an account');
    requireBranch(body);
    // Replaces any earlier form including its signature, so a contract signed before counts as
    // unsigned until the new form is uploaded.
    world.selfcare.paperMandates.set(String(applicationId), { account: body });
    const form = pdf(
      'Direct debit mandate',
      `Contract: ${applicationId}`,
      `Account holder: ${holderName}`,
      `Account number: ${accountNumber}`,
      `IFSC: ${ifsc}`,
      '',
      'Tarvel Finance may debit this account for the instalments of the contract above.',
      '',
      'Signature: ______________________________',
    );
    return { content: Buffer.from(form).toString('base64') };
  },

  directDebitScannedMandateContractDocumentsApplicationIdUploadsPost(
    { applicationId, body: { content = '' } }: Application & { readonly body: { readonly content?: string } },
    { world }: Caller,
  ) {
    const paper = world.selfcare.paperMandates.get(String(applicationId));
    // The form must have been created first; without it even a proper picture gets 409.
    if (!paper) throw refusal(409);
    // The content must be bare Base64: a data URL starts with "data:" and is refused, as is empty
    // content. The check comes before the assignment, so a bad upload leaves an earlier signature
    // in place.
    if (!isPicture(content)) throw refusal(400);
    paper.signed = content;
    return { status: 'SUCCESS', message: 'The mandate is being checked' };
  },
};
