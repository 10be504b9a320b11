import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';
import { Platform } from 'react-native';

/** Keeps the window out of screenshots and of Android's list of open apps. */
export async function setSecureWindow(isSecure: boolean): Promise<void> {
  if (Platform.OS === 'android') await (isSecure ? preventScreenCaptureAsync() : allowScreenCaptureAsync());
}
