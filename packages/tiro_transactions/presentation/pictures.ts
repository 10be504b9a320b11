import { asImage, picture, registerPictures } from 'sarvo_ui';

const packageName = 'tiro_transactions';

const pictures = {
  qrCode: picture('qrCode'),
  order: picture('receipt'),
  instalments: picture('calendar'),
  electricity: picture('bolt'),
  water: picture('drop'),
  topUp: picture('phone'),
  details: picture('pen'),
  method: picture('card'),
  done: picture('contract'),
  gateway: picture('shield'),
  merchant: picture('shop'),
  payLater: picture('bag'),
  noPayLater: picture('bag', { isGrey: true }),
} as const;

export type PictureName = keyof typeof pictures;

const pathOf = (name: string) => `assets/icons/${name}.svg`;

registerPictures(
  packageName,
  Object.fromEntries(Object.entries(pictures).map(([name, markup]) => [pathOf(name), markup])),
);

export const drawn = (name: PictureName, size: number) =>
  asImage(pathOf(name), { width: size, height: size, imagePackage: packageName });
