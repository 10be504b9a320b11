import { filter, merge } from 'rxjs';
import { Cubit } from 'sarvo_bloc';
import { CustomerRequest } from 'sarvo_shared_core';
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
  readonly #request = new CustomerRequest();

  constructor(events: HomeEvents, load: () => Promise<BlogSectionPosts | undefined>) {
    super({ isLoading: true, hasError: false, financialLiteracyBlogPosts: [] });
    this.#load = load;
    const missed = events.returned.pipe(filter(() => this.state.hasError));
    merge(events.opened, events.refreshed, missed)
      .pipe(filter(() => !this.#request.isRunning))
      .subscribe(() => this.#reload());
    events.languageChanged.subscribe(() => this.#reload());
  }

  #reload(): void {
    this.#request.start(
      () => this.#load().catch(() => undefined),
      (posts) => this.#show(posts),
    );
  }

  #show(posts: BlogSectionPosts | undefined): void {
    if (posts === undefined) {
      this.emit({ ...this.state, isLoading: false, hasError: true });
      return;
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
