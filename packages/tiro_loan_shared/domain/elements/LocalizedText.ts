import { children, element, oneOf, text } from 'dynamic_forms';
import { formLanguage } from '../formLanguage.ts';

export class LocalizedTextItem extends element('localizedTextItem', {
  localeType: oneOf('LocaleType', ['english', 'vietnamese', 'hindi', 'indonesian']),
  text,
}) {}

/** A text with its translations. */
export class LocalizedText extends element('localizedText', {
  defaultText: text,
  localizations: children(LocalizedTextItem),
}) {
  /** In the app's language, if it is among them. */
  asLocalizedString(): string {
    const { localeType } = formLanguage();
    return this.localizations.find((it) => it.localeType === localeType)?.text ?? this.defaultText;
  }
}
