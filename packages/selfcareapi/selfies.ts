import {
  type ApiClient,
  boolean,
  defineApi,
  file,
  model,
  post,
  required,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';
import { xTest } from './xTest.ts';

export const SaveImageResponse = model({
  documentID: text,
  type: word,
});
export type SaveImageResponse = TypeOf<typeof SaveImageResponse>;

/** Scores travel as texts: "1.0", and "null" for one that nobody gave. */
export const BiometricApi = defineApi('BiometricApi', 'tiro_api_zud', {
  saveImageV2: post('/biometric-selfie/v2/application/image', {
    headers: { xTest },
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
});
export type BiometricApi = ApiClient<typeof BiometricApi>;
