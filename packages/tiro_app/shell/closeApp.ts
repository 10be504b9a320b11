import { reloadAppAsync } from 'expo';
import { BackHandler, Platform } from 'react-native';

/** Leaves the app. Apple's apps can't, and begin anew. */
export function closeApp(): void {
  if (Platform.OS === 'android') BackHandler.exitApp();
  else void reloadAppAsync();
}
