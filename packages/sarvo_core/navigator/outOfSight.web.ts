import type { ViewStyle } from 'react-native';

/**
 * For what fills its place and waits there unseen. Browsers keep it laid out, and so it is back at once; only old ones
 * lay it out anew.
 */
export const outOfSight = (): ViewStyle =>
  CSS.supports('content-visibility', 'hidden')
    ? ({ contentVisibility: 'hidden' } as ViewStyle)
    : { display: 'none' };
