import {
  type ApiClient,
  boolean,
  dateTime,
  decimal,
  defineApi,
  get,
  listOf,
  model,
  oneOf,
  post,
  required,
  secret,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';

const SACodeValidateResponse = model({
  userValid: boolean,
});

export const SalesNetworkApi = defineApi('SalesNetworkApi', 'tiro_api_zud', {
  v2SalesNetworkValidateAgentCodeSalesAgentCodeGet: get(
    '/v2/sales-network/validate-agent-code/{salesAgentCode}',
    { reply: SACodeValidateResponse },
  ),
});
export type SalesNetworkApi = ApiClient<typeof SalesNetworkApi>;

/** Consumer durables or two-wheelers. */
const PosProductType = oneOf('cD', 'tW');

const AppointmentInfo = model({
  posCode: text,
  dateTime,
  processType: word,
  customerFullName: text,
  productType: PosProductType,
});

export const PosV1 = model({
  shopCode: text,
  longitude: secret(decimal),
  latitude: secret(decimal),
  shopName: text,
  shopAddress: text,
  province: text,
  district: text,
  ward: text,
  productType: word,
  distance: decimal,
});
export type PosV1 = TypeOf<typeof PosV1>;

const ListOfPosV1 = model({
  pos: listOf(PosV1),
});

export const PosAppointmentApi = defineApi('PosAppointmentApi', 'tiro_api_zud', {
  v1VnPosAppointmentAppointmentExternalApplicationCodePost: post(
    '/v1/vn-pos-appointment/appointment/{externalApplicationCode}',
    { body: AppointmentInfo },
  ),
  v1VnPosAppointmentAppointmentPost: post('/v1/vn-pos-appointment/appointment', { body: AppointmentInfo }),
  v1VnPosAppointmentPosByAddressGet: get('/v1/vn-pos-appointment/pos/byAddress', {
    query: { province: text, district: text, ward: text, productType: PosProductType },
    reply: ListOfPosV1,
  }),
  v1VnPosAppointmentPosByGpsGet: get('/v1/vn-pos-appointment/pos/byGps', {
    query: { latitude: required(decimal), longitude: required(decimal), productType: PosProductType },
    reply: ListOfPosV1,
  }),
});
export type PosAppointmentApi = ApiClient<typeof PosAppointmentApi>;
