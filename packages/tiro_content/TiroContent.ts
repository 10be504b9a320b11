import { ChildPackage, type ServiceLocator } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { HomeEventsToken, IBlogSection } from 'tiro_home_core';
import { BlogSectionBloc } from './application/BlogSectionBloc.ts';
import { contentRoutes } from './routes.ts';

/** What the lender publishes: help, promotions, its blog, documents, and how to reach it. */
export class TiroContent extends ChildPackage {
  readonly name = 'TiroContent';
  readonly #insiderBaseUrl: string;

  /** `insiderBaseUrl` is where the portal for the lender's own staff stands. */
  constructor(insiderBaseUrl: string) {
    super();
    this.#insiderBaseUrl = insiderBaseUrl;
  }

  override get routes() {
    return contentRoutes(this.#insiderBaseUrl);
  }

  registerDependencies(locator: ServiceLocator): void {
    locator.registerLazySingleton(IBlogSection, () => {
      const bloc = new BlogSectionBloc(locator.get(HomeEventsToken), async () =>
        (await import('./infrastructure/loadBlogSection.ts')).loadBlogSection(locator),
      );
      return {
        bloc,
        async loadBlogSection() {
          const { blogSectionOf } = await import('./presentation/blog/BlogSection.tsx');
          await Messages.ready();
          return blogSectionOf(bloc);
        },
      };
    });
  }
}
