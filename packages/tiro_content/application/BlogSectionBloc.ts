import { merge } from 'rxjs';
import { Cubit } from 'sarvo_bloc';
import { Messages } from 'sarvo_l10n';
import type { BlogSectionState, HomeEvents } from 'tiro_home_core';
import type { BlogSectionPost } from '../domain/BlogPost.ts';

export interface BlogSectionPosts {
  readonly latest: readonly BlogSectionPost[];
  readonly financialLiteracy: readonly BlogSectionPost[];
}

class LatestPosts extends Cubit<readonly BlogSectionPost[]> {
  show(posts: readonly BlogSectionPost[]): void {
    this.emit(posts);
  }
}

/** Posts for the dashboard. They load when home opens or is refreshed; until then the old ones stay. */
export class BlogSectionBloc extends Cubit<BlogSectionState> {
  readonly latest = new LatestPosts([]);
  readonly #load: () => Promise<BlogSectionPosts | undefined>;
  #isRunning = false;
  /** The language of the posts; none where they could not be had. */
  #locale: string | undefined;

  constructor(events: HomeEvents, load: () => Promise<BlogSectionPosts | undefined>) {
    super({ isLoading: true, hasError: false, financialLiteracyBlogPosts: [] });
    this.#load = load;
    merge(events.opened, events.refreshed).subscribe(() => void this.#reload());
    events.returned.subscribe(() => {
      if (this.#locale !== Messages.locale) void this.#reload();
    });
  }

  async #reload(): Promise<void> {
    if (this.#isRunning) return;
    this.#isRunning = true;
    this.#locale = Messages.locale;
    const posts = await this.#load().catch(() => undefined);
    this.#isRunning = false;
    // The customer has chosen another language meanwhile.
    if (this.#locale !== Messages.locale) return this.#reload();
    if (posts === undefined) {
      this.#locale = undefined;
      return this.emit({ ...this.state, isLoading: false, hasError: true });
    }
    this.latest.show(posts.latest);
    this.emit({
      isLoading: false,
      hasError: false,
      financialLiteracyBlogPosts: posts.financialLiteracy.map(({ imageUrl: url, ...post }) => ({
        ...post,
        image: { url },
      })),
    });
  }
}
