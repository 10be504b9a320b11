export { accessor, type Text } from './accessor.ts';
export { findLocale, type LocaleName, languageTag, locales } from './locales.ts';
export { Messages } from './Messages.ts';
export { useL10n } from './useL10n.ts';
