/*
 * Fetches the active banners for one place, maps them to domain objects and gives each image its
 * address. Mapping and address lookup run inside the request handed to attempt, so an exception
 * there ends like a failed call.
 */
import type { ImageServiceBase } from 'kub_platform';
import type { Result } from 'neverthrow';
import { attempt } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { BannerApi } from 'selfcareapi/banners';
import { type BannerCtaType, type ContentBanner, ContentFailure } from 'tiro_domain';
import { ContentBannerMapper, mapEach } from 'tiro_mappers';

interface BannerServices {
  readonly api: BannerApi;
  readonly images: ImageServiceBase;
  readonly logger: Logger;
}

export class ContentBannerRepository {
  readonly #services: BannerServices;

  constructor(services: BannerServices) {
    this.#services = services;
  }

  /** The banners for one place, with the addresses of their images. */
  getContentBanners(ctaType: BannerCtaType): Promise<Result<readonly ContentBanner[], ContentFailure>> {
    const { api, images, logger } = this.#services;
    // An image without an id is looked up as null; where no address comes back, the url is an
    // empty string.
    const urlOf = ({ image }: ContentBanner) => images.getUrlFromId(image.id ?? null) ?? '';
    const request = async () => {
      // Asks for one page of 20 and no further one: with 25 active banners, 5 are not requested.
      const { items } = await api.contentActiveBannersGet({ page: 1, pageSize: 20, ctaType });
      const banners = mapEach(items, ContentBannerMapper.toDomain, logger);
      // The url stands after the spread, so it replaces one that the mapper may have set.
      return banners.map((banner) => ({ ...banner, image: { ...banner.image, url: urlOf(banner) } }));
    };
    const message = 'Unexpected error in banners repository';
    return attempt(request, { unexpected: ContentFailure.unexpected(), logger, message });
  }
}
