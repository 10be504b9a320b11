/*
 * Fetches the active banners for one place and adds image addresses to them. Each reply item
 * passes through `toBanner`, then `urlOf` looks up the address by the image's id.
 */
import { ImageServiceBase } from 'kub_platform';
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Failure, having, Logger, mapEach } from 'sarvo_shared_core';
import { BannerApi, type ContentBanner as BannerReply } from 'selfcareapi/banners';
import type { BannerCtaType, ContentBanner } from '../domain/ContentBanner.ts';

export function contentBannerRepository(di: ServiceLocator) {
  const api = di.get(BannerApi);
  const images = di.get(ImageServiceBase);
  const logger = di.get(Logger);
  // An image without an id, or one for which no address is found, gets an empty string, so `url`
  // is never undefined.
  const urlOf = ({ image }: ContentBanner) => images.getUrlFromId(image.id ?? null) ?? '';
  return {
    /** The banners for one place, with the addresses of their images. */
    getContentBanners: (ctaType: BannerCtaType) =>
      attempt(
        async (): Promise<readonly ContentBanner[]> => {
          // One page is requested, so banners beyond the first 20 are not fetched.
          const { items } = await api.contentActiveBannersGet({ page: 1, pageSize: 20, ctaType });
          const banners = mapEach(items, toBanner, logger);
          // Both levels are spread: the image keeps its other fields, and the mapped banner isn't
          // changed.
          return banners.map((banner) => ({ ...banner, image: { ...banner.image, url: urlOf(banner) } }));
        },
        {
          unexpected: Failure('unexpected'),
          logger,
          message: `Unexpected error in ${ctaType === 'homepageMain' ? 'daily deal' : 'banners'} repository`,
        },
      ),
  };
}

function toBanner(reply: BannerReply): ContentBanner {
  const banner = having(reply, 'image', 'ctaType');
  return { ...banner, imageId: banner.image.id };
}

export type ContentBannerRepository = ReturnType<typeof contentBannerRepository>;
