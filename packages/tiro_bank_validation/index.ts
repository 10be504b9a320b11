export { L10nTiroBankValidation } from './l10n/L10nTiroBankValidation.ts';
