/*
 * Opens Payoo's SDK where the app runs natively: it is set up first, then shown, and its answer is
 * handed back as it is.
 */
import { NativeModules } from 'react-native';
import type { OpenPayoo } from './PayooOrder.ts';

interface PayooPlugin {
  initialize(settings: object): Promise<unknown>;
  navigate(order: object): Promise<unknown>;
}

/** A build without the SDK fails. */
export const openPayoo: OpenPayoo = async ({ serviceId, secretKey, settings, onOpened }) => {
  const plugin = NativeModules['vn.payoo.plugin'] as PayooPlugin | undefined;
  if (!plugin) throw new Error('This build has no SDK of Payoo');
  await plugin.initialize({ merchantId: settings.payooMerchantId, secretKey, isDev: settings.payooIsDev });
  // Must come between the two calls. If the setup fails, nothing can have been paid and pay
  // reports an error; if the screens break off, the payment may have gone through.
  onOpened();
  const answer = await plugin.navigate({ serviceId });
  return typeof answer === 'string' ? answer : undefined;
};

/** In milliseconds. The SDK ends with the app. */
export const longestAbsence = 0;
