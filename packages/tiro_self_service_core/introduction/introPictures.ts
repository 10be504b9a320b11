/*
 * Maps the names of introduction pictures to drawn motifs. IntroPicture comes from the map's keys,
 * so a name without a picture does not compile.
 */
import { drawnFrom, picture } from 'sarvo_ui';

const pictures = {
  mobile_prepaid: picture('phone'),
  merchant: picture('shop'),
  electric_bill: picture('bolt'),
  transaction_icon: picture('clock'),
  documents: picture('document'),
  qr: picture('qrCode'),
  faq: picture('chat'),
  contract: picture('contract'),
  lumar_graph_image: picture('cash'),
  repayment: picture('wallet'),
  home_theatre: picture('television'),
} as const;

export type IntroPicture = keyof typeof pictures;

/** A picture of an introduction: `introPicture('qr', 32)`. */
export const introPicture = drawnFrom(pictures);
