/*
 * Names the pictures by what they mean here, so that a drawing can change in one place. The same
 * bag serves payLater and, in grey, noPayLater.
 */
import { drawnFrom, picture } from 'sarvo_ui';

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

export const drawn = drawnFrom(pictures);
