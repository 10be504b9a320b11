/*
 * Draws a card with a picture, a title, an optional description, an optional button and a mark for
 * an error or for completion. Three values worked out first decide what answers to a tap: the text
 * of the action, whether there is a button, and whether the card itself is tappable. Card and
 * button call the same `onTap`. Only one of them is presented as a button to keyboards and screen
 * readers, so a step is not announced twice.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { radius, spacing } from '../../themes/layout.ts';
import { TertiaryButton } from '../buttons/TertiaryButton.tsx';
import { Checkmark } from '../icons/Checkmark.tsx';
import { SarvoIcon } from '../icons/SarvoIcon.tsx';
import { AssetSvgImage } from '../images/AssetSvgImage.tsx';
import { SarvoText } from '../text/SarvoText.tsx';

interface StepItemProps {
  /**
   * Used for the test id of the button alone: `open` gives `__itemBtn-open__`.
   */
  readonly id: string;
  /** Path of the picture in its package. */
  readonly image: string;
  readonly imagePackage: string;
  readonly title: string;
  readonly description?: string | undefined;
  readonly isCompleted: boolean;
  /**
   * Takes precedence over `isCompleted` for the mark at the end. The text of the button still
   * follows `isCompleted`.
   */
  readonly hasError: boolean;
  readonly actionText?: string | undefined;
  /** Stands in for `actionText` once the step is done. */
  readonly completedActionText?: string | undefined;
  readonly onTap?: (() => void) | undefined;
  /**
   * `false` leaves the button out whatever the texts are, and hands the tap to the card.
   */
  readonly showAction: boolean;
  readonly hasBorder: boolean;
  /** Makes the whole card answer too. Without an action it always does. */
  readonly isCardTappable?: boolean;
}

/** One card of a list of steps, with what is to do and whether it is done. */
export function StepItem({
  id,
  image,
  imagePackage,
  title,
  description,
  isCompleted,
  hasError,
  actionText,
  completedActionText,
  onTap,
  showAction,
  hasBorder,
  isCardTappable = false,
}: StepItemProps) {
  const { white, grey7, primary, success, textSecondary } = useColorTheme();
  // Neither text stands in for the other when missing: a completed step without
  // `completedActionText` has no action, even if `actionText` is set.
  const action = isCompleted ? completedActionText : actionText;
  const hasButton = showAction && action !== undefined;
  // Asks for `showAction` and not for `hasButton`. A step that should show an action but has no
  // text for it therefore stays still, unless `isCardTappable` is set.
  const isTappable = onTap !== undefined && (!showAction || isCardTappable);
  return (
    <Pressable
      // With a button inside, the card is only a larger place to hit.
      role={isTappable && !hasButton ? 'button' : undefined}
      tabIndex={isTappable && !hasButton ? 0 : -1}
      accessible={isTappable && !hasButton}
      disabled={!isTappable}
      onPress={onTap}
      style={[styles.card, { backgroundColor: white, borderColor: grey7, borderWidth: hasBorder ? 1 : 0 }]}
    >
      <View style={[styles.image, !hasButton && styles.spaced]}>
        <AssetSvgImage name={image} package={imagePackage} width={56} height={56} />
      </View>
      <View style={styles.texts}>
        <SarvoText.subtitle2 style={styles.text}>{title}</SarvoText.subtitle2>
        {description !== undefined && (
          <SarvoText.body2 color={textSecondary} style={styles.text}>
            {description}
          </SarvoText.body2>
        )}
        {hasButton && (
          <View style={styles.text}>
            <TertiaryButton
              text={action}
              label={`${action}: ${title}`}
              onPressed={onTap}
              padding={{ paddingHorizontal: 0 }}
              alignment="centerLeft"
              testID={`__itemBtn-${id}__`}
            />
          </View>
        )}
      </View>
      {hasError && <SarvoIcon name="alert_circle_outline" color={primary} />}
      {!hasError && isCompleted && <Checkmark size={24} color={success} />}
    </Pressable>
  );
}

/**
 * `text` is shared by the title, the description and the button, which keeps their left edges in
 * line. `spaced` adds room below the picture only where no button makes the card taller.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    marginHorizontal: 6,
    marginBottom: spacing.s,
    padding: 12,
    borderRadius: radius.m,
  },
  image: { width: 56, height: 56 },
  spaced: { marginBottom: 12 },
  texts: { flex: 1, alignItems: 'flex-start', marginRight: spacing.m },
  text: { marginTop: spacing.xs, marginLeft: 12 },
});
