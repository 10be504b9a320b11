import { ChildPackage, lazyScreen, type ServiceLocator, sarvoRoute, type Translations } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { screens } from './screens.ts';

/** What the lender publishes: help, promotions, its blog, documents, and how to reach it. */
export class TiroContent extends ChildPackage {
  readonly name = 'TiroContent';

  override get routes() {
    return screens.map(([type, routeName, load]) =>
      sarvoRoute({ module: this.name, type, routeName, child: lazyScreen(load) }),
    );
  }

  registerDependencies(_locator: ServiceLocator): void {}

  override onNewTranslations({ language, forPackage }: Translations): void {
    Messages.deliver('tiro_content', language, forPackage('tiro_content'));
  }
}
