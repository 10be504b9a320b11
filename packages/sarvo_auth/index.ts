export { type AuthBloc, AuthBlocToken, AuthEvent, type AuthState } from './application/AuthBloc.ts';
export type { LogoutReason } from './domain/LogoutReason.ts';
export type { RedirectTo } from './domain/RedirectTo.ts';
export { L10nSarvoAuth } from './l10n/L10nSarvoAuth.ts';
export { SarvoAuth } from './SarvoAuth.ts';
