/*
 * Runs the voucher shop: browsing and searching the catalogue, remembering search terms, and
 * buying with a card or credit line. The catalogue is shared and never written here; what differs
 * between customers is the state behind stateOf and the purchases on their accounts. Handlers pick
 * vouchers, then toProduct, toMerchant or toPurchased shapes them for the reply in the caller's
 * language. A purchase goes through find and purses first, and changes the state after all checks
 * have passed.
 */
import { randomInt } from 'node:crypto';
import { instantAt } from 'sarvo_shared_core/DateTime';
import { VoucherApi } from 'selfcareapi';
import { refusal } from '../../replies.ts';
import { now } from '../../World.ts';
import { type Caller, customer } from '../Caller.ts';
import { balance, cardData, isBlocked } from '../contracts/creditAccounts.ts';
import { pageOf } from '../paging.ts';
import { perCustomer } from '../perCustomer.ts';
import { serveApi } from '../serveApi.ts';
import { exactly } from '../values.ts';
import { categoryGroups, type Voucher, vouchers } from './catalogue.ts';

/**
 * Sent with each product and also used to work out expiry, so the promise and the check agree.
 */
const validDays = 30;
const day = 24 * 60 * 60_000;
const termsKept = 5;

const codes = { paymentFailed: 7, notAvailable: 19 } as const;
/**
 * The number sent always belongs to the name beside it, as it is looked up here. Conflicts are the
 * default; find asks for 404.
 */
const refuse = (stringCode: keyof typeof codes, status: 404 | 409 = 409) =>
  refusal(status, { stringCode, code: codes[stringCode] });

const inLanguageOf = ({ language }: Caller, [vietnamese, english]: readonly [string, string]) =>
  language.startsWith('en') ? english : vietnamese;

/** What the shop knows of a customer. The latest come first. */
interface VoucherState {
  readonly bought: {
    readonly id: string;
    readonly voucher: Voucher;
    readonly code: string;
    /**
     * In milliseconds, since validDays * day is added to it.
     */
    readonly at: number;
  }[];
  /** What was searched for. */
  readonly terms: { readonly id: string; readonly term: string }[];
}

/**
 * Starts empty for a customer. The handlers change these two arrays in place, with unshift, splice
 * and length, because the fields that hold them are readonly.
 */
const stateOf = perCustomer((): VoucherState => ({ bought: [], terms: [] }));

const toMerchant = ({ id, name, drawing }: Voucher['merchant']) => ({
  id,
  name,
  imageId: `voucher-${drawing}`,
});

/**
 * The picture is the merchant's, so all vouchers of one merchant look alike.
 */
const toProduct = (caller: Caller, { id, name, merchant, price, value }: Voucher) => ({
  id,
  name: inLanguageOf(caller, name),
  merchant: toMerchant(merchant),
  imageId: `voucher-${merchant.drawing}`,
  price: exactly(price),
  value: exactly(value),
  validDays,
});

/**
 * Catalogue ids are strings, so a number from a request is converted before comparing. The object
 * returned is the catalogue's own, which getProduct relies on when it leaves the voucher out of
 * its related ones.
 */
function find(id: string | number): Voucher {
  const found = vouchers.find((it) => it.id === String(id));
  if (!found) throw refuse('notAvailable', 404);
  return found;
}

/**
 * NFD splits a letter from its marks, which are then removed: "Phở" becomes "pho". The letter đ
 * has no such decomposition and is replaced by hand, so "Đà Nẵng" becomes "da nang".
 */
const plain = (text: string) =>
  text.normalize('NFD').replace(/\p{M}/gu, '').replaceAll('đ', 'd').replaceAll('Đ', 'D').toLowerCase();

/** People leave out marks as they type. */
const matching = (key: string | undefined) => {
  // Decoded once for all the texts to be tested. A missing or blank key becomes an empty string,
  // which every text includes, so nothing is filtered out.
  const wanted = plain(textOf(key));
  return (...texts: readonly string[]) => texts.some((text) => plain(text).includes(wanted));
};

/**
 * Search keys arrive as base64 of UTF-8 text.
 */
const textOf = (key = '') => Buffer.from(key, 'base64').toString().trim();

/**
 * Puts the term in front and drops earlier ones that it begins with, itself included: after "tr",
 * "trà" and "trà sữa" just the last remains, and a repeated term moves up instead of appearing
 * twice. Four others are kept beside it, which makes termsKept.
 */
function remember(caller: Caller, key: string | undefined): void {
  const term = textOf(key);
  if (term === '') return;
  const { terms } = stateOf(caller);
  // What was typed on the way to it is none of its own.
  const others = terms.filter((it) => !term.toLowerCase().startsWith(it.term.toLowerCase()));
  terms.splice(0, terms.length, { id: String(now(caller.world)), term }, ...others.slice(0, termsKept - 1));
}

/**
 * A share of the value, not a sum: a price of 85000 for a value of 100000 gives 0.15.
 */
const discount = ({ price, value }: Voucher) => 1 - price / value;

const accountNames = { creditCard: ['Thẻ Tarvel', 'Tarvel Card'], vastro: ['Vastro', 'Vastro'] } as const;

/** The cards and credit lines in use, with what is left on them. */
const purses = (caller: Caller) =>
  (customer(caller).accounts ?? []).flatMap((account) => {
    const { kind, accountNumber, limit, end } = account;
    // Accounts of other kinds, blocked ones and those with an end are left out, so they are
    // neither offered for payment nor accepted by purchase.
    if ((kind !== 'creditCard' && kind !== 'vastro') || isBlocked(caller, account) || end) return [];
    // Never negative: a limit of 10 million with 12 million spent leaves 0.
    const available = Math.max(0, limit - balance(caller, account).spent);
    // Customers know a card by its own number.
    const number = cardData(caller, account)?.maskedCardNumber ?? accountNumber;
    const name = `${inLanguageOf(caller, accountNames[kind])} •••• ${number.slice(-4)}`;
    return { account, name, available };
  });

/**
 * Expiry is worked out at each reading from the sandbox's clock, so moving that clock is enough to
 * expire a voucher. At exactly 30 days it is still valid.
 */
const toPurchased = (caller: Caller, { id, voucher, code, at }: VoucherState['bought'][number]) => ({
  id,
  product: toProduct(caller, voucher),
  code,
  purchasedAt: instantAt(at),
  validTo: instantAt(at + validDays * day),
  isExpired: now(caller.world) > at + validDays * day,
});

/** "4821 0937 5566": to be read out at a till. */
const newCode = () => Array.from({ length: 3 }, () => randomInt(1000, 10_000)).join(' ');

export const voucherRoutes = serveApi(VoucherApi, {
  getCategoryGroups: (_, caller) =>
    categoryGroups.map(({ id, name, drawing }) => ({
      id,
      name: inLanguageOf(caller, name),
      imageId: `vouchers-${drawing}`,
      products: vouchers
        .filter(({ groupId }) => groupId === id)
        .slice(0, 3)
        .map((it) => toProduct(caller, it)),
    })),
  getProducts({ categoryGroupId, merchantId, sort, key, ...page }, caller) {
    // Further pages repeat the same search, so the first one alone is remembered.
    if (page.page === 1) remember(caller, key);
    const matches = matching(key);
    const found = vouchers
      .filter(({ groupId }) => !categoryGroupId || groupId === categoryGroupId)
      .filter(({ merchant }) => !merchantId || merchant.id === merchantId)
      .filter(({ name, merchant }) => matches(...name, merchant.name));
    // The steepest discount comes first; with any other sort the catalogue's order stays.
    const sorted =
      sort === 'discountAmount' ? found.toSorted((one, other) => discount(other) - discount(one)) : found;
    return pageOf(
      sorted.map((it) => toProduct(caller, it)),
      page,
    );
  },
  getProduct({ id }, caller) {
    const voucher = find(id);
    const isEnglish = caller.language.startsWith('en');
    return {
      ...toProduct(caller, voucher),
      description: isEnglish
        ? `To be used at ${voucher.merchant.name}, in one purchase.`
        : `Dùng tại ${voucher.merchant.name}, trong một lần mua.`,
      terms: isEnglish
        ? ['No change is given.', 'Not to be combined with other offers.']
        : ['Không hoàn lại tiền thừa.', 'Không áp dụng cùng ưu đãi khác.'],
      related: vouchers
        .filter((it) => it.groupId === voucher.groupId && it !== voucher)
        .slice(0, 3)
        .map((it) => toProduct(caller, it)),
    };
  },
  getRedemptionPlaces: ({ id }) =>
    find(id).merchant.places.map(([name, address]) => ({ name, address, openingHours: '08:00 – 22:00' })),
  getMerchants({ key, ...page }) {
    const matches = matching(key);
    const merchants = categoryGroups.flatMap((group) => group.merchants);
    return pageOf(merchants.filter(({ name }) => matches(name)).map(toMerchant), page);
  },

  getSearchTerms: (_, caller) => stateOf(caller).terms,
  deleteSearchTerms(_, caller) {
    stateOf(caller).terms.length = 0;
  },
  deleteSearchTerm({ id }, caller) {
    const { terms } = stateOf(caller);
    // An id that is not there is passed over without a complaint.
    const index = terms.findIndex((it) => it.id === String(id));
    if (index >= 0) terms.splice(index, 1);
  },

  getPaymentMethods: (_, caller) =>
    purses(caller).map(({ account, name, available }) => ({
      accountNumber: account.accountNumber,
      name,
      available: exactly(available),
    })),
  purchase({ body: { productId, accountNumber, price } }, caller) {
    const voucher = find(productId);
    // The price that the customer was shown must still be the catalogue's; otherwise nothing is
    // charged.
    if (!price.equals(voucher.price)) throw refuse('notAvailable');
    // Looked up among the caller's own usable accounts, so an unknown, blocked or ended one fails
    // like one with too little left.
    const purse = purses(caller).find(({ account }) => account.accountNumber === accountNumber);
    if (!purse || purse.available < voucher.price) throw refuse('paymentFailed');
    const { price: amount, merchant } = voucher;
    const purchase = { daysAgo: 0, amount, title: 'Voucher', merchant: merchant.name };
    // Recorded on the account itself, newest first.
    purse.account.purchases = [purchase, ...purse.account.purchases];
    const { bought } = stateOf(caller);
    // Purchases are never removed here, so the count gives a fresh id: "1" for the first, "2" for
    // the next.
    const latest = { id: String(bought.length + 1), voucher, code: newCode(), at: now(caller.world) };
    bought.unshift(latest);
    return toPurchased(caller, latest);
  },
  getPurchases: (_, caller) => stateOf(caller).bought.map((it) => toPurchased(caller, it)),
});
