export { LocalizationBlocToken } from './application/LocalizationBloc.ts';
export { LocalizationEvent } from './application/LocalizationState.ts';
export { ILocalizationRepository } from './domain/ILocalizationRepository.ts';
export { LocaleInfo } from './domain/LocaleInfo.ts';
export { SarvoLocalizationsProd } from './SarvoLocalizationsProd.ts';
