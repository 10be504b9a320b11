/*
 * Draws one limit as a card: its picture and texts on top, below them today's value and the day it
 * ends. Whether it can be changed hangs on the tap handler alone, which the list passes only for
 * limits that have settings.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { mediumDate } from 'sarvo_shared_core';
import {
  InfoListItem,
  ListDivider,
  SarvoIcon,
  SarvoText,
  ShadowContainer,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import type { SpendingLimit } from '../../domain/SpendingLimit.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { drawn } from '../pictures.ts';
import { limitTexts, perDay, type ShownLimit, todayLabel } from './limitTexts.ts';

/**
 * Takes any shown limit, also one that can't be changed, so each of them needs its texts in
 * `limitTexts`.
 */
interface LimitCardProps {
  readonly limit: SpendingLimit<ShownLimit>;
  /** Without it, the customer can't change the limit. */
  readonly onTap: (() => void) | undefined;
}

/** A limit as it is today, and the way to change it. */
export function LimitCard({ limit, onTap }: LimitCardProps) {
  const { textSecondary } = useColorTheme();
  const l10n = useL10n(L10nTiroCards);
  const { picture, title, text } = limitTexts[limit.type];
  // Role, press and arrow all follow from `onTap`. Without it, the card is no button to a screen
  // reader, doesn't react and shows no arrow, so it never promises a change it can't offer.
  return (
    <ShadowContainer>
      <Pressable
        role={onTap && 'button'}
        disabled={!onTap}
        onPress={onTap}
        testID={`__limit_${limit.type}__`}
      >
        <View style={styles.heading}>
          {drawn(picture, 40)}
          <View style={styles.texts}>
            <SarvoText.subtitle2>{l10n[title]}</SarvoText.subtitle2>
            <SarvoText.body2 color={textSecondary}>{l10n[text]}</SarvoText.body2>
          </View>
          {onTap && <SarvoIcon name="chevron_forward_outline" size={16} />}
        </View>
        <ListDivider />
        <InfoListItem label={l10n[todayLabel(limit.type)]} value={perDay(limit.type, limit.value)} />
        <InfoListItem
          label={l10n.tiroCardsLimitEndDate}
          value={limit.endsOn ? mediumDate(limit.endsOn) : l10n.tiroCardsLimitNoExpiry}
        />
      </Pressable>
    </ShadowContainer>
  );
}

/**
 * The texts take all the width that is left, which pushes the arrow to the far edge.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
  texts: { flex: 1 },
});
