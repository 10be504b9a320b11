// What the other screens of the first start, and the settings, have in common with the choice of a language.
export { ConsentsBloc, ConsentsEvent } from './application/ConsentsBloc.ts';
export { L10nTiroOnboarding } from './l10n/L10nTiroOnboarding.ts';
export { LanguageTiles } from './presentation/LanguageTiles.tsx';
