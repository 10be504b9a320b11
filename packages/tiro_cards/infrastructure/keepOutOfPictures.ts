import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';
import { Platform } from 'react-native';

const key = 'card';

/** Keeps the window out of screenshots, and of the picture that Android takes as the app leaves. Gives what ends that. */
export function keepOutOfPictures(): () => void {
  if (Platform.OS !== 'android') return () => {};
  void preventScreenCaptureAsync(key);
  return () => void allowScreenCaptureAsync(key);
}
