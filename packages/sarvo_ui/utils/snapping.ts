import { Platform, type ScrollViewProps } from 'react-native';

/** Lets a horizontal list come to rest only where one of its items begins. */
export function snapping(itemWidth: number): ScrollViewProps {
  // In the browser a paging list rests at the start of each child, whatever its width.
  if (Platform.OS === 'web') return { horizontal: true, pagingEnabled: true };
  return { horizontal: true, snapToInterval: itemWidth, decelerationRate: 'fast' };
}
