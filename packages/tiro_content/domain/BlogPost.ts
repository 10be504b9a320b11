import type { DateTime } from 'sarvo_shared_core';

/** A post as lists show it. */
export interface BlogSectionPost {
  readonly id: string;
  readonly title: string;
  readonly updated?: DateTime | undefined;
  readonly imageUrl: string;
  /** Smaller, where there is one. */
  readonly thumbnailUrl: string;
}

export interface BlogPostDetails extends BlogSectionPost {
  /** Markdown. */
  readonly text: string;
  readonly isFavourite: boolean;
  readonly links: readonly { readonly url: string; readonly title: string }[];
  /** Addresses of videos. */
  readonly videos: readonly string[];
}
