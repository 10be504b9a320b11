/*
 * Draws one round choice and hands its tap to `onTap`; the owner says through `isSelected` whether
 * it is chosen, as no choice is kept here. ToggleArea wraps both picture and caption, so either
 * can be tapped. The choice shows twice: as a ring that fades in around the image and as a tick at
 * the lower right.
 */
import type { ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { useFollowing } from '../../widgets/animation/useFollowing.ts';
import { Checkmark } from '../../widgets/icons/Checkmark.tsx';
import { SarvoText } from '../../widgets/text/SarvoText.tsx';
import { ToggleArea } from '../selection/ToggleArea.tsx';

interface OptionItemProps {
  readonly image: ReactNode;
  readonly size?: number;
  readonly label?: string | undefined;
  readonly labelWidth?: number;
  readonly isSelected: boolean;
  readonly onTap: () => void;
  readonly itemKey?: string | undefined;
  readonly padding?: number;
}

const ring = 3;

/** A round picture to choose, with its caption. */
export function OptionItem(props: OptionItemProps) {
  const { image, size = 72, label, labelWidth = 96, isSelected, onTap, itemKey, padding = 12 } = props;
  const colors = useColorTheme();
  // The ring stays mounted and only its opacity follows the choice, so it fades out as well as in;
  // the tick is mounted by `isSelected` and comes and goes at once.
  const opacity = useFollowing(isSelected ? 1 : 0, { duration: 300, easing: Easing.linear });
  // 96 + 2 * 6 = 108 by default. The label style takes 6 back on each side as a negative margin
  // and adds it as padding, so the text and the layout around it still count with 96.
  const captionWidth = labelWidth + 2 * ellipsisRoom;
  // With the default size of 72, circle and ring are 69 across and the image 56. The border lies
  // inside the ring's 69, which leaves (69 - 2 * 3 - 56) / 2 = 3.5 between ring and image.
  const round = (diameter: number) => ({ width: diameter, height: diameter, borderRadius: diameter / 2 });
  return (
    <ToggleArea
      role="radio"
      label={label}
      isChecked={isSelected}
      onPress={onTap}
      testID={itemKey}
      style={[styles.option, { padding }]}
    >
      <View style={[styles.circle, round(size - ring), { backgroundColor: colors.backgroundBlueLight }]}>
        <View style={[styles.image, round(size - 16)]}>{image}</View>
        <Animated.View
          style={[styles.ring, round(size - ring), { borderColor: colors.textSuccess, opacity }]}
        />
        {isSelected && (
          <View style={styles.mark}>
            <Checkmark size={16} color={colors.error} />
          </View>
        )}
      </View>
      {label !== undefined && (
        <SarvoText.caption2
          textAlign="center"
          maxLines={2}
          // Browsers keep a text with few lines within its parent otherwise.
          style={[styles.label, { width: captionWidth, maxWidth: captionWidth }]}
        >
          {label}
        </SarvoText.caption2>
      )}
    </ToggleArea>
  );
}

/** Browsers centre a cut line without its ellipsis, which then stands beside the text. */
const ellipsisRoom = 6;
const styles = StyleSheet.create({
  option: { alignItems: 'center' },
  circle: { alignItems: 'center', justifyContent: 'center' },
  image: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', borderWidth: ring },
  mark: { position: 'absolute', right: 0, bottom: 0 },
  label: { marginTop: spacing.s, marginHorizontal: -ellipsisRoom, paddingHorizontal: ellipsisRoom },
});
