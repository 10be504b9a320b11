import { useEffect } from 'react';
import { AccessibilityInfo, Platform, View, type ViewProps } from 'react-native';

interface LiveRegionProps extends ViewProps {
  /** What has appeared in it, in words; none when there is nothing to tell. */
  readonly text: string | undefined;
}

/**
 * Where something appears that everybody has to hear of. Draw it before there is anything in it: screen readers tell
 * what appears in a region that they know.
 */
export function LiveRegion({ text, ...view }: LiveRegionProps) {
  useEffect(() => {
    // iPhones have no such regions.
    if (Platform.OS === 'ios' && text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
  return <View aria-live="polite" {...view} />;
}
