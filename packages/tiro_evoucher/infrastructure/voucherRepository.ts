import { ImageServiceBase } from 'kub_platform';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, attemptOnce, errorBody, type HttpError, isJsonObject, type Unanswered } from 'sarvo_http';
import { epochMilliseconds, Failure, Logger, toBase64 } from 'sarvo_shared_core';
import {
  type PurchasedVoucherDto,
  VoucherApi,
  VoucherApiErrorResponse,
  type VoucherMerchantDto,
  type VoucherProductDto,
} from 'selfcareapi/vouchers';
import type {
  EVoucherFilter,
  EVoucherMerchant,
  EVoucherProduct,
  EVoucherPurchased,
} from '../domain/EVoucher.ts';
import { type EVoucherFailure, toVoucherFailure } from '../domain/EVoucherFailure.ts';

const pageSize = 10;

/** Any letters, in the form that the back-end searches for. */
const toKey = (text = '') => (text === '' ? undefined : toBase64(new TextEncoder().encode(text)));

function codeOf(error: HttpError) {
  const body = errorBody(error);
  return isJsonObject(body) ? VoucherApiErrorResponse.fromJson(body).code : undefined;
}

/** Only the body tells what went wrong, whatever the status. */
const toFailure = (error: HttpError): EVoucherFailure => toVoucherFailure(Number(codeOf(error)));

/** The codes by which the service turns an order away that it can't read, or not tell who sends it. */
const refusals: readonly number[] = [400, 401];

/** A service that broke down, or says what nobody knows, may have got as far as charging the customer. */
function toOrderFailure(error: HttpError): EVoucherFailure | Unanswered {
  const failure = toFailure(error);
  const code = codeOf(error);
  const isKnown = failure.case !== 'serviceFailed' && failure.case !== 'unexpected';
  // Without a code, the order never got as far as the service: there were too many, for instance.
  const isRefusal = isKnown || code === undefined || refusals.includes(Math.trunc(Number(code)));
  return isRefusal ? failure : Failure('unanswered');
}

/** The vouchers' shop, and what the customer has bought there. */
export function voucherRepository(di: ServiceLocator) {
  const api = di.get(VoucherApi);
  const images = di.get(ImageServiceBase);
  const expectations = {
    unexpected: Failure('unexpected') as EVoucherFailure,
    onHttpError: toFailure,
    logger: di.get(Logger),
    message: 'Unexpected error in voucher repository',
  };
  const ask = <T>(call: () => Promise<T>) => attempt(call, expectations);

  const urlOf = (imageId: string | undefined) => images.getUrlFromId(imageId ?? null) ?? '';
  const toMerchant = ({ id, name, imageId }: VoucherMerchantDto): EVoucherMerchant => ({
    id,
    name,
    imageUrl: urlOf(imageId),
  });
  const toProduct = ({ imageId, merchant, ...product }: VoucherProductDto): EVoucherProduct => ({
    ...product,
    merchant: toMerchant(merchant),
    imageUrl: urlOf(imageId),
  });
  const toPurchased = ({
    product,
    isExpired = false,
    ...voucher
  }: PurchasedVoucherDto): EVoucherPurchased => ({
    ...voucher,
    product: toProduct(product),
    isExpired,
  });

  /** The latest first, in whatever order the lender lists them. */
  const retrievePurchasedVoucherTransactions = () =>
    ask(async () =>
      (await api.getPurchases())
        .map(toPurchased)
        .sort((one, other) => epochMilliseconds(other.purchasedAt) - epochMilliseconds(one.purchasedAt)),
    );

  return {
    retrieveVoucherCategoryGroup: () =>
      ask(async () =>
        (await api.getCategoryGroups()).map(({ id, name, imageId, products = [] }) => ({
          id,
          name,
          imageUrl: urlOf(imageId),
          products: products.map(toProduct),
        })),
      ),
    retrieveVoucherProducts: ({ text, ...filter }: EVoucherFilter, page: number) =>
      ask(async () => {
        const { totalCount, items } = await api.getProducts({ ...filter, key: toKey(text), page, pageSize });
        return { totalCount, items: items.map(toProduct) };
      }),
    retrieveMerchants: (text: string | undefined, page: number) =>
      ask(async () => {
        const { totalCount, items } = await api.getMerchants({ key: toKey(text), page, pageSize });
        return { totalCount, items: items.map(toMerchant) };
      }),
    retrieveVoucherDetail: (id: string) =>
      ask(async () => {
        const { description = '', terms = [], related = [], ...product } = await api.getProduct({ id });
        return { ...toProduct(product), description, terms, related: related.map(toProduct) };
      }),
    retrieveRedemptionPlaces: (id: string) => ask(() => api.getRedemptionPlaces({ id })),

    getSearchHistoryTerms: () => ask(() => api.getSearchTerms()),
    deleteUserHistory: () => ask(() => api.deleteSearchTerms()),
    deleteHistoryById: (id: string) => ask(() => api.deleteSearchTerm({ id })),

    retrievePaymentMethods: () => ask(() => api.getPaymentMethods()),
    /** To be sent by `once`. */
    purchase: ({ id, price }: EVoucherProduct, accountNumber: string) =>
      attemptOnce<EVoucherPurchased, EVoucherFailure | Unanswered>(
        async () => toPurchased(await api.purchase({ body: { productId: id, accountNumber, price } })),
        { ...expectations, onHttpError: toOrderFailure },
      ),
    retrievePurchasedVoucherTransactions,
    /** The customer's vouchers of this kind, the latest first. Nothing where they could not be had. */
    async findPurchases(id: string): Promise<readonly EVoucherPurchased[] | undefined> {
      const bought = await retrievePurchasedVoucherTransactions();
      return bought.unwrapOr(undefined)?.filter(({ product }) => product.id === id);
    },
  };
}

export type VoucherRepository = ReturnType<typeof voucherRepository>;
