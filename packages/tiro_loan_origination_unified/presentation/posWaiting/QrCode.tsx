import encodeQR from 'qr';
import { SvgPicture } from 'sarvo_ui';

const size = 156;

export function QrCode({ data }: { readonly data: string }) {
  const markup = encodeQR(data, 'svg', { ecc: 'low', border: 2 });
  return <SvgPicture markup={markup} width={size} height={size} fit="contain" label="qr code" />;
}
