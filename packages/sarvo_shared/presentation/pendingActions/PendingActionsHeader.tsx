/*
 * Draws the coloured strip that announces pending actions, either by itself or as the head of a
 * single action's card. `isOnCard` and `pinned` together decide its content: the count and the
 * chevron are left out only while it heads an open card. Its shape moves with `usePin`, fed with
 * the same flag and duration as the card around it, so the two stay in step.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { radius, SarvoIcon, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { CircleWithText } from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import { usePin } from './usePin.ts';

interface PendingActionsHeaderProps {
  /**
   * Above 1 the plural text is used; 1 and 0 both get the singular.
   */
  readonly count: number;
  readonly pinned: boolean;
  readonly animationDuration: number;
  /** It heads the card of a single action, which says the rest while it is open. */
  readonly isOnCard: boolean;
}

/** A red strip that tells how many actions wait. */
export function PendingActionsHeader({
  count,
  pinned,
  animationDuration,
  isOnCard,
}: PendingActionsHeaderProps) {
  const l10n = useL10n(L10nSarvoUiComponents);
  const { primary, primaryDark, primaryTint } = useColorTheme();
  const between = usePin(pinned, animationDuration);
  // On a card this turns true as soon as `pinned` does, so the count and the chevron appear at the
  // start of the folding, not at its end.
  const isAlone = !isOnCard || pinned;
  const corner = between(radius.m, 0);
  // On a card the bottom corners stay square, because the item follows below, and the margin is 0,
  // because the card has its own. The card's header also gains vertical padding, from 0 to
  // `spacing.xs`, as it becomes the only visible part; the strip without a card has that padding
  // throughout.
  const shape = {
    borderTopLeftRadius: corner,
    borderTopRightRadius: corner,
    borderBottomLeftRadius: isOnCard ? 0 : corner,
    borderBottomRightRadius: isOnCard ? 0 : corner,
    margin: isOnCard ? 0 : between(spacing.s, 0),
    paddingHorizontal: between(spacing.s, spacing.m),
    paddingVertical: isOnCard ? between(0, spacing.xs) : spacing.xs,
  };
  return (
    <Animated.View style={[styles.strip, { backgroundColor: primaryTint }, shape]}>
      {isAlone && <CircleWithText text={String(count)} />}
      <View style={styles.text}>
        <SarvoText.caption1 color={primaryDark} maxLines={1} overflow="ellipsis">
          {(count > 1 ? l10n.pendingActions : l10n.pendingAction).toUpperCase()}
        </SarvoText.caption1>
      </View>
      {isAlone && <SarvoIcon name="chevron_forward_outline" size={16} color={primary} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  text: { flex: 1 },
});
