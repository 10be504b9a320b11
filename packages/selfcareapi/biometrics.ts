/*
 * Describes searches for places, reads of a customer's name and address, the checking and
 * correcting of identity cards, and the settings and pictures of selfies. CodeValue,
 * DocOcrResponse and the two Pif replies are also used by biometricUploads.ts, so a change to them
 * alters endpoints there as well. Several replies carry a status of their own in the body, which a
 * caller has to read besides that of HTTP.
 */
import {
  type ApiClient,
  boolean,
  bytes,
  dateTime,
  defineApi,
  fixed,
  get,
  integer,
  listOf,
  model,
  number,
  oneOf,
  post,
  secret,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';
import { xTest } from './xTest.ts';

/**
 * A code for machines with its text for people. Addresses use it for region, district and town,
 * whereas street and house are plain text.
 */
export const CodeValue = model({
  code: text,
  value: text,
});
export type CodeValue = TypeOf<typeof CodeValue>;

/** A search for places; numbers travel as texts. */
const BiometricCsdRequest = model({
  filter: text,
  pageNumber: text,
  pageLimit: text,
  addressType: word,
  parentCode: text,
  grandParentCode: text,
  version: word,
  isOther: boolean,
});

/**
 * The id is a number, although typeId beside it is text.
 */
export const CsdBoundaryExtensions = model({
  id: number,
  value: text,
  typeId: text,
});
export type CsdBoundaryExtensions = TypeOf<typeof CsdBoundaryExtensions>;

const CsdBoundaryChild = model({
  code: text,
  value: text,
  parentCode: text,
});

/**
 * Carries the codes of its parent and grandparent, the same two that a search takes as filters.
 * Its childs are a smaller model without childs of their own, so one reply reaches a single level
 * down.
 */
const CsdBoundaryV2 = model({
  code: text,
  value: text,
  parentCode: text,
  grandParentCode: text,
  extensions: listOf(CsdBoundaryExtensions),
  childs: listOf(CsdBoundaryChild),
});

/**
 * Page numbers change their type on the way: the search sends the second page as "2", and the
 * reply gives it as the integer 2.
 */
const BiometricCsdResponseV2 = model({
  data: listOf(CsdBoundaryV2),
  pageNumber: integer,
  recordPerPage: integer,
  totalRecords: integer,
  totalPage: integer,
});

const CustomerAddressInfo = model({
  region: CodeValue,
  district: CodeValue,
  town: CodeValue,
  street: text,
  house: text,
});

/**
 * The address is under data, next to the status, so the two must be read separately.
 */
export const PifAddressResponse = model({
  data: CustomerAddressInfo,
  statusCode: integer,
  statusMessage: text,
});
export type PifAddressResponse = TypeOf<typeof PifAddressResponse>;

const CustomerNameInfo = model({
  firstName: text,
  middleName: text,
  lastName: text,
});

export const PifNameResponse = model({
  data: CustomerNameInfo,
  statusCode: integer,
  statusMessage: text,
});
export type PifNameResponse = TypeOf<typeof PifNameResponse>;

/** Corrections of what was read from an identity card, with dates as "yyyy-MM-dd". */
const BioDocumentRequest = model({
  idNumber: text,
  issDate: text,
  expDate: text,
});

/**
 * Its text is called statusMessage, while DocValidateResponse calls its own message. The two
 * replies can't be read by the same code.
 */
const BioDocumentResponse = model({
  statusCode: integer,
  status: word,
  statusMessage: text,
});

/**
 * The answer is in valid; status and message come along with it.
 */
export const DocValidateResponse = model({
  valid: boolean,
  status: word,
  message: text,
});
export type DocValidateResponse = TypeOf<typeof DocValidateResponse>;

const Gender = oneOf('male', 'female');

/** The body of a refused identity card, which comes with status 422. */
export const DocOcrResponse = model({
  imageId: text,
  idNumber: text,
  fullName: text,
  gender: secret(Gender),
  dateOfExpiration: secret(dateTime),
  dateOfIssue: secret(dateTime),
  dateOfBirth: secret(dateTime),
  region: CodeValue,
  district: CodeValue,
  town: CodeValue,
  houseNumber: text,
  status: word,
  statusCode: integer,
  statusMessage: text,
});
/**
 * The dates are dateTime here, but BioDocumentRequest wants texts. Whoever corrects a card has to
 * write them as "yyyy-MM-dd" first: 5 March 2030 becomes "2030-03-05".
 */
export type DocOcrResponse = TypeOf<typeof DocOcrResponse>;

/** The body of a refused selfie. */
export const SelfieApiError = model({
  code: text,
  message: text,
  error: boolean,
});
export type SelfieApiError = TypeOf<typeof SelfieApiError>;

const ValidityRequest = model({
  uuid: text,
});

const PostValidityResponse = model({
  isRetake: boolean,
});

/**
 * Spread into the selfie's settings and used as they are for the primary ones. A field added here
 * therefore goes to both.
 */
const captureFields = {
  retake: integer,
  expired: integer,
  defaultInstruction: boolean,
};

export const VnGetConfigResponseValueSelfie = model({
  ...captureFields,
  livenessThreshold: number,
  faceDetectThreshold: number,
  glassesThreshold: number,
});
export type VnGetConfigResponseValueSelfie = TypeOf<typeof VnGetConfigResponseValueSelfie>;

const VnGetConfigResponseValuePrimary = model(captureFields);

/**
 * Both settings are lists, even where a caller needs just one entry, so an empty list has to be
 * reckoned with.
 */
const VnGetConfigResponseValue = model({
  selfie: listOf(VnGetConfigResponseValueSelfie),
  primary: listOf(VnGetConfigResponseValuePrimary),
});

const VnGetConfigResponse = model({
  code: text,
  country: word,
  value: VnGetConfigResponseValue,
  description: text,
});

const headers = { xTest };

/**
 * The accept header belongs to each picture separately: one asks for JSON and the other for an
 * octet stream, though both replies are declared as bytes. The search for places and
 * getImageByUuid send no xTest. Despite its name, getValidate is a post, because the uuid travels
 * in its body.
 */
export const KubBiometricApi = defineApi('KubBiometricApi', 'tiro_api_zud', {
  biometricCsdV2: post('/biometric-document/v2/csd/address', {
    body: BiometricCsdRequest,
    reply: BiometricCsdResponseV2,
  }),
  pifAddressRequest: get('/biometric-document/v1/pif/address', { headers, reply: PifAddressResponse }),
  pifNameRequest: get('/biometric-document/v1/pif/customer-name', { headers, reply: PifNameResponse }),

  getFileImageIdCard: get('/biometric-document/v2/ocr/document-process/file/{documentProcessId}', {
    query: { pageSide: text },
    headers: { accept: fixed('application/json'), xTest },
    reply: bytes,
  }),
  updateDocumentProcess: post('/biometric-document/v1/ocr/document-process/update/{documentProcessId}', {
    headers,
    body: BioDocumentRequest,
    reply: BioDocumentResponse,
  }),
  getValidateIdCard: get('/biometric-document/v2/ocr/document-process/validate/{documentProcessId}', {
    headers,
    reply: DocValidateResponse,
  }),

  getImageByUuid: get('/biometric-selfie/api/v1/application/image/{imageUuid}', {
    headers: { accept: fixed('application/octet-stream') },
    reply: bytes,
  }),
  getValidate: post('/biometric-selfie/validate', {
    headers,
    body: ValidityRequest,
    reply: PostValidityResponse,
  }),
  getConfig: get('/biometric-selfie/api/v1/kub/global-parameter/IMAGE', {
    headers,
    reply: VnGetConfigResponse,
  }),
});
export type KubBiometricApi = ApiClient<typeof KubBiometricApi>;
