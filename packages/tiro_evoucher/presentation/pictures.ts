import { asImage, picture, registerPictures } from 'sarvo_ui';

const packageName = 'tiro_evoucher';

const pictures = {
  shop: picture('gift', { hasGround: true }),
  choose: picture('bag', { hasGround: true }),
  order: picture('receipt', { hasGround: true }),
  claim: picture('tag', { hasGround: true }),
  merchant: picture('shop', { hasGround: true }),
  place: picture('house', { hasGround: true }),
  card: picture('card', { hasGround: true }),
  present: picture('phone', { hasGround: true }),
  noResults: picture('search', { hasGround: true }),
} as const;

const pathOf = (name: string) => `assets/icons/${name}.svg`;

registerPictures(
  packageName,
  Object.fromEntries(Object.entries(pictures).map(([name, markup]) => [pathOf(name), markup])),
);

export const drawn = (name: keyof typeof pictures, size: number) =>
  asImage(pathOf(name), { width: size, height: size, imagePackage: packageName });
