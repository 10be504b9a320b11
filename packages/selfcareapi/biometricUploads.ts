/*
 * Describes the uploads of identity documents and selfies as requests in parts, and the reading of
 * a customer's name and address by cuid. Parts and headers that several endpoints share are plain
 * objects, spread or passed into each definition. The reply for a single picture extends the
 * fields of DocOcrResponse, so a change to that model reaches it too.
 */
import {
  type ApiClient,
  boolean,
  defineApi,
  file,
  get,
  integer,
  model,
  post,
  required,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';
import { CodeValue, DocOcrResponse, PifAddressResponse, PifNameResponse } from './biometrics.ts';
import { xTest } from './xTest.ts';

/**
 * The key is documentID with a capital D, unlike the other ids here, and must stay so to match the
 * reply.
 */
export const SaveImageResponse = model({
  documentID: text,
  type: word,
});
export type SaveImageResponse = TypeOf<typeof SaveImageResponse>;

/** What was read from a single picture. */
const DocOcrResponseV2 = model({
  ...DocOcrResponse.fields,
  givenNames: text,
  middleName: text,
  surname: text,
  suffix: text,
  zipCode: CodeValue,
  placeOfBirth: text,
  rt: text,
  rw: text,
});

const headers = { xTest };

/**
 * Goes with pictures of documents only. The selfie lists its own parts, where the count is called
 * attempt and is text, while attemptTimes is an integer here.
 */
const documentParts = {
  documentType: required(word),
  flowInstanceId: required(text),
  flowStage: required(text),
  platform: required(word),
  attemptTimes: required(integer),
};

/**
 * The first upload and its retake use this very object, so they can't differ in parts or reply:
 * only the retake's path adds the id of the document process. The upload of a single picture has
 * one file part instead of two.
 */
const bothSides = {
  headers,
  parts: { ...documentParts, frontSide: required(file), backSide: required(file) },
  reply: DocOcrResponse,
};

/** Scores travel as texts: "1.0", and "null" for one that nobody gave. */
export const BiometricApi = defineApi('BiometricApi', 'tiro_api_zud', {
  ocrRequest: post('/biometric-document/api/v1/ocr/document-process', bothSides),
  retakeIdcardPost: post('/biometric-document/v1/ocr/document-process/retake/{documentProcessId}', bothSides),
  ocrRequestSingle: post('/biometric-document/v2/ocr/document-process/single', {
    headers,
    parts: { ...documentParts, ocr: required(boolean), uuid: text, file: required(file) },
    reply: DocOcrResponseV2,
  }),
  saveImageV2: post('/biometric-selfie/v2/application/image', {
    headers,
    parts: {
      type: required(word),
      uuid: required(text),
      isThumbnail: required(boolean),
      byPassScore: required(boolean),
      activeLivenessScore: required(text),
      passiveLivenessScore: required(text),
      faceDetectScore: required(text),
      faceMaskScore: required(text),
      glassesScore: required(text),
      flowInstanceId: required(text),
      attempt: required(text),
      flowStage: required(text),
      platform: required(word),
      isExpired: required(boolean),
      image: required(file),
    },
    reply: SaveImageResponse,
  }),
  pifAddressRequestV2: get('/biometric-document/v2/pif/address/{cuid}', {
    headers,
    reply: PifAddressResponse,
  }),
  pifNameRequestV2: get('/biometric-document/v2/pif/customer-name/{cuid}', {
    headers,
    reply: PifNameResponse,
  }),
});
export type BiometricApi = ApiClient<typeof BiometricApi>;
