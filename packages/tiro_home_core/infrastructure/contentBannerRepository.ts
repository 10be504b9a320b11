import { ImageServiceBase } from 'kub_platform';
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';
import { BannerApi } from 'selfcareapi/banners';
import { type BannerCtaType, type ContentBanner, ContentFailure } from 'tiro_domain';
import { ContentBannerMapper, mapEach } from 'tiro_mappers';

export function contentBannerRepository(di: ServiceLocator) {
  const api = di.get(BannerApi);
  const images = di.get(ImageServiceBase);
  const logger = di.get(Logger);
  const urlOf = ({ image }: ContentBanner) => images.getUrlFromId(image.id ?? null) ?? '';
  return {
    /** The banners for one place, with the addresses of their images. */
    getContentBanners: (ctaType: BannerCtaType) =>
      attempt<readonly ContentBanner[], ContentFailure>(
        async () => {
          const { items } = await api.contentActiveBannersGet({ page: 1, pageSize: 20, ctaType });
          const banners = mapEach(items, ContentBannerMapper.toDomain, logger);
          return banners.map((banner) => ({ ...banner, image: { ...banner.image, url: urlOf(banner) } }));
        },
        {
          unexpected: ContentFailure.unexpected(),
          logger,
          message: 'Unexpected error in banners repository',
        },
      ),
  };
}
export type ContentBannerRepository = ReturnType<typeof contentBannerRepository>;
