import { Platform, View, type ViewStyle } from 'react-native';

const height = 56 + (Platform.OS === 'ios' ? 48 : 24);

/** Keeps the end of a tab's content clear of the main navigation bar. */
export function BottomSpace() {
  return <View style={{ height }} />;
}

/** For the scroller of such a tab: a browser stops short of the bar when it scrolls to what has the focus. */
export const scrollsClearOfBar = { scrollPaddingBottom: height } as ViewStyle;
