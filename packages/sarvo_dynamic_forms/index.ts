export { L10nSarvoDynamicForms } from './l10n/L10nSarvoDynamicForms.ts';
