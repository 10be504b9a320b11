export { type AuthBloc, AuthBlocToken, AuthEvent, type AuthState } from './application/AuthBloc.ts';
export { AuthErrorResponse } from './domain/failures/AuthErrorResponse.ts';
export { AuthFailure } from './domain/failures/AuthFailure.ts';
export { SetPasswordFailure } from './domain/failures/SetPasswordFailure.ts';
export { SignUpFailure } from './domain/failures/SignUpFailure.ts';
export type {
  UserVerificationFailure,
  UserVerificationFailureType,
} from './domain/failures/UserVerificationFailure.ts';
export { VindarIdentifierPairingFailure } from './domain/failures/VindarIdentifierPairingFailure.ts';
export { AuthTokens, asRequestHeaderToken } from './domain/session/AuthTokens.ts';
export { getCuid, getPayload } from './domain/session/accessToken.ts';
export { IConnectUserRepository } from './domain/session/IConnectUserRepository.ts';
export { IdentityConfig } from './domain/session/IdentityConfig.ts';
export { IIdentityRepository } from './domain/session/IIdentityRepository.ts';
export { IPushRegistration } from './domain/session/IPushRegistration.ts';
export { ITokenManager } from './domain/session/ITokenManager.ts';
export type { LogoutReason } from './domain/session/LogoutReason.ts';
export type { RedirectTo } from './domain/session/RedirectTo.ts';
export type { PasswordSignUpCompleteResponse } from './domain/signUp/ITiroSignUpRepository.ts';
export { IUserBiometricRepository } from './domain/user/IUserBiometricRepository.ts';
export type { AccountStatus } from './domain/user/IUserRepository.ts';
export { SarvoAuth } from './SarvoAuth.ts';
