import type { ReactElement } from 'react';
import { SvgPicture } from './SvgPicture';

/** For pictures that nobody else names: after `const drawn = drawnFrom({ shop: picture('shop') })`, `drawn('shop', 32)` draws one. */
export const drawnFrom =
  <Name extends string>(pictures: Readonly<Record<Name, string>>) =>
  (name: Name, width: number, height = width): ReactElement => (
    <SvgPicture markup={pictures[name]} width={width} height={height} fit="contain" />
  );
