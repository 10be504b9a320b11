import { createContext, type ReactNode, useContext } from 'react';
import { type NativeScrollEvent, ScrollView, type ScrollViewProps } from 'react-native';
import { BottomSpace, useScrollsClearOfBar } from 'sarvo_ui_components';

/** Takes whether a tab is scrolled to its end, where no shadow of the navigation bar lies on it. */
export const ScrolledToEndContext = createContext<(isAtEnd: boolean) => void>(() => {});

interface TabScrollViewProps extends ScrollViewProps {
  readonly children: ReactNode;
}

/** The content of one of the main screen's tabs; its end stays clear of the navigation bar. */
export function TabScrollView({ children, onScroll, style, ...props }: TabScrollViewProps) {
  const clearOfBar = useScrollsClearOfBar();
  const reportEnd = useContext(ScrolledToEndContext);
  return (
    <ScrollView
      tabIndex={0}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      {...props}
      style={[clearOfBar, style]}
      onScroll={(event) => {
        reportEnd(isAtEnd(event.nativeEvent));
        onScroll?.(event);
      }}
    >
      {children}
      <BottomSpace />
    </ScrollView>
  );
}

const isAtEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height - layoutMeasurement.height - contentOffset.y < 4;
