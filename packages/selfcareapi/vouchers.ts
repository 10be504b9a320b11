import {
  type ApiClient,
  boolean,
  dateTime,
  decimal,
  defineApi,
  del,
  get,
  id,
  integer,
  listOf,
  model,
  number,
  oneOf,
  post,
  required,
  type TypeOf,
  text,
} from 'sarvo_api';

/** The body of a refused voucher request. */
export const VoucherApiErrorResponse = model({
  stringCode: text,
  message: text,
  code: number,
});
export type VoucherApiErrorResponse = TypeOf<typeof VoucherApiErrorResponse>;

export const VoucherMerchantDto = model({ id: required(id), name: required(text), imageId: text });
export type VoucherMerchantDto = TypeOf<typeof VoucherMerchantDto>;

const productFields = {
  id: required(id),
  name: required(text),
  merchant: required(VoucherMerchantDto),
  imageId: text,
  price: required(decimal),
  /** What the merchant takes it for. */
  value: decimal,
  /** Counted from the purchase. */
  validDays: integer,
};

export const VoucherProductDto = model(productFields);
export type VoucherProductDto = TypeOf<typeof VoucherProductDto>;

const VoucherDetailDto = model({
  ...productFields,
  description: text,
  terms: listOf(text),
  related: listOf(VoucherProductDto),
});

const VoucherCategoryGroupDto = model({
  id: required(id),
  name: required(text),
  imageId: text,
  /** A few to begin with. */
  products: listOf(VoucherProductDto),
});

const VoucherPlaceDto = model({ name: required(text), address: required(text), openingHours: text });

const VoucherSearchTermDto = model({ id: required(id), term: required(text) });

/** A card or credit line of the customer. */
const VoucherPaymentMethodDto = model({
  accountNumber: required(text),
  name: required(text),
  available: required(decimal),
});

const VoucherPurchaseRequest = model({
  productId: required(id),
  accountNumber: required(text),
  /** As the customer has seen it: at another price nothing is bought. */
  price: required(decimal),
});

export const PurchasedVoucherDto = model({
  id: required(id),
  product: required(VoucherProductDto),
  /** Whoever knows it can use the voucher. */
  code: required(text),
  purchasedAt: required(dateTime),
  validTo: required(dateTime),
  isExpired: boolean,
});
export type PurchasedVoucherDto = TypeOf<typeof PurchasedVoucherDto>;

const isProposed = true;

/** `key` is what was searched for, in Base64. The back-end remembers it for the customer. */
const found = { key: text, page: required(integer), pageSize: required(integer) };

/** The vouchers' shop. A refusal has a `VoucherApiErrorResponse`. */
export const VoucherApi = defineApi('VoucherApi', 'tiro_api_zud', {
  getCategoryGroups: get('/v1/vouchers/category-groups', {
    isProposed,
    reply: listOf(VoucherCategoryGroupDto),
  }),
  getProducts: get('/v1/vouchers/products', {
    isProposed,
    query: { categoryGroupId: id, merchantId: id, sort: oneOf('newest', 'discountAmount'), ...found },
    reply: model({ totalCount: required(integer), items: required(listOf(VoucherProductDto)) }),
  }),
  getProduct: get('/v1/vouchers/products/{id}', { isProposed, reply: VoucherDetailDto }),
  getRedemptionPlaces: get('/v1/vouchers/products/{id}/redemption-places', {
    isProposed,
    reply: listOf(VoucherPlaceDto),
  }),
  getMerchants: get('/v1/vouchers/merchants', {
    isProposed,
    query: found,
    reply: model({ totalCount: required(integer), items: required(listOf(VoucherMerchantDto)) }),
  }),
  getSearchTerms: get('/v1/vouchers/search-terms', { isProposed, reply: listOf(VoucherSearchTermDto) }),
  deleteSearchTerms: del('/v1/vouchers/search-terms', { isProposed }),
  deleteSearchTerm: del('/v1/vouchers/search-terms/{id}', { isProposed }),
  getPaymentMethods: get('/v1/vouchers/payment-methods', {
    isProposed,
    reply: listOf(VoucherPaymentMethodDto),
  }),
  purchase: post('/v1/vouchers/purchases', {
    isProposed,
    body: VoucherPurchaseRequest,
    reply: PurchasedVoucherDto,
  }),
  getPurchases: get('/v1/vouchers/purchases', { isProposed, reply: listOf(PurchasedVoucherDto) }),
});
export type VoucherApi = ApiClient<typeof VoucherApi>;
