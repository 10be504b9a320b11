import { asImage, picture, registerPictures } from 'sarvo_ui';
import { packageName } from '../products/pictures.ts';

const pictures = {
  netBanking: picture('bank'),
  debitCard: picture('card'),
  upi: picture('phone'),
  gateway: picture('shield'),
  paid: picture('receipt', { badge: 'check' }),
  notPaid: picture('receipt', { badge: 'cross' }),
  directDebit: picture('calendar', { badge: 'check', hasGround: true }),
} as const;

const pathOf = (name: string) => `assets/gateway/${name}.svg`;

registerPictures(
  packageName,
  Object.fromEntries(Object.entries(pictures).map(([name, markup]) => [pathOf(name), markup])),
);

export const drawn = (name: keyof typeof pictures, size: number) =>
  asImage(pathOf(name), { width: size, height: size, imagePackage: packageName });
