/*
 * Hides the differences between the providers behind one signature, so that a repository can pick
 * a call by method. Each function builds the body its endpoint wants, takes the field that opens
 * the provider out of the reply and returns it as `opening` beside the rest. Since the record is
 * keyed by `OnlineMethod`, a new method doesn't compile until it has a call here.
 */
import type { RepaymentTransactionCreateDto, VnRepaymentTxnApi } from 'selfcareapi/repaymentTransactions';
import type { OnlineMethod } from '../../domain/payment/providers.ts';
import type { RepaymentTransaction } from '../../domain/payment/RepaymentTransaction.ts';
import type { ReturnAddresses } from './ReturnAddresses.ts';

/**
 * `opening` may be undefined, and the caller has to check it. What it holds depends on the
 * provider: an address for some, a token for ZaloPay.
 */
type CreateCall = (
  api: VnRepaymentTxnApi,
  order: RepaymentTransactionCreateDto,
  back: ReturnAddresses,
) => Promise<{ readonly repaymentInfo?: RepaymentTransaction; readonly opening: string | undefined }>;

/** What each provider's call is given, and what its reply opens the provider with. */
export const createCalls: Readonly<Record<OnlineMethod, CreateCall>> = {
  async onepay(api, repaymentTransaction, back) {
    // Encoded here, so `back` has to hold the plain address; one already encoded would have its %
    // turned into %25.
    const body = { repaymentTransaction, returnUrl: encodeURIComponent(back.onepay) };
    const { paymentUrl, ...reply } = await api.createOnepayRepaymentTransaction({ body });
    return { ...reply, opening: paymentUrl };
  },
  async viettel(api, repaymentInfo, back) {
    const returnUrl = encodeURIComponent(back.viettel);
    // Cancelling leads to the same address as paying, so the address alone doesn't tell which of
    // the two happened.
    const body = { repaymentInfo, returnUrl, cancelUrl: returnUrl };
    const { paymentUrl, ...reply } = await api.createViettelRepaymentTransaction({ body });
    return { ...reply, opening: paymentUrl };
  },
  async momo(api, repaymentTransaction, back) {
    const body = { repaymentTransaction, callbackUrl: back.momo, client: back.momoClient };
    const { target, ...reply } = await api.createMomoRepaymentTransaction({ body });
    return { ...reply, opening: target };
  },
  async vnpay(api, { contractNumber, amount, currencyCode }) {
    // This body lists the fields of the order itself instead of nesting it. A missing amount
    // throws before anything is sent.
    if (!amount) throw new Error('A payment has an amount');
    const body = { contractNumber, amount, currencyCode };
    const { paymentUrl, ...reply } = await api.createVnpayRepaymentTransaction({ body });
    return { ...reply, opening: paymentUrl };
  },
  async shopee(api, repaymentInfo, back) {
    const body = { repaymentInfo, returnUrl: back.shopee };
    const { redirectUrl, ...reply } = await api.createShopeepayRepaymentTransaction({ body });
    return { ...reply, opening: redirectUrl };
  },
  // Takes no return address, since this request has no field for one.
  async zalo(api, repaymentInfo) {
    const { zpTransToken, ...reply } = await api.createZalopayRepaymentTransaction({
      body: { repaymentInfo },
    });
    return { ...reply, opening: zpTransToken };
  },
  async grabmoca(api, repaymentInfo, back) {
    // GrabMoca's entry in the return addresses is sent as `client`, not as a return address.
    const body = { repaymentInfo, client: back.grabmoca };
    const { request, ...reply } = await api.createMocaRepaymentTransaction({ body });
    return { ...reply, opening: request };
  },
};
