/*
 * Wraps its child in an area that listens for touches and lets a disc with a spinner follow the
 * finger from the top edge. usePull gives the distance pulled and calls refresh when the finger
 * lets go far enough; useRefresh says how long the disc stays after that.
 */
import { type CSSProperties, type ReactElement, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SarvoProgressIndicator, useColorTheme, useIsLowWindow } from 'sarvo_ui';
import { usePull } from './usePull.ts';
import { type RefreshProps, useRefresh } from './useRefresh.ts';

interface PullToRefreshProps extends RefreshProps {
  readonly children: ReactElement;
}

/** Browsers leave the gesture to the page. */
export function PullToRefresh(props: PullToRefreshProps) {
  const { grey2, white } = useColorTheme();
  const area = useRef<HTMLDivElement>(null);
  const { isRefreshing, refresh } = useRefresh(props);
  const pulled = usePull(area, props.enabled, refresh);
  // The browser's own pull loads the whole app anew. In a low window the page, which scrolls on to its bars, keeps it away.
  const overscrollBehaviorY = useIsLowWindow() ? 'auto' : 'contain';
  const isShown = props.enabled && (isRefreshing || pulled > 0);
  // The disc starts out of sight above the area, which clips it: 10 pulled puts it at -30, 64 at
  // 24. While refreshing it rests at 16.
  const top = isRefreshing ? 16 : pulled - discSize;
  return (
    <div ref={area} style={{ ...areaStyle, overscrollBehaviorY }}>
      {props.children}
      {isShown && (
        <View style={[styles.disc, { top, backgroundColor: grey2 }]}>
          <SarvoProgressIndicator width={20} height={20} strokeWidth={2} color={white} />
        </View>
      )}
    </div>
  );
}

const discSize = 40;

/**
 * The relative position makes the area the frame the disc is placed in, and minHeight 0 lets it
 * shrink below the height of its content so that the child can scroll.
 */
const areaStyle: CSSProperties = {
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minHeight: 0,
  overflow: 'hidden',
};

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    width: discSize,
    height: discSize,
    borderRadius: discSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
