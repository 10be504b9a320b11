import { Platform, type ScrollViewProps } from 'react-native';

/** Lets a horizontal list come to rest only where one of its items begins, `inset` behind the edge. */
export function snapping(itemWidth: number, inset = 0): ScrollViewProps {
  // In the browser a paging list rests at the start of each child, whatever its width.
  if (Platform.OS === 'web') {
    return { horizontal: true, pagingEnabled: true, style: { scrollPaddingLeft: inset } as object };
  }
  return {
    horizontal: true,
    snapToInterval: itemWidth,
    decelerationRate: 'fast',
    // However hard it is flung, it moves on by one.
    disableIntervalMomentum: true,
  };
}
