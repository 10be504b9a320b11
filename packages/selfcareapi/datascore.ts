import {
  type ApiClient,
  boolean,
  defineApi,
  file,
  get,
  integer,
  listOf,
  model,
  post,
  required,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';
import { xTest } from './xTest.ts';

export const FieldTO = model({
  name: required(text),
  /** Of the consent that covers the field. */
  consentCode: text,
});
export type FieldTO = TypeOf<typeof FieldTO>;

export const DataDefinitionTO = model({
  name: required(text),
  fields: listOf(FieldTO),
});
export type DataDefinitionTO = TypeOf<typeof DataDefinitionTO>;

/** What to collect at an event. */
export const TemplateTO = model({
  id: required(text),
  eventCode: required(word),
  items: listOf(DataDefinitionTO),
});
export type TemplateTO = TypeOf<typeof TemplateTO>;

export const TemplateV2TO = model({
  id: required(text),
  eventCode: required(word),
  platform: required(word),
  items: listOf(DataDefinitionTO),
});
export type TemplateV2TO = TypeOf<typeof TemplateV2TO>;

export const ConsentTO = model({
  code: required(text),
  locale: required(word),
  oneTimeConsent: required(boolean),
  content: text,
});
export type ConsentTO = TypeOf<typeof ConsentTO>;

export const GetConsentValidityRequestV2 = model({
  deviceId: text,
  entryPoint: word,
});
export type GetConsentValidityRequestV2 = TypeOf<typeof GetConsentValidityRequestV2>;

export const GetConsentValidityResponse = model({
  isShow: boolean,
});
export type GetConsentValidityResponse = TypeOf<typeof GetConsentValidityResponse>;

export const PostConsentValidityRequest = model({
  isAgree: boolean,
});
export type PostConsentValidityRequest = TypeOf<typeof PostConsentValidityRequest>;

export const PostConsentValidityRequestV2 = model({
  isAgree: boolean,
  deviceId: text,
  entryPoint: word,
});
export type PostConsentValidityRequestV2 = TypeOf<typeof PostConsentValidityRequestV2>;

export const PostConsentValidityResponse = model({
  message: text,
});
export type PostConsentValidityResponse = TypeOf<typeof PostConsentValidityResponse>;

export const DatascoreControllerApi = defineApi('DatascoreControllerApi', 'tiro_api_zud', {
  getTemplateV2: get('/v2/datascore/templates/event-code/{eventCode}', {
    headers: { platform: required(text), xTest },
    reply: TemplateV2TO,
  }),
  getTemplateWithCode: get('/template/code/{code}', { headers: { xTest }, reply: TemplateTO }),
  getConsentByCode: get('/consent/{code}', { headers: { xTest }, reply: ConsentTO }),

  getConsentValidity: get('/biometric-datascore/api/v1/kub/consent-validity', {
    reply: GetConsentValidityResponse,
  }),
  getConsentValidityV2: post('/biometric-datascore/api/v2/kub/consent-validity/device', {
    body: GetConsentValidityRequestV2,
    reply: GetConsentValidityResponse,
  }),
  postConsentValidity: post('/biometric-datascore/api/v1/kub/consent-validity', {
    body: PostConsentValidityRequest,
    reply: PostConsentValidityResponse,
  }),
  postConsentValidityV2: post('/biometric-datascore/api/v2/kub/consent-validity', {
    body: PostConsentValidityRequestV2,
    reply: PostConsentValidityResponse,
  }),
});
export type DatascoreControllerApi = ApiClient<typeof DatascoreControllerApi>;

export const CredoUploadResponse = model({
  referenceNumber: text,
  status: word,
  statusCode: integer,
  statusMessage: text,
});
export type CredoUploadResponse = TypeOf<typeof CredoUploadResponse>;

export const KubCredolabApi = defineApi('KubCredolabApi', 'tiro_api_zud', {
  uploadRequest: post('/biometric-credolab/v1/datasets/upload', {
    headers: { xTest },
    parts: {
      applicationId: required(text),
      platform: required(word),
      flowId: required(text),
      method: required(word),
      flowStage: required(text),
      sdkFile: required(file),
    },
    reply: CredoUploadResponse,
  }),
});
export type KubCredolabApi = ApiClient<typeof KubCredolabApi>;
