import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';
import { Platform } from 'react-native';

let screens = 0;

/** Keeps the window out of screenshots, and of the picture that Android takes as the app leaves. Gives what ends that. */
export function keepOutOfPictures(): () => void {
  if (Platform.OS !== 'android') return () => {};
  screens++;
  // Each screen has its own, or the first that leaves would uncover the others.
  const key = `card ${screens}`;
  void preventScreenCaptureAsync(key);
  return () => void allowScreenCaptureAsync(key);
}
