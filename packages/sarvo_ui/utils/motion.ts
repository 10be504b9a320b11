import { AccessibilityInfo } from 'react-native';

/** Whether the customer asked the device to keep things still. */
export const motion = { isReduced: false };

async function read(): Promise<void> {
  motion.isReduced = await AccessibilityInfo.isReduceMotionEnabled();
}

void read();
AccessibilityInfo.addEventListener('reduceMotionChanged', () => void read());
