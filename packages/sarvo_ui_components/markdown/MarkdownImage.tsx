import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { imageAcceptHeader } from 'sarvo_ui';

interface MarkdownImageProps {
  readonly source: string;
  readonly label: string;
}

/** A picture of the network in its own size, or as wide as the text. */
export function MarkdownImage({ source, label }: MarkdownImageProps) {
  const [size, setSize] = useState<{ readonly width: number; readonly height: number }>();
  const isFromNetwork = /^https?:/i.test(source);
  useEffect(() => {
    if (!isFromNetwork) return;
    let isCurrent = true;
    // One that can't be had leaves no gap.
    Image.getSize(
      source,
      (width, height) => isCurrent && setSize({ width, height }),
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [source, isFromNetwork]);
  if (size === undefined) return null;
  return (
    <Image
      source={{ uri: source, headers: imageAcceptHeader }}
      accessible={label !== ''}
      accessibilityLabel={label}
      style={{ width: '100%', maxWidth: size.width, aspectRatio: size.width / size.height }}
    />
  );
}
