import { getPayload, ITokenManager } from 'sarvo_auth';
import type { ServiceLocator } from 'sarvo_core';
import { MarketSettings } from 'tiro_config';

/** Who pays, as the gateway is told. What the session doesn't say is left blank. */
export async function payerOf(di: ServiceLocator) {
  const tokens = await di.get(ITokenManager).getTokens();
  const claims = (tokens && getPayload(tokens)) ?? {};
  const read = (name: string, otherwise = '') => {
    const claim = claims[name];
    return typeof claim === 'string' ? claim : otherwise;
  };
  return {
    firstName: read('name'),
    // The gateway wants an address.
    email: read('email', di.get(MarketSettings).contact.email),
    phoneNumber: read('phone_number'),
    /** All others pay in the gateway's test environment. */
    isProduction: read('qzdaccesslevel') === 'Public',
  };
}
