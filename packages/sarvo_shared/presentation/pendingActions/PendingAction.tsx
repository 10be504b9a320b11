/*
 * Draws one strip for the waiting actions, or nothing when the list is empty. A single action is
 * described by its own short text; two or more are covered by one general title. The whole strip
 * is one press target, and `onTap` is not told which actions were meant, so the caller has to know
 * that from its own list. Pinning changes the shadow and the outer shape at once, without an
 * animation.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import type { PendingActionModel } from 'sarvo_shared_core';
import { radius, SarvoElevation, SarvoIcon, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { Mascot } from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import { L10nSarvoShared } from '../../l10n/L10nSarvoShared.ts';
import { shortTextOf } from './kinds.ts';

interface PendingActionProps {
  /**
   * The order matters little here: the first action's text is read only when it is also the last
   * one.
   */
  readonly items: readonly PendingActionModel[];
  readonly onTap: () => void;
  /** It sticks under the app bar while the home screen is scrolled. */
  readonly pinned: boolean;
}

/** On the newer home screen: one line, whatever waits. */
export function PendingAction({ items, onTap, pinned }: PendingActionProps) {
  const l10n = useL10n(L10nSarvoShared);
  const { pendingActionTitle } = useL10n(L10nSarvoUiComponents);
  const { backgroundBlue, textInfo } = useColorTheme();
  const [first, ...others] = items;
  // This return stands below the hooks because React needs the same hooks on each render, and the
  // list may go from empty to filled while the component stays mounted.
  if (first === undefined) return null;
  return (
    <SarvoElevation
      shadowOpacity={pinned ? 0.25 : 0}
      blurRadius={4}
      style={[{ backgroundColor: backgroundBlue }, !pinned && styles.loose]}
    >
      <Pressable role="button" onPress={onTap} style={styles.row}>
        <Mascot pose="idle" size={40} />
        <View style={styles.text}>
          <SarvoText.body2 color={textInfo} maxLines={3} overflow="ellipsis">
            {others.length > 0 ? pendingActionTitle : shortTextOf(first, l10n)}
          </SarvoText.body2>
        </View>
        <SarvoIcon name="chevron_forward_outline" size={16} color={textInfo} />
      </Pressable>
    </SarvoElevation>
  );
}

/**
 * `loose` applies only while the strip is not pinned, so a pinned strip has square corners and no
 * side margins. `text` takes the width left between the mascot and the chevron, which makes a long
 * text wrap, up to three lines, instead of pushing the chevron out.
 */
const styles = StyleSheet.create({
  loose: { borderRadius: radius.m, marginHorizontal: spacing.m },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  text: { flex: 1 },
});
