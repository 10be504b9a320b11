import { Platform, View } from 'react-native';

/** Keeps the end of a tab's content clear of the main navigation bar. */
export function BottomSpace() {
  return <View style={{ height: 56 + (Platform.OS === 'ios' ? 48 : 24) }} />;
}
