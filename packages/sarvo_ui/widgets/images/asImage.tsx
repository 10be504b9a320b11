import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import type { Color } from '../../themes/colors.ts';
import { SarvoShimmer } from '../progress/SarvoShimmer.tsx';
import { AssetSvgImage } from './AssetSvgImage.tsx';
import { findPicture, locateAsset } from './assets.ts';
import type { ImageFit } from './ImageFit.ts';
import { NetworkImage } from './NetworkImage.tsx';
import { NetworkSvgImage } from './NetworkSvgImage';

interface ImageOptions {
  readonly width?: number | undefined;
  readonly height?: number | undefined;
  readonly fit?: ImageFit | undefined;
  readonly color?: Color | undefined;
  /** Path of the picture shown while loading and on failure. */
  readonly placeholder?: string | undefined;
  /** Stands in for `placeholder`. */
  readonly precachedPlaceholderImage?: ReactNode;
  /** The package of an "assets/" path; otherwise the app itself. */
  readonly imagePackage?: string | undefined;
  /** Keeps a network picture on the device. */
  readonly cache?: boolean | undefined;
  /** Shimmers while there is nothing to show. */
  readonly showShimmer?: boolean | undefined;
  /** Leaves an empty surface, in place of the placeholder, when there is no source. */
  readonly hideMissing?: boolean | undefined;
  readonly label?: string | undefined;
  readonly testID?: string | undefined;
}

const defaultPlaceholder = 'packages/sarvo_ui/assets/images/placeholder.svg';

/** Draws a picture named by text: a web address, the path of one that came with the app, or nothing. */
export function asImage(source: string | undefined, options: ImageOptions = {}): ReactElement {
  const { width, height = 100, fit = 'contain', imagePackage, showShimmer, label, testID } = options;
  const shared = { width, height, fit, color: options.color, label, testID };

  if (source === undefined && showShimmer) return <ShimmerBox {...shared} />;
  if (source === undefined && options.hideMissing) return <EmptySurface />;

  const { placeholder = defaultPlaceholder, precachedPlaceholderImage } = options;
  const standIn = precachedPlaceholderImage ?? (
    <AssetSvgImage {...locateAsset(placeholder, imagePackage)} {...{ width, height, fit, testID }} />
  );
  if (source !== undefined && /^https?:/i.test(source)) {
    const Picture = source.includes('.svg') ? NetworkSvgImage : NetworkImage;
    const waiting = showShimmer ? <ShimmerBox width={width} height={height} /> : standIn;
    return <Picture key={source} uri={source} cache={options.cache} placeholder={waiting} {...shared} />;
  }
  if (source !== undefined && /^(assets|packages)\//i.test(source)) {
    const asset = locateAsset(source, imagePackage);
    if (findPicture(asset.package, asset.name)) return <AssetSvgImage {...asset} {...shared} />;
  }
  return <>{standIn}</>;
}

function EmptySurface() {
  return <View style={{ backgroundColor: useColorTheme().surface }} />;
}

interface ShimmerBoxProps {
  readonly width?: number | undefined;
  readonly height: number;
  readonly testID?: string | undefined;
}

function ShimmerBox({ width, height, testID }: ShimmerBoxProps) {
  const { white } = useColorTheme();
  return (
    <SarvoShimmer isLoading testID={testID}>
      <View style={{ width, height, backgroundColor: white }} />
    </SarvoShimmer>
  );
}
