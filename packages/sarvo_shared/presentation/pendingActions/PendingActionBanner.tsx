/*
 * Shows the pending actions on the home screen in a shape chosen by their number: exactly one
 * becomes a card with a header and the item, any other number the header strip alone. The same
 * pinned flag and duration go to the header, the card's shape and the folding body, so that they
 * move together. A press anywhere calls `onTap` without naming an action.
 */
import { Animated, Pressable, StyleSheet } from 'react-native';
import type { PendingActionModel } from 'sarvo_shared_core';
import { AnimatedClipRect, AppearAnimation, radius, spacing, useColorTheme } from 'sarvo_ui';
import { PendingActionItem } from './PendingActionItem.tsx';
import { PendingActionsHeader } from './PendingActionsHeader.tsx';
import { usePin } from './usePin.ts';

interface PendingActionBannerProps {
  /**
   * Chooses the shape without a look at `item`, which is drawn only when this is 1. A count of 0
   * still draws the strip, with a 0 in its circle, so leaving out an empty banner is up to the
   * caller.
   */
  readonly count: number;
  /** The first action. */
  readonly item: PendingActionModel;
  readonly onTap: () => void;
  /** It sticks under the app bar while the home screen is scrolled. */
  readonly pinned: boolean;
  readonly animationDuration: number;
  /**
   * Read only for a single action; the strip for several appears without this animation.
   */
  readonly appearAnimation: boolean;
}

/** On the home screen: one action as a card, several as a strip with their number. */
export function PendingActionBanner({ appearAnimation, ...banner }: PendingActionBannerProps) {
  const { count, onTap, pinned, animationDuration } = banner;
  if (count !== 1) {
    return (
      <Pressable role="button" onPress={onTap} testID="__multiplePendingAction__">
        <PendingActionsHeader {...{ count, pinned, animationDuration }} isOnCard={false} />
      </Pressable>
    );
  }
  const card = <PendingActionCard {...banner} />;
  // Changing the flag while the card is shown changes the type of the outer element, so React
  // mounts the card anew and its pin animation starts over.
  return appearAnimation ? <AppearAnimation>{card}</AppearAnimation> : card;
}

/** Folds to its header where it sticks. */
function PendingActionCard({
  item,
  onTap,
  pinned,
  animationDuration,
}: Omit<PendingActionBannerProps, 'count' | 'appearAnimation'>) {
  const { white } = useColorTheme();
  const between = usePin(pinned, animationDuration);
  // While pinning, the side margins run from 12 to 0, the vertical ones from 6 to 0 and the
  // corners to square, so the card ends edge to edge. Unpinning runs the same way back.
  const shape = {
    borderRadius: between(radius.m, 0),
    marginHorizontal: between(12, 0),
    marginVertical: between(6, 0),
  };
  // The item's opacity and the clip around it follow the same flag and duration, so the text fades
  // while its space closes and only the header is left.
  return (
    <Pressable role="button" onPress={onTap} testID="__singlePendingAction__">
      <Animated.View style={[styles.card, { backgroundColor: white }, shape]}>
        <PendingActionsHeader {...{ pinned, animationDuration }} count={1} isOnCard />
        <AnimatedClipRect open={!pinned} initiallyOpen={!pinned} duration={animationDuration}>
          <Animated.View style={[styles.item, { opacity: between(1, 0) }]}>
            <PendingActionItem item={item} />
          </Animated.View>
        </AnimatedClipRect>
      </Animated.View>
    </Pressable>
  );
}

/**
 * `overflow: 'hidden'` keeps the header and the item inside the card's corners while their radius
 * changes.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  item: { paddingHorizontal: spacing.s, paddingVertical: spacing.xs },
});
