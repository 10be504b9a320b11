import type { Result } from 'neverthrow';
import type { BannerCtaType, ContentBanner, ContentFailure } from 'tiro_domain';

export interface IContentBannerRepository {
  /** The banners for one place, with the addresses of their images. */
  getContentBanners(ctaType: BannerCtaType): Promise<Result<readonly ContentBanner[], ContentFailure>>;
}
