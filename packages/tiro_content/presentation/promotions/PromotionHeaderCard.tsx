/*
 * Draws a promotion as a tappable card for lists, and the chip with its period that the detail
 * page shows too. The card holds no state and leaves the tap to its caller, so the list can push a
 * screen where the detail page replaces its own.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { intervalTo } from 'sarvo_shared_core';
import { SarvoText, SimpleChip, spacing, useColorTheme } from 'sarvo_ui';
import { SarvoImageCard } from 'sarvo_ui_components';
import type { PromotionHeader } from '../../domain/Promotion.ts';

interface PromotionHeaderCardProps {
  readonly promotion: PromotionHeader;
  readonly onTap: () => void;
}

export function PromotionHeaderCard({ promotion, onTap }: PromotionHeaderCardProps) {
  const { id, title, description, imageUrl } = promotion;
  const { textSecondary } = useColorTheme();
  return (
    <Pressable role="link" onPress={onTap} style={styles.card} testID={`__promotion_${id}__`}>
      <SarvoImageCard imageUrl={imageUrl}>
        <View style={styles.texts}>
          <SarvoText.subtitle2 overflow="ellipsis">{title}</SarvoText.subtitle2>
          <SarvoText.body2 color={textSecondary} maxLines={2} overflow="ellipsis">
            {description}
          </SarvoText.body2>
          <Validity {...promotion} />
        </View>
      </SarvoImageCard>
    </Pressable>
  );
}

/** From when to when; nothing for promotions without an end. */
export function Validity({ validFrom, validTo }: Pick<PromotionHeader, 'validFrom' | 'validTo'>) {
  const { textInfo, backgroundBlue } = useColorTheme();
  // Both ends are needed for an interval: a promotion with a start but no end shows no chip, and
  // neither does one with an end but no start.
  if (!validFrom || !validTo) return null;
  return (
    <View style={styles.chip}>
      <SimpleChip
        theme={{ textColor: textInfo, backgroundColor: backgroundBlue }}
        label={intervalTo(validFrom, validTo)}
      />
    </View>
  );
}

/**
 * Aligning the chip to the start keeps it as wide as its label; a column would otherwise stretch
 * it.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: spacing.m, paddingVertical: spacing.s },
  texts: { gap: spacing.xs },
  chip: { alignSelf: 'flex-start', paddingTop: spacing.xs },
});
