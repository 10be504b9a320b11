import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { doubleTapMilliseconds } from './doubleTap.ts';
import type { NavigatorEntry } from './NavigatorEntry.ts';

interface EntryFrameProps {
  readonly entry: NavigatorEntry;
  /** Something stands above it. */
  readonly isCovered: boolean;
  readonly children: ReactNode;
}

/**
 * The phone's own stack draws transitions and keeps covered screens out of reach. This keeps the second tap of a
 * double one out of the screen that the first has brought up.
 */
export function EntryFrame({ isCovered, children }: EntryFrameProps) {
  const [isShielded, setShielded] = useState(true);
  useEffect(() => {
    if (isCovered) return setShielded(true);
    const timer = setTimeout(() => setShielded(false), doubleTapMilliseconds);
    return () => clearTimeout(timer);
  }, [isCovered]);
  return (
    <>
      {children}
      {isShielded && <View onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} />}
    </>
  );
}
