/*
 * Describes two reads of settings that the back-end keeps for taking pictures: which documents may
 * be chosen, and the limits for a selfie.
 */
import {
  type ApiClient,
  boolean,
  defineApi,
  get,
  integer,
  listOf,
  model,
  number,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';
import { xTest } from './xTest.ts';

/**
 * The rules for a document's number come with it: a pattern and a smallest and largest length.
 */
const DocumentType = model({
  templateIds: listOf(text),
  documentType: word,
  documentName: text,
  documentIcon: text,
  isOcr: boolean,
  documentSide: integer,
  regExp: text,
  lengthMin: integer,
  lengthMax: integer,
});

const VariableDocTypeResponse = model({
  documents: listOf(DocumentType),
});

/**
 * Much like VnGetConfigResponseValueSelfie in biometrics.ts, but declared separately and with
 * faceConfidenceThreshold besides. A field added to one doesn't reach the other.
 */
export const VariableResponseDetails = model({
  glassesThreshold: number,
  expired: integer,
  retake: integer,
  defaultInstruction: boolean,
  livenessThreshold: number,
  faceDetectThreshold: number,
  faceConfidenceThreshold: number,
});
export type VariableResponseDetails = TypeOf<typeof VariableResponseDetails>;

const VariableResponse = model({
  code: text,
  country: word,
  value: VariableResponseDetails,
  description: text,
});

export const KubVariableApi = defineApi('KubVariableApi', 'tiro_api_zud', {
  getVariableDocType: get('/biometric-variable/v1/selection/documents', {
    headers: { xTest },
    reply: VariableDocTypeResponse,
  }),
  getVariable: get('/biometric-variable/v1/variable-maintenance/selfie', {
    headers: { xTest },
    reply: VariableResponse,
  }),
});
export type KubVariableApi = ApiClient<typeof KubVariableApi>;
