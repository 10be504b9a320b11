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
  text,
  word,
} from 'sarvo_api';
import { xTest } from './xTest.ts';

const FieldTO = model({
  name: required(text),
  /** Of the consent that covers the field. */
  consentCode: text,
});

const DataDefinitionTO = model({
  name: required(text),
  fields: listOf(FieldTO),
});

/** What to collect at an event. */
const TemplateTO = model({
  id: required(text),
  eventCode: required(word),
  items: listOf(DataDefinitionTO),
});

const TemplateV2TO = model({
  id: required(text),
  eventCode: required(word),
  platform: required(word),
  items: listOf(DataDefinitionTO),
});

const ConsentTO = model({
  code: required(text),
  locale: required(word),
  oneTimeConsent: required(boolean),
  content: text,
});

const GetConsentValidityRequestV2 = model({
  deviceId: text,
  entryPoint: word,
});

const GetConsentValidityResponse = model({
  isShow: boolean,
});

const PostConsentValidityRequest = model({
  isAgree: boolean,
});

const PostConsentValidityRequestV2 = model({
  isAgree: boolean,
  deviceId: text,
  entryPoint: word,
});

const PostConsentValidityResponse = model({
  message: text,
});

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

const CredoUploadResponse = model({
  referenceNumber: text,
  status: word,
  statusCode: integer,
  statusMessage: text,
});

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
