import { type ReactNode, useEffect, useState } from 'react';
import { Image, Pressable } from 'react-native';
import { imageAcceptHeader } from 'sarvo_ui';

interface MarkdownImageProps {
  readonly source: string;
  readonly label: string;
  /** Makes a link of it. */
  readonly onPress?: () => void;
  /** For one that can't be had. Others leave no gap. */
  readonly standIn?: ReactNode;
}

/** A picture of the network in its own size, or as wide as the text. */
export function MarkdownImage({ source, label, onPress, standIn = null }: MarkdownImageProps) {
  const [size, setSize] = useState<{ readonly width: number; readonly height: number }>();
  const [hasFailed, setHasFailed] = useState(false);
  const isFromNetwork = /^https?:/i.test(source);
  useEffect(() => {
    if (!isFromNetwork) return;
    let isCurrent = true;
    Image.getSize(
      source,
      (width, height) => isCurrent && setSize({ width, height }),
      () => isCurrent && setHasFailed(true),
    );
    return () => {
      isCurrent = false;
    };
  }, [source, isFromNetwork]);
  if (size === undefined) return hasFailed || !isFromNetwork ? standIn : null;
  const { width, height } = size;
  const isNamed = label !== '' && !onPress;
  const image = (
    <Image
      source={{ uri: source, headers: imageAcceptHeader }}
      accessible={isNamed}
      accessibilityLabel={isNamed ? label : ''}
      style={{ width: '100%', maxWidth: width, aspectRatio: width / height }}
    />
  );
  if (!onPress) return image;
  return (
    <Pressable role="link" aria-label={label} onPress={onPress} style={{ maxWidth: width }}>
      {image}
    </Pressable>
  );
}
