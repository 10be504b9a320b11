import {
  type ApiClient,
  boolean,
  dateTime,
  defineApi,
  get,
  listOf,
  model,
  oneOf,
  optional,
  patch,
  put,
  secret,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';

const PreferedCommunication = model({
  call: boolean,
  sms: boolean,
  email: boolean,
});

const UserProfileGender = oneOf('male', 'female');

const communicationFields = {
  preferedCommunicationCustomerService: PreferedCommunication,
  preferedCommunicationPromotions: PreferedCommunication,
};

const nameFields = {
  fullName: text,
  firstName: text,
  middleName: text,
  lastName: text,
  username: text,
  gender: secret(UserProfileGender),
};

export const PersonalInfoResponseV3 = model({
  ...communicationFields,
  dateOfBirth: text,
  ...nameFields,
});
export type PersonalInfoResponseV3 = TypeOf<typeof PersonalInfoResponseV3>;

export const PersonalInfoUpdatedResponseV3 = model({
  ...communicationFields,
  dateOfBirth: secret(dateTime),
  ...nameFields,
});
export type PersonalInfoUpdatedResponseV3 = TypeOf<typeof PersonalInfoUpdatedResponseV3>;

export const PersonalInfoRequestV3 = model({
  ...communicationFields,
  firstName: text,
  middleName: text,
  lastName: text,
  gender: secret(UserProfileGender),
});
export type PersonalInfoRequestV3 = TypeOf<typeof PersonalInfoRequestV3>;

export const UserProfileApi = defineApi('UserProfileApi', 'tiro_api_zud', {
  userProfilesV3PersonalInfoGet: get('/user-profiles/v3/personal-info', { reply: PersonalInfoResponseV3 }),
  userProfilesV3PersonalInfoPatch: patch('/user-profiles/v3/personal-info', {
    body: PersonalInfoRequestV3,
    reply: PersonalInfoUpdatedResponseV3,
  }),
});
export type UserProfileApi = ApiClient<typeof UserProfileApi>;

/** The campaign that brought the customer here. */
const UtmLinksRequest = model({
  utmSource: word,
  utmCampaign: word,
  utmTerm: word,
  utmMedium: word,
});

const UpdateGaClientIdRequest = model({
  gaClientId: text,
  deviceId: text,
});

const UserDocumentType = oneOf('pdf', 'md');

const UserDocumentRef = model({
  title: text,
  path: text,
  textCategoryId: text,
  textKey: word,
  type: UserDocumentType,
});

const UserDocumentsResponse = model({
  documents: listOf(UserDocumentRef),
});

export const UserV2Api = defineApi('UserV2Api', 'tiro_api_zud', {
  v2UserProfilesUtmLinksPut: put('/v2/user-profiles/utm-links', { body: optional(UtmLinksRequest) }),
  v2UserProfilesGaClientIdPut: put('/v2/user-profiles/ga-client-id', { body: UpdateGaClientIdRequest }),
  v2UserProfilesDocumentsGet: get('/v2/user-profiles/documents', { reply: UserDocumentsResponse }),
});
export type UserV2Api = ApiClient<typeof UserV2Api>;
