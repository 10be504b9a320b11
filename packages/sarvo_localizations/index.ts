export { LocalizationBloc, LocalizationBlocToken } from './application/LocalizationBloc.ts';
export { LocalizationEvent, type LocalizationState } from './application/LocalizationState.ts';
export { ILocalizationRepository } from './domain/ILocalizationRepository.ts';
export { LocaleInfo } from './domain/LocaleInfo.ts';
export type { LocalizationContent } from './domain/LocalizationContent.ts';
export { LocalizationFailure } from './domain/LocalizationFailure.ts';
export { SarvoLocalizationsProd } from './SarvoLocalizationsProd.ts';
