/*
 * Draws a card that can be chosen, either as a button or, when it is given a checkbox value, as a
 * check box with its mark at the end. Both forms share the same press handling, border and
 * content. The card keeps no choice of its own: `isSelected` and `checkboxValue` come from the
 * parent, which has to change them after `onTap`.
 */
import type { ReactNode } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { CheckboxMark } from '../inputs/selection/CheckboxMark.tsx';
import { ToggleArea } from '../inputs/selection/ToggleArea.tsx';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { radius, spacing } from '../themes/layout.ts';
import { pressedState } from '../utils/pressedState.ts';
import { useFollowing } from '../widgets/animation/useFollowing.ts';
import { SarvoText } from '../widgets/text/SarvoText.tsx';

interface CardProps {
  readonly title?: string | undefined;
  readonly subtitle?: string | undefined;
  /** A picture at the start. */
  readonly leading?: ReactNode;
  readonly content?: ReactNode;
}

interface SelectableContainerProps extends CardProps {
  readonly isSelected: boolean;
  readonly onTap?: (() => void) | undefined;
  /** Fades the card, which then ignores taps. */
  readonly isDisabled?: boolean;
  /** Draws a check box with this value at the end. */
  readonly checkboxValue?: boolean | undefined;
  readonly testID?: string | undefined;
}

/** A card for one choice among several; the chosen one has a thick green border. */
export function SelectableContainer(props: SelectableContainerProps) {
  // What remains in `card` is title, subtitle, leading and content, passed on to `Content` as they
  // are.
  const { isSelected, onTap, isDisabled = false, checkboxValue, testID, ...card } = props;
  const colors = useColorTheme();
  const isCompact = isTitleOnly(card);
  // Shared by both forms. A missing `onPress` also disables the button below, so a card without
  // `onTap` can't be pressed either, though only `isDisabled` fades it.
  const touch = {
    onPress: isDisabled ? undefined : onTap,
    testID,
    style: [
      styles.card,
      { backgroundColor: colors.white },
      isCompact && styles.compact,
      isDisabled && styles.disabled,
    ],
  };
  // Being disabled wins over being selected: such a card keeps the thin border.
  const border = <Border isThick={isSelected && !isDisabled} />;
  // False is not the same as left out: it draws an empty check box.
  if (checkboxValue === undefined) {
    return (
      <Pressable role="button" {...pressedState(isSelected)} disabled={!touch.onPress} {...touch}>
        {border}
        <Content {...card} />
      </Pressable>
    );
  }
  const enabledColor = checkboxValue ? colors.info : colors.grey4;
  return (
    <ToggleArea role="checkbox" isChecked={checkboxValue} label={undefined} {...touch}>
      {border}
      <Content {...card} />
      <CheckboxMark isChecked={checkboxValue} color={isDisabled ? colors.grey6 : enabledColor} />
    </ToggleArea>
  );
}

/**
 * `leading` has no say in this, so a title with a picture is compact too. An empty subtitle counts
 * as one and makes the card grow with its content.
 */
function isTitleOnly({ title, subtitle, content }: CardProps): boolean {
  return title !== undefined && subtitle === undefined && content === undefined;
}

function Border({ isThick }: { readonly isThick: boolean }) {
  const { grey4, textSuccess } = useColorTheme();
  // Both borders are always drawn, the thick one over the thin one. Only its opacity moves,
  // between 0 and 1 in 300 ms, so choosing a card changes no layout.
  const opacity = useFollowing(isThick ? 1 : 0, { duration: 300, easing: Easing.linear });
  return (
    <>
      <View style={[styles.border, { borderWidth: 1, borderColor: grey4 }]} />
      <Animated.View style={[styles.border, { borderWidth: 3, borderColor: textSuccess, opacity }]} />
    </>
  );
}

function Content({ title, subtitle, leading, content }: CardProps) {
  const { textSecondary } = useColorTheme();
  // Must come out as it does for the card itself: the compact style has a fixed height of 80, and
  // the limit of two lines belongs with it.
  const isCompact = isTitleOnly({ title, subtitle, content });
  return (
    <>
      {leading && <View style={styles.leading}>{leading}</View>}
      <View style={styles.texts}>
        <SarvoText.subtitle2
          maxLines={isCompact ? 2 : undefined}
          style={!isCompact && styles.title}
          testID="__selectableContainerTitle__"
        >
          {title}
        </SarvoText.subtitle2>
        {subtitle !== undefined && (
          <SarvoText.body2
            color={textSecondary}
            style={content !== undefined && styles.subtitle}
            testID="__selectableContainerSubtitle__"
          >
            {subtitle}
          </SarvoText.body2>
        )}
        {content}
      </View>
    </>
  );
}

/**
 * `compact` and `disabled` follow `card` in the style array, and later entries win. That is how
 * `compact` centres what `card` aligns to the top.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'flex-start', padding: 15, borderRadius: radius.m },
  compact: { height: 80, alignItems: 'center' },
  disabled: { opacity: 0.4 },
  // Lies under the content, which must not move when the border grows.
  border: { ...StyleSheet.absoluteFill, borderRadius: radius.m },
  leading: { marginRight: spacing.m },
  texts: { flex: 1, marginRight: 28 },
  title: { marginTop: spacing.xs },
  subtitle: { marginBottom: spacing.s },
});
