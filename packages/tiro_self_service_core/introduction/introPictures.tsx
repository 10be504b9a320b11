/*
 * Registers a drawn motif for every introduction picture when the module loads, and draws pictures
 * by their asset path.
 */
import { AssetSvgImage, type Motif, picture, registerPictures } from 'sarvo_ui';
import { packageName } from '../products/pictures.ts';

const motifs = {
  mobile_prepaid: 'phone',
  merchant: 'shop',
  electric_bill: 'bolt',
  transaction_icon: 'clock',
  documents: 'document',
  qr: 'qrCode',
  faq: 'chat',
  contract: 'contract',
  lumar_graph_image: 'cash',
  repayment: 'wallet',
  home_theatre: 'television',
} as const satisfies Record<string, Motif>;

export type IntroPicture = keyof typeof motifs;

/**
 * Registering and drawing both build the path here, so they can't drift apart: 'qr' is
 * 'assets/icons/qr.svg' in both, and its motif is 'qrCode'.
 */
const pathOf = (name: string) => `assets/icons/${name}.svg`;

registerPictures(
  packageName,
  Object.fromEntries(Object.entries(motifs).map(([name, motif]) => [pathOf(name), picture(motif)])),
);

/** A picture of an introduction: `introPicture('qr', 32)`. */
export const introPicture = (name: IntroPicture, size: number) => (
  <AssetSvgImage package={packageName} name={pathOf(name)} width={size} height={size} />
);
