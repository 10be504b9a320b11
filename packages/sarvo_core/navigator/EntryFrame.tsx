import { usePreventRemove } from '@react-navigation/native';
import { type ReactNode, useContext, useLayoutEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useLatest } from 'sarvo_bloc';
import type { NavigatorEntry } from './NavigatorEntry.ts';
import { EntryContext } from './useEntry.ts';
import { useIsNew } from './useIsNew';

interface EntryFrameProps {
  readonly entry: NavigatorEntry;
  /** Something stands above it. */
  readonly isCovered: boolean;
  readonly isHidden: boolean;
  readonly children: ReactNode;
}

/**
 * The phone's own stack draws transitions and keeps covered screens out of reach. This keeps the second tap of a
 * double one out of the screen that the first has brought up.
 */
export function EntryFrame({ isCovered, children }: EntryFrameProps) {
  useGuardedSwipe();
  const navigator = useContext(EntryContext)?.navigator;
  const isNew = useIsNew(isCovered);
  const wasCovered = useRef(isCovered);
  useLayoutEffect(() => {
    // The keyboard would lie over what has come, and take the first tap for itself.
    if (isCovered && !wasCovered.current) Keyboard.dismiss();
    wasCovered.current = isCovered;
  }, [isCovered]);
  return (
    // VoiceOver's gesture for "back" is the only way out of a sheet or a menu without choosing.
    <View collapsable={false} onAccessibilityEscape={() => navigator?.maybePop()} style={styles.entry}>
      {children}
      {isNew && <View onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

/** Whoever swipes back on an iPhone is asked what the arrow asks: the page slides back meanwhile. */
function useGuardedSwipe(): void {
  const context = useContext(EntryContext);
  const isGuarded = useLatest(context?.navigator.stack.changes, () => {
    if (context === null) return false;
    const { navigator, entry } = context;
    // One that has left our stack must leave the phone's.
    return entry.isPage && entry.isGuarded && navigator.stack.entries.includes(entry);
  });
  usePreventRemove(isGuarded, () => void context?.navigator.maybePop());
}

const styles = StyleSheet.create({ entry: { flex: 1 } });
