/*
 * Covers the signing of loan contracts and of e-consent: fetching the documents and templates,
 * requesting a signature, having it regenerated and verifying it with an otp. The two run side by
 * side with endpoints of their own. Most of the signing calls return a raw reply, so a caller
 * judges the outcome from it and not from a model.
 */
import {
  type ApiClient,
  boolean,
  bytes,
  defineApi,
  file,
  get,
  json,
  listOf,
  mapOf,
  model,
  post,
  raw,
  required,
  text,
  word,
} from 'sarvo_api';
import { pdf } from './common.ts';

const DocumentV1 = model({
  type: word,
  printoutExternalId: text,
});

const TemplateV2 = model({
  templateId: text,
  type: word,
  version: word,
});

/**
 * The keys of `flags` are open, so a caller must allow for a flag that is absent as well as one
 * that is false.
 */
const SignatureDocumentsResponseV2 = model({
  contractualDocuments: listOf(DocumentV1),
  flags: mapOf(boolean),
  templates: listOf(TemplateV2),
});

const ApplicationRequest = model({
  applicationCode: text,
});

/**
 * Carries the application code next to the otp, while the e-consent counterpart sends the otp
 * alone.
 */
const VerifyContractRequestV1 = model({
  otp: text,
  applicationCode: text,
});

/** What the customer has yet to consent to. Status 204 comes in its place where there is nothing. */
const CheckEconsentServiceResponseV2 = model({
  flags: mapOf(boolean),
  templates: listOf(TemplateV2),
});

/**
 * Used by version 2, where the signature travels as text in the body; version 3 sends it as a file
 * part instead.
 */
const SignEconsentServiceRequestV2 = model({
  signature: text,
});

const VerifyEconsentServiceRequestV2 = model({
  otp: text,
});

const EconsentServiceSendEmailRequestV1 = model({
  email: text,
});

/** For callers that look at the reply's status and headers. */
const reply = raw(json);

/**
 * documentsContent takes only the headers of `pdf` and a raw reply, whereas templatesContentV1
 * uses `pdf` whole. econsentCheckV2 has to stay raw, since a 204 has no body to read as the model.
 * econsentSignVerifyV2 declares no reply, so unlike its e-contract counterpart it gives the caller
 * no status to look at.
 */
export const VnLoanSignatureApi = defineApi('VnLoanSignatureApi', 'tiro_api_zud', {
  documentsContent: get('/vn-loan-signature/v1/documents/{documentId}/content', {
    headers: pdf.headers,
    reply: raw(bytes),
  }),
  templatesContentV1: get('/vn-loan-signature/v1/templates/content/{templateCode}', pdf),
  applicationsSignatureDocumentsV2: get(
    '/vn-loan-signature/v2/applications/{applicationId}/signature-documents',
    { reply: SignatureDocumentsResponseV2 },
  ),
  applicationsCheckV2: post('/vn-loan-signature/v2/applications/{applicationId}/check'),

  econtractSignRequestV2: post('/vn-loan-signature/v2/econtract/sign-request', {
    body: ApplicationRequest,
    reply,
  }),
  econtractRegenerateV2: post('/vn-loan-signature/v2/econtract/regenerate', {
    body: ApplicationRequest,
    reply,
  }),
  econtractSignVerifyV2: post('/vn-loan-signature/v2/econtract/sign-verify', {
    body: VerifyContractRequestV1,
    reply,
  }),

  econsentCheckV2: post('/vn-loan-signature/v2/econsent/check', {
    body: ApplicationRequest,
    reply: raw(CheckEconsentServiceResponseV2),
  }),
  econsentSignRequestV2: post('/vn-loan-signature/v2/econsent/sign-request', {
    body: SignEconsentServiceRequestV2,
    reply,
  }),
  /** The signature is an image here. */
  econsentSignRequestV3: post('/vn-loan-signature/v3/econsent/sign-request', {
    parts: { signature: required(file) },
    reply,
  }),
  econsentRegenerateV2: post('/vn-loan-signature/v2/econsent/regenerate', { reply }),
  econsentSignVerifyV2: post('/vn-loan-signature/v2/econsent/sign-verify', {
    body: VerifyEconsentServiceRequestV2,
  }),
  econsentSendEmailV2: post('/vn-loan-signature/v2/econsent/send-email', {
    body: EconsentServiceSendEmailRequestV1,
    reply,
  }),
});
export type VnLoanSignatureApi = ApiClient<typeof VnLoanSignatureApi>;
