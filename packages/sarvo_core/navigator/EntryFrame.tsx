import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { NavigatorEntry } from './NavigatorEntry.ts';
import { useIsNew } from './useIsNew.ts';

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
  const isNew = useIsNew(isCovered);
  const wasCovered = useRef(isCovered);
  useLayoutEffect(() => {
    // The keyboard would lie over what has come, and take the first tap for itself.
    if (isCovered && !wasCovered.current) Keyboard.dismiss();
    wasCovered.current = isCovered;
  }, [isCovered]);
  return (
    <>
      {children}
      {isNew && <View onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} />}
    </>
  );
}
