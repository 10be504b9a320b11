/*
 * Opens the gateway through the native module and passes on its answer if that is a string.
 */
import { NativeModules } from 'react-native';
import type { OpenPayU, PayUCall } from './PayU.ts';

interface PayUPlugin {
  makePayment(call: PayUCall): Promise<unknown>;
}

/** A build without the SDK fails. */
export const openPayU: OpenPayU = async (_, call) => {
  const plugin = NativeModules.payu as PayUPlugin | undefined;
  if (!plugin) throw new Error('This build has no SDK of PayU');
  // A rejected call becomes undefined, which payByGateway reports as unanswered: the customer may
  // have paid before it broke off. The throw above ends as notOpened instead.
  const answer = await plugin.makePayment(call).catch(() => undefined);
  return typeof answer === 'string' ? answer : undefined;
};
