/*
 * Fetches the markup as text and keeps it in state; the placeholder holds the box until then, and
 * for good if the answer is an error.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import type { NetworkImageProps } from './NetworkImage.tsx';
import { SvgPicture } from './SvgPicture';
import { sizeOf, tint } from './svgMarkup.ts';

const headers = { Accept: 'image/svg+xml' };

/** A vector picture from the network; phones have to read its markup to draw it. */
export function NetworkSvgImage({
  uri,
  width,
  height,
  fit,
  color,
  placeholder,
  label,
  testID,
}: NetworkImageProps): ReactNode {
  const [markup, setMarkup] = useState<string>();
  useEffect(() => {
    const request = new AbortController();
    fetch(uri, { headers, signal: request.signal })
      .then((response) => (response.ok ? response.text() : undefined))
      .then(setMarkup)
      // The placeholder stays.
      .catch(() => {});
    // Runs when the address changes or the picture goes away. The rejection it causes ends in the
    // empty `catch`.
    return () => request.abort();
  }, [uri]);
  if (markup === undefined) return <View style={{ width, height }}>{placeholder}</View>;
  // Measured on the markup as it came: a `viewBox` of 40 by 20 at height 30 becomes 60 wide.
  const size = sizeOf(markup, { width, height });
  const drawn = color === undefined ? markup : tint(markup, color);
  return <SvgPicture markup={drawn} {...size} fit={fit} label={label} testID={testID} />;
}
