import type { ServiceLocator, Token } from 'sarvo_core';
import { HttpClient } from 'sarvo_http';
import type { ClientName } from './namedClients.ts';

interface Api extends Token<unknown> {
  over(client: HttpClient): unknown;
}

const isApi = (key: Token<unknown>): key is Api => 'over' in key;

/** Which HTTP client an API needs where it isn't "tiro_api_zud". */
const httpClients: Readonly<Record<string, ClientName>> = {
  AuthenticationApi: 'identity_api_zud',
  ChangeEmailApi: 'identity_api_zud',
  ChangePhoneNumberApi: 'identity_api_zud_authorized',
  EventForwarderApi: 'forwarder_zud',
  LocalizationApi: 'tiro_flag_controlled_base_url_zud',
  MessagingApi: 'mc_api_zud',
  OTPv2Api: 'mc_api_zud',
  TIROPasswordResetV2Api: 'identity_api_zud',
  TIROSignUpV5Api: 'identity_api_zud',
  TIROUnblockAccountApi: 'identity_api_zud',
  TIROUserForgotUsernameApi: 'identity_api_zud',
  TIROUserOtpPhoneVerificationV2Api: 'identity_api_zud',
  TIROUserSecondIdentifiersApi: 'identity_api_zud',
  TiroVindarIdentifierPairingControllerV2Api: 'identity_api_zud',
  TokenApi: 'identity_refresh_api_zud',
  UserApi: 'identity_api_zud',
  UsernameVerificationSessionApi: 'identity_api_zud',
  UsernameVerificationV2Api: 'identity_api_zud',
};

/**
 * Makes every API available that isn't registered by its own package. That happens when somebody asks for it,
 * so that no table of endpoints is loaded for it at start.
 */
export function registerApiClients(locator: ServiceLocator): void {
  locator.registerLate((key) => {
    if (!isApi(key)) return;
    const httpClient = httpClients[key.name] ?? 'tiro_api_zud';
    locator.registerLazySingleton(key, () => key.over(locator.get(HttpClient, httpClient)));
  });
}
