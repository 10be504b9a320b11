import { AccessibilityInfo, Platform } from 'react-native';

/** Whether the customer asked the device to keep things still, or to read them out. */
export const motion = { isReduced: false, isReadOut: false };

async function read(): Promise<void> {
  motion.isReduced = await AccessibilityInfo.isReduceMotionEnabled();
  // Browsers tell nobody.
  motion.isReadOut = Platform.OS !== 'web' && (await AccessibilityInfo.isScreenReaderEnabled());
}

void read();
AccessibilityInfo.addEventListener('reduceMotionChanged', () => void read());
if (Platform.OS !== 'web') AccessibilityInfo.addEventListener('screenReaderChanged', () => void read());
