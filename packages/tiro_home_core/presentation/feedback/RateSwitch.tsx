/*
 * Draws two round thumbs that behave as one radio group, with `question` as its accessible name.
 * The choice lives in the parent: a press only calls `onRate`, and the look changes when `isHappy`
 * comes back changed.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { SarvoIcon, spacing, ToggleArea, useColorTheme, withOpacity } from 'sarvo_ui';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';

interface RateSwitchProps {
  readonly question: string;
  /** None before the customer has chosen. */
  readonly isHappy: boolean | undefined;
  readonly onRate: (isHappy: boolean) => void;
}

/** Thumbs down and thumbs up. */
export function RateSwitch({ question, isHappy, onRate }: RateSwitchProps) {
  // Both comparisons are strict, so an undefined `isHappy` leaves both thumbs unselected; a plain
  // negation would mark thumbs down before any choice.
  return (
    <View role="radiogroup" aria-label={question} style={styles.row}>
      <Thumb isUp={false} isSelected={isHappy === false} onPress={() => onRate(false)} />
      <Thumb isUp isSelected={isHappy === true} onPress={() => onRate(true)} />
    </View>
  );
}

interface ThumbProps {
  readonly isUp: boolean;
  readonly isSelected: boolean;
  readonly onPress: () => void;
}

function Thumb({ isUp, isSelected, onPress }: ThumbProps) {
  const { primary, success, textSecondary, backgroundGreyDark } = useColorTheme();
  const { feedbackRating2, feedbackRating4 } = useL10n(L10nTiroHome);
  // The colour this thumb takes once selected. Unselected, border and icon fall back to the
  // secondary text colour, so both thumbs look equally neutral.
  const chosen = isUp ? success : primary;
  const color = isSelected ? chosen : textSecondary;
  return (
    <ToggleArea
      role="radio"
      isChecked={isSelected}
      label={isUp ? feedbackRating4 : feedbackRating2}
      onPress={onPress}
      testID={isUp ? '__feedbackFormPositiveButton__' : '__feedbackFormNegativeButton__'}
      style={[
        styles.thumb,
        {
          borderColor: color,
          backgroundColor: isSelected ? withOpacity(chosen, 0.06) : backgroundGreyDark,
        },
      ]}
    >
      <SarvoIcon name={isUp ? 'thumbs_up_outline' : 'thumbs_down_outline'} color={color} />
    </ToggleArea>
  );
}

/**
 * Width and height share it, and the radius is half of it: 64 gives 32, a full circle. Changing it
 * here keeps the shape.
 */
const size = 64;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: spacing.l },
  thumb: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: size / 2,
  },
});
