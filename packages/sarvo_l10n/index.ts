export { accessor, type Text, type TextKey } from './accessor.ts';
export { type LocaleName, languageTag, locales } from './locales.ts';
export { Messages } from './Messages.ts';
export { memberName } from './PackageTexts.ts';
export { useL10n } from './useL10n.ts';
