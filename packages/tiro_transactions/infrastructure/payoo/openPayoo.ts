import { NativeModules } from 'react-native';
import type { OpenPayoo } from './PayooOrder.ts';

interface PayooPlugin {
  initialize(settings: object): Promise<unknown>;
  navigate(order: object): Promise<unknown>;
}

/** A build without the SDK fails. */
export const openPayoo: OpenPayoo = async ({ serviceId, secretKey, settings }) => {
  const plugin = NativeModules['vn.payoo.plugin'] as PayooPlugin | undefined;
  if (!plugin) throw new Error('This build has no SDK of Payoo');
  await plugin.initialize({ merchantId: settings.payooMerchantId, secretKey, isDev: settings.payooIsDev });
  const answer = await plugin.navigate({ serviceId });
  return typeof answer === 'string' ? answer : undefined;
};
