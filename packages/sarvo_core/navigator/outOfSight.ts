import type { ViewStyle } from 'react-native';

/** For what fills its place and waits there unseen. */
export const outOfSight = (): ViewStyle => ({ display: 'none' });
