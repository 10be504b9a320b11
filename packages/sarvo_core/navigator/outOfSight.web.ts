import type { ViewStyle } from 'react-native';

/**
 * For what fills its place and waits there unseen. Browsers keep it laid out, and so it is back at once; only old ones
 * lay it out anew. It lies under what is shown in its place: unseen as it is, it would take the taps.
 */
export const outOfSight = (): ViewStyle =>
  CSS.supports('content-visibility', 'hidden')
    ? ({ contentVisibility: 'hidden', zIndex: -1 } as ViewStyle)
    : { display: 'none' };
