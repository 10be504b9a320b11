import { useContext } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';
import { useInsets } from 'sarvo_ui';
import { BarOverTabsContext, TabContext } from './TabContext.ts';

const least = 56 + (Platform.OS === 'ios' ? 48 : 24);
const barHeight = 60;

/** How much of the page's lower end lies under the main navigation bar, which stands above the phone's own buttons. */
export function useBarRoom(): number {
  const { bottom } = useInsets();
  const isTab = useContext(TabContext) !== undefined;
  const isUnderBar = useContext(BarOverTabsContext) && isTab;
  return isUnderBar ? Math.max(least, barHeight + bottom) : 0;
}

/** Keeps the end of a page clear of the main navigation bar, where there is one. */
export function BottomSpace() {
  return <View style={{ height: useBarRoom() }} />;
}

/** For the scroller of such a page: a browser stops short of the bar when it scrolls to what has the focus. */
export const useScrollsClearOfBar = () => ({ scrollPaddingBottom: useBarRoom() }) as ViewStyle;
