import {
  type ApiClient,
  boolean,
  dateTime,
  defineApi,
  del,
  type Fields,
  get,
  id,
  integer,
  listOf,
  model,
  number,
  post,
  put,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';

/** Every reply about cards: 0 is success, any other code says what is wrong. */
const answer = <F extends Fields>(fields: F) => model({ ...fields, stringCode: word, code: integer });

export const CardAnswer = answer({});
export type CardAnswer = TypeOf<typeof CardAnswer>;

const PlasticDto = model({ status: word, validTo: text });

export const CardInfoDto = model({
  cardNumber: text,
  cardEmbossName: text,
  cardTypeId: word,
  cardTypeDescr: word,
  cardStatus: word,
  cardChipStatus: word,
  pcid: text,
  ecommerceAllowed: boolean,
  fullyKYC: boolean,
  validTo: text,
  blockTypes: listOf(word),
  maxAttempts: boolean,
  onlinePurchaseAllowed: boolean,
  isVirtualCard: boolean,
  lastPinChangeRequestDate: text,
  ecommerceChip: word,
  plastics: listOf(PlasticDto),
  allowedActions: listOf(word),
});
export type CardInfoDto = TypeOf<typeof CardInfoDto>;

/** How a card's actions prove that the customer has entered a one-time code. */
const verification = {
  signedToken: text,
  recipient: text,
  secret: text,
  type: word,
  tokenValidityMinutes: integer,
};

const CardVerificationRequest = model(verification);

const CardActivationValidationRequest = model({ lastFourDigitsOfCardNumber: text, validTo: text });

const CardMaxAttemptsRequest = model({ action: word });

const ReplaceCardRequest = model({
  suppressFee: boolean,
  cancelOriginalCard: boolean,
  ...verification,
});

const CardEcommerceToggleRequest = model({ action: word, ...verification });

const DeliveryTrackingDetailDto = model({
  location: text,
  statusCode: word,
  statusDescription: text,
  note: text,
  createdTime: text,
});

export const DeliveryTrackingInfoDto = model({
  trackingNumber: text,
  shippingTime: text,
  deliveryAddress: text,
  courier: text,
  currentOperationStatusCode: word,
  currentOperationStatusDescription: text,
  currentDeliveryStatusCode: word,
  currentDeliveryStatusDescription: text,
  deliveryDetails: listOf(DeliveryTrackingDetailDto),
});
export type DeliveryTrackingInfoDto = TypeOf<typeof DeliveryTrackingInfoDto>;

const KycWorkingHoursDto = model({
  readyToStartCall: boolean,
  requestedTime: text,
  businessWorkingHoursStart: text,
  businessWorkingHoursEnd: text,
});

const KycLimitationInfoDto = model({
  fullyKYC: boolean,
  cardStatus: word,
  readyToUnblockKYC: boolean,
});

const CardSpendingActiveLimitDto = model({
  id: number,
  currentValue: number,
  validTo: text,
  validFrom: text,
});

export const CardSpendingLimitDto = model({
  limitId: number,
  limitTypeId: word,
  limitTypeSubject: word,
  direction: word,
  periodLimitType: word,
  cardPcid: id,
  defaultValue: number,
  activeValue: number,
  maximumValue: number,
  currency: word,
  isSettingLimit: boolean,
  activeLimit: CardSpendingActiveLimitDto,
});
export type CardSpendingLimitDto = TypeOf<typeof CardSpendingLimitDto>;

const CardSpendingLimitAddingRequest = model({
  limitTypeId: word,
  value: integer,
  validFrom: text,
  validTo: text,
  recipient: text,
  validationToken: text,
});

const CardSpendingLimitAddingResultDto = model({
  limitTypeId: word,
  value: number,
  activeValue: number,
  maximumValue: number,
  validFrom: text,
  validTo: text,
});

const CardPostalAddressDto = model({
  addressType: word,
  houseNumber: text,
  street: text,
  townCode: text,
  townName: text,
  districtCode: text,
  districtName: text,
  subDistrictCode: text,
  subDistrictName: text,
  regionCode: text,
  regionName: text,
  countryCode: text,
  countryName: text,
  postCode: text,
});

export const DeliveryAddressDto = model({
  emailAddress: model({ value: text, type: word }),
  phoneNumber: model({ number: text, phoneType: word }),
  postalAddress: CardPostalAddressDto,
});
export type DeliveryAddressDto = TypeOf<typeof DeliveryAddressDto>;

const RewardPointsDto = model({
  status: word,
  availableBalance: number,
  pendingBalance: number,
  minimumRedeemPoints: number,
  redeemingStep: number,
});

export const EarningAndSpendingTransactionDto = model({
  transactionId: text,
  transactionType: word,
  category: word,
  transactionAmount: number,
  transactionDate: dateTime,
  transactionTimestamp: dateTime,
  eventType: word,
  eventAmount: number,
  billingCycle: dateTime,
  description: text,
});
export type EarningAndSpendingTransactionDto = TypeOf<typeof EarningAndSpendingTransactionDto>;

const RedeemRewardPointsRequest = model({ ...verification, redeemRewardPoints: integer });

/** The cards of a card contract. Both spellings of the path are the back-end's. */
export const CardContractControllerApi = defineApi('CardContractControllerApi', 'tiro_api_zud', {
  getCardsV2: get('/v2/card-contracts/{contractNumber}/cards', {
    reply: answer({ data: listOf(CardInfoDto) }),
  }),
  activateCard: post('/v1/cardContracts/{contractNumber}/cards/{pcid}/activation', {
    body: CardVerificationRequest,
    reply: CardAnswer,
  }),
  validateCardData: put('/v1/card-contracts/{contractNumber}/cards/{pcid}/activation/validation', {
    body: CardActivationValidationRequest,
    reply: CardAnswer,
  }),
  storeMaxAttempts: post('/v1/card-contracts/{contractNumber}/cards/{pcid}/max-attempts', {
    body: CardMaxAttemptsRequest,
    reply: CardAnswer,
  }),
  replaceCard: post('/v1/cardContracts/{contractNumber}/cards/{pcid}/replacement', {
    body: ReplaceCardRequest,
    reply: answer({ data: model({ newPcid: id, truncatePan: text }) }),
  }),
  blockCard: post('/v1/cardContracts/{contractNumber}/cards/{pcid}/blockings', {
    body: CardVerificationRequest,
    reply: CardAnswer,
  }),
  unblockCard: del('/v1/cardContracts/{contractNumber}/cards/{pcid}/blockings', {
    body: CardVerificationRequest,
    reply: CardAnswer,
  }),
  toggleCardEcommerce: post('/v1/card-contracts/{contractNumber}/cards/{pcid}/ecommerce', {
    body: CardEcommerceToggleRequest,
    reply: CardAnswer,
  }),

  retrieveDeliveryTrackingDetails: get(
    '/v1/card-contracts/{contractNumber}/cards/{pcid}/delivery-trackings',
    { reply: answer({ data: DeliveryTrackingInfoDto }) },
  ),
  getDeliveryAddress: get('/v1/card-contracts/delivery-addresses', {
    reply: answer({ data: DeliveryAddressDto }),
  }),
  changeIncentivePrograms: post('/v1/card-contracts/{contractNumber}/incentive-programs', {
    body: model({}),
    reply: CardAnswer,
  }),

  retrieveKYCWorkingHours: get('/v1/e-kyc-verifications/working-hours', {
    reply: answer({ data: KycWorkingHoursDto }),
  }),
  retrieveKycLimitations: get('/v1/card-contracts/{contractNumber}/kyc-limitations/{pcid}', {
    reply: answer({ data: KycLimitationInfoDto }),
  }),

  retrieveCardSpendingLimits: get('/v1/spending-limits/{cardId}', {
    reply: answer({ data: listOf(CardSpendingLimitDto) }),
  }),
  addCardSpendingLimit: post('/v1/spending-limits/{cardId}', {
    body: CardSpendingLimitAddingRequest,
    reply: answer({ data: CardSpendingLimitAddingResultDto }),
  }),

  viewRewardPoints: get('/v1/cardContracts/{contractNumber}/rewardPoints', {
    reply: answer({ data: RewardPointsDto }),
  }),
  getEarningAndSpendingTransactions: get('/v1/cardContracts/{contractNumber}/loyaltyTransactions', {
    query: { transactionType: word, startDate: word, endDate: word, limit: integer },
    reply: answer({ data: listOf(EarningAndSpendingTransactionDto) }),
  }),
  redeemRewardPoints: post('/v1/cardContracts/{contractNumber}/redemptions', {
    body: RedeemRewardPointsRequest,
    reply: CardAnswer,
  }),
});
export type CardContractControllerApi = ApiClient<typeof CardContractControllerApi>;
