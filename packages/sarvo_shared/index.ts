export { consoleOutput, SarvoLogger } from './infrastructure/SarvoLogger.ts';
export { L10nSarvoShared } from './l10n/L10nSarvoShared.ts';
export { SarvoSharedProd } from './SarvoSharedProd.ts';
