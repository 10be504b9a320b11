import { Platform } from 'react-native';

/** Spread into an animation's options: phones move things without JavaScript, browsers can't. */
export const nativeDriver = { useNativeDriver: Platform.OS !== 'web' } as const;
