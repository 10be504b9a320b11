import { asImage, picture, registerPictures } from 'sarvo_ui';

const imagePackage = 'tiro_bank_validation';
const pictures = { bank_icon: picture('bank'), error_alert: picture('document', { badge: 'cross' }) };
const pathOf = (name: string) => `assets/svg/${name}.svg`;

registerPictures(
  imagePackage,
  Object.fromEntries(Object.entries(pictures).map(([name, markup]) => [pathOf(name), markup])),
);

export const drawn = (name: keyof typeof pictures, size: number) =>
  asImage(pathOf(name), { width: size, height: size, imagePackage });
