import { ChildPackage, type Translations } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';

/** Brings the texts of the values that several products share. */
export class TiroDomain extends ChildPackage {
  readonly name = 'TiroDomain';

  registerDependencies(): void {}

  override onNewTranslations(translations: Translations): void {
    Messages.deliver('tiro_domain', translations.language, translations.forPackage('tiro_domain'));
  }
}
