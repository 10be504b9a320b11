import { type ReactNode, useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { Color } from '../../themes/colors.ts';
import { FadeIn } from './FadeIn';
import type { ImageFit } from './ImageFit.ts';

export interface NetworkImageProps {
  readonly uri: string;
  /** Follows from the picture's shape when left out. */
  readonly width?: number | undefined;
  readonly height: number;
  readonly fit: ImageFit;
  readonly color?: Color | undefined;
  /** Keeps the picture on the device for the next start. */
  readonly cache?: boolean | undefined;
  /** Stands in while the picture loads, and for good when it can't be had. */
  readonly placeholder?: ReactNode;
  readonly label?: string | undefined;
  readonly testID?: string | undefined;
}

/** Sent with every request for a picture. */
export const imageAcceptHeader = {
  accept: 'image/png,image/svg+xml,image/*;q=0.8,*/*;q=0.5',
  'user-agent': 'UA:Velmora;Media;',
};

/** Pictures that were shown since the app started are there at once, and fade in no more. */
const shown = new Set<string>();

const resizeModes = { contain: 'contain', cover: 'cover', fill: 'stretch', scaleDown: 'center' } as const;

/** Give it the address as `key`: another picture starts from its placeholder again. */
export function NetworkImage({
  uri,
  width,
  height,
  fit,
  color,
  cache,
  placeholder,
  label,
  testID,
}: NetworkImageProps) {
  const [isLoaded, setIsLoaded] = useState(() => shown.has(uri));
  const ownWidth = useOwnWidth(uri, height, width === undefined);
  return (
    <View style={{ width: width ?? ownWidth, height }} testID={testID}>
      {!isLoaded && placeholder}
      <FadeIn isShown={isLoaded}>
        <Image
          source={{ uri, headers: imageAcceptHeader, cache: cache ? 'force-cache' : 'default' }}
          resizeMode={resizeModes[fit]}
          tintColor={color}
          onLoad={() => {
            shown.add(uri);
            setIsLoaded(true);
          }}
          onError={() => setIsLoaded(false)}
          accessible={label !== undefined}
          accessibilityLabel={label}
          style={styles.picture}
        />
      </FadeIn>
    </View>
  );
}

function useOwnWidth(uri: string, height: number, isWanted: boolean): number | undefined {
  const [width, setWidth] = useState<number>();
  useEffect(() => {
    if (!isWanted) return;
    let isCurrent = true;
    const onSize = (ownWidth: number, ownHeight: number) => {
      if (isCurrent) setWidth((height * ownWidth) / ownHeight);
    };
    // Without a size the placeholder stays as it is.
    Image.getSize(uri, onSize, () => {});
    return () => {
      isCurrent = false;
    };
  }, [uri, height, isWanted]);
  return width;
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
