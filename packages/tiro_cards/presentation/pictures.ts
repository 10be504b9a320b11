import { asImage, picture, registerPictures } from 'sarvo_ui';

const packageName = 'tiro_cards';

/** Whoever needs another adds its row. */
const pictures = {
  block: picture('card', { badge: 'cross', hasGround: true }),
  unblock: picture('lock', { badge: 'check', hasGround: true }),
  ecommerce: picture('shop', { hasGround: true }),
} as const;

export type PictureName = keyof typeof pictures;

const pathOf = (name: string) => `assets/icons/${name}.svg`;

registerPictures(
  packageName,
  Object.fromEntries(Object.entries(pictures).map(([name, markup]) => [pathOf(name), markup])),
);

export const drawn = (name: PictureName, size: number) =>
  asImage(pathOf(name), { width: size, height: size, imagePackage: packageName });
