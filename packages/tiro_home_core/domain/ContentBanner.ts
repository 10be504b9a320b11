import type { BlogpostImage } from './BlogpostImage.ts';

/** Where a banner stands. */
export type BannerCtaType = 'homepageMain' | 'homepageGame' | 'inAppNavigation' | 'homepagePosLoan';

export interface ContentBanner {
  readonly id?: string | undefined;
  /** What the image says, for those who don't see it. */
  readonly title?: string | undefined;
  readonly imageId?: string | undefined;
  readonly image: BlogpostImage;
  /** What a tap opens. */
  readonly link?: string | undefined;
  readonly ctaType: BannerCtaType;
}
