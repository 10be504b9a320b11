import { useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, Platform, View, type ViewProps } from 'react-native';
import { useIsOnTop } from 'sarvo_core';

interface LiveRegionProps extends ViewProps {
  /** What has appeared in it, in words; none when there is nothing to tell. */
  readonly text: string | undefined;
  /** It comes together with what it tells, which is drawn a moment later: nobody would hear of it otherwise. */
  readonly isNews?: boolean;
}

/**
 * Where something appears that everybody has to hear of. Draw it before there is anything in it: screen readers tell
 * what appears in a region that they know.
 */
export function LiveRegion({ text, isNews = false, children, ...view }: LiveRegionProps) {
  const [isKnown, setKnown] = useState(!isNews);
  useEffect(() => setKnown(true), []);
  const told = isKnown ? text : undefined;
  const last = useRef(told);
  const isInSight = useIsOnTop();
  useEffect(() => {
    // On a locked iPhone, others would hear it.
    if (!isInSight) return;
    // iPhones have no such regions.
    if (Platform.OS === 'ios' && told && told !== last.current)
      AccessibilityInfo.announceForAccessibility(told);
    last.current = told;
  }, [told, isInSight]);
  return (
    // Android makes no view of what only groups others, and TalkBack would not know the region.
    <View aria-live="polite" collapsable={false} {...view}>
      {isKnown && children}
    </View>
  );
}
