import {
  type ApiClient,
  boolean,
  defineApi,
  model,
  named,
  number,
  oneOf,
  post,
  required,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';

/** Tokens, and the user whom they stand for where the request asked for that. */
export const AuthResponse = model({
  idToken: named('id_token', text),
  accessToken: named('access_token', text),
  /** In seconds. */
  expiresIn: named('expires_in', number),
  tokenType: named('token_type', word),
  refreshToken: named('refresh_token', text),
  scope: word,
  id: text,
  email: text,
  phoneNumber: text,
  username: named('userName', text),
  accessLevel: word,
  signOnState: word,
  biometric: boolean,
});
export type AuthResponse = TypeOf<typeof AuthResponse>;

const GrantType = oneOf(
  'anonymous',
  'password',
  /** With the login id of a finished session. */
  'password_with_id',
  /** With the id of the customer whom the app knows already. */
  'password_with_user',
  'refresh_token',
);

export const TokenApi = defineApi('TokenApi', 'identity_refresh_api_zud', {
  connectTokenPost: post('/connect/token', {
    headers: { anonymousUserId: named('X-anonymous-user-id', text) },
    form: {
      clientId: named('client_id', required(text)),
      clientSecret: named('client_secret', required(text)),
      grantType: named('grant_type', required(GrantType)),
      scope: word,
      username: text,
      password: text,
      refreshToken: named('refresh_token', text),
      sessionId: named('session_id', text),
      deviceId: named('device_id', text),
      otpCode: named('otp_code', text),
      updateClaims: named('update_claims', required(boolean)),
      customLoginId: named('custom_login_id', text),
      biometrics: boolean,
      includeCurrentUser: required(boolean),
    },
    reply: AuthResponse,
  }),
});
export type TokenApi = ApiClient<typeof TokenApi>;
