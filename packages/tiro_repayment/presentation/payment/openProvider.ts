/*
 * Hands an order over to its provider in the way its method needs: a page inside the app, a
 * launched link or a native SDK. A table maps each method to a hand-over with a common signature,
 * so `openProvider` merely looks one up and sorts its failures. `openingToken` serves as page
 * address, link, token or request, depending on the method.
 */
import { KubPlatform } from 'kub_platform';
import type { OnlineMethod } from '../../domain/payment/providers.ts';
import { paymentRepository } from '../../infrastructure/payment/paymentRepository.ts';
import { isNotOpened, nativeSdk } from '../../infrastructure/sdks/nativeSdk.ts';
import { payWithGrabMoca } from '../../infrastructure/sdks/payWithGrabMoca.ts';
import { payWithVnPay } from '../../infrastructure/sdks/payWithVnPay.ts';
import { payWithZaloPay } from '../../infrastructure/sdks/payWithZaloPay.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import type { HandOver } from './HandOver.ts';
import { openProviderPage } from './openProviderPage.ts';

const { os } = KubPlatform;

/**
 * Launching brings no answer from the provider: `undefined` says just that the link was opened,
 * `notOpened` that it was not.
 */
const openApp: HandOver = async (_, { openingToken }) =>
  (await KubPlatform.launchUrl(openingToken)) ? undefined : 'notOpened';

/**
 * The `Record` over `OnlineMethod` makes the compiler demand an entry when a method is added.
 */
const handOvers: Readonly<Record<OnlineMethod, HandOver>> = {
  onepay: openProviderPage,
  viettel: openProviderPage,
  momo: openApp,
  shopee: openApp,
  zalo: (_, { settings, isInsider, openingToken }) =>
    payWithZaloPay(nativeSdk('zalopay'), {
      settings: settings.zaloPay,
      isSandBox: isInsider,
      os,
      token: openingToken,
    }),
  vnpay: (_, { settings, isInsider, openingToken }) =>
    payWithVnPay(nativeSdk('vnpay'), {
      settings: settings.vnPay,
      isSandBox: isInsider,
      os,
      paymentUrl: openingToken,
      appBackAlert: L10nTiroRepayment.repaymentVnpayAppBackAlert,
    }),
  grabmoca: ({ di }, { settings, isInsider, openingToken, transactionId }) =>
    payWithGrabMoca(nativeSdk('grabmoca'), {
      settings: settings.grabmoca[isInsider ? 'staging' : 'prod'],
      os,
      request: openingToken,
      // Stored under the transaction's id; the caller gets a plain boolean for success in place of
      // the result object.
      storeVerifier: async (verifier) =>
        (await paymentRepository(di).updateCodeVerifier(transactionId, verifier)).isOk(),
    }),
};

export const openProvider: HandOver = (core, order) =>
  handOvers[order.method](core, order).catch((error) => {
    // Anything else is thrown on, since the provider may already have been reached and the payment
    // must not pass for unopened.
    if (isNotOpened(error)) return 'notOpened';
    throw error;
  });
