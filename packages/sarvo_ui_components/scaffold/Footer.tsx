import { useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { footers } from 'sarvo_ui';
import { useBarRoom } from './BottomSpace.tsx';
import { useIsInFront } from './TabContext.ts';

/** What stays at the bottom of a page. As long as the page is in front, messages stand above it. */
export function Footer(props: ViewProps) {
  const [height, setHeight] = useState(0);
  const isInFront = useIsInFront();
  // In a tab, it stands above the main navigation bar.
  const below = useBarRoom();
  const isThere = isInFront && height > 0;
  useEffect(() => (isThere ? footers.add(height + below) : undefined), [isThere, height, below]);
  return <View {...props} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} />;
}
