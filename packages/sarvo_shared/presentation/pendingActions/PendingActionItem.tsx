/*
 * Draws one action in full: its picture, title and subtitle, and at the end either its count or a
 * chevron. Texts and picture paths come from `kinds.ts`; the bare import of `pictures.ts` runs for
 * its side effect and registers the drawings for those paths. The row handles no press, so
 * whatever wraps it has to.
 */
import './pictures.ts';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import type { PendingActionModel } from 'sarvo_shared_core';
import { asImage, SarvoIcon, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { CircleWithText } from 'sarvo_ui_components';
import { L10nSarvoShared } from '../../l10n/L10nSarvoShared.ts';
import { applicationCodeOf, picturesOf, subtitleOf, titleOf } from './kinds.ts';

/** What is to be done, in full. */
export function PendingActionItem({ item }: { readonly item: PendingActionModel }) {
  const l10n = useL10n(L10nSarvoShared);
  const { textSecondary, grey5 } = useColorTheme();
  // A missing count is taken as 0, which gives a chevron and a vertically centred row. A count of
  // 2 gives a circle with "2" and aligns the row to the top.
  const { count = 0 } = item;
  // The code is read for `signContract` only, even if the metadata of another type holds one. When
  // it is undefined, the third line of text is left out.
  const code = item.type === 'signContract' ? applicationCodeOf(item) : undefined;
  return (
    <View style={[styles.row, { alignItems: count > 0 ? 'flex-start' : 'center' }]}>
      {asImage(picturesOf(item).item, { width: 50, height: 50 })}
      <View style={styles.texts}>
        <SarvoText.subtitle2>{titleOf(item, l10n)}</SarvoText.subtitle2>
        <SarvoText.caption2 color={textSecondary}>{subtitleOf(item, l10n)}</SarvoText.caption2>
        {code !== undefined && (
          <SarvoText.caption2 color={textSecondary}>
            {l10n.pendingActionTypeSignContractInfo(code)}
          </SarvoText.caption2>
        )}
      </View>
      {count > 0 ? (
        <CircleWithText text={String(count)} />
      ) : (
        <SarvoIcon name="chevron_forward_outline" size={16} color={grey5} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.m, padding: spacing.s },
  texts: { flex: 1 },
});
