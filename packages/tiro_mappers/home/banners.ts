/*
 * Maps a banner reply to its domain value, image included.
 */
import type { ContentBanner as BannerReply } from 'selfcareapi/banners';
import type { Image } from 'selfcareapi/images';
import type { BlogpostImage, ContentBanner } from 'tiro_domain';
import { mapper } from '../mapping/mapper.ts';
import { copy, required } from '../mapping/rules.ts';

const bannerImage = mapper<Image, BlogpostImage>({ id: copy, url: copy, tags: copy });

export const ContentBannerMapper = mapper<BannerReply, ContentBanner>({
  id: copy,
  title: copy,
  imageId: ({ image }) => image?.id,
  // A banner without an image fails here, though `imageId` above tolerates the absence, so a
  // mapped banner has its image.
  image: (reply, field) => bannerImage.toDomain(required(reply, field)),
  link: copy,
  ctaType: required,
});
